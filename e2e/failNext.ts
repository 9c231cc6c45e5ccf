import type { Page } from 'playwright-core';

/** Has the backend fail at the next request to this path, or the next of that kind. */
export const failNext = (page: Page, path: string, method?: string) =>
  page.evaluate((asked) => globalThis.simulator.backend.disturb({ ...asked, status: 500 }), { path, method });
