import type { Page } from 'playwright-core';

/** Has the backend fail at the next request to this path. */
export const failNext = (page: Page, path: string) =>
  page.evaluate((asked) => globalThis.simulator.backend.disturb({ path: asked, status: 500 }), path);
