import type { Locator, Page } from 'playwright-core';

/** Drags to the left the card that this is, or lies in. */
export async function swipe(page: Page, part: Locator) {
  await part.hover();
  const { y = 0, height = 0 } = (await part.boundingBox()) ?? {};
  await page.mouse.move(320, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(40, y + height / 2, { steps: 10 });
  await page.mouse.up();
}
