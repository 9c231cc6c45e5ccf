/*
 * Deletes exercises from the list on the home tab by swipe and by keyboard, and checks what the
 * list holds afterwards. Cards are compared by their accessible labels, taken before and after, so
 * no test depends on which exercises the simulator has.
 */
import type { Locator, Page } from 'playwright-core';
import { openApp, press } from './harness';
import { signIn } from './signIn';
import { swipe } from './swipe';

async function openHome() {
  const { page, forward } = await openApp();
  await signIn(page, forward);
  await page.evaluate(() => globalThis.simulator.open('Home'));
  const cards = page.getByTestId('brevano-activity-card');
  async function listed() {
    // evaluateAll takes the cards that are there and waits for none. Waiting for the third one
    // first keeps a list that is still loading, or is being refilled after a deletion, from being
    // read too early.
    await cards.nth(2).waitFor();
    return cards.evaluateAll((all) => all.map((card) => card.ariaLabel));
  }
  return { page, forward, cards, listed };
}

const deleteButton = (page: Page) => page.getByRole('button', { name: /^Excluir / }).first();

async function swipeAndDelete(page: Page, card: Locator) {
  await swipe(page, card);
  await deleteButton(page).click();
}

describe('the last exercises', () => {
  it('keeps an exercise after "Desfazer", and deletes it for good without', async () => {
    const { page, forward, cards, listed } = await openHome();
    const before = await listed();

    await swipeAndDelete(page, cards.first());
    await page.getByText('Excluindo').waitFor();
    await press(page, 'Desfazer');
    // Time enough for the deletion to go through after all, if "Desfazer" had not stopped it.
    await forward(5000);
    expect(await listed()).toEqual(before);

    await swipeAndDelete(page, cards.first());
    await page.getByText('Excluido com sucesso').waitFor();
    // The third has come from the backend, and so have the other two.
    expect(await listed()).toEqual([before[1], before[2], expect.any(String)]);
    expect(page.url()).toMatch(/Home$/);
  });

  it('closes a swiped card at a click, and opens its exercise at the next', async () => {
    const { page, forward, cards } = await openHome();
    await swipe(page, cards.first());
    await forward(1000);
    // A bare press and release happen where the pointer already is, whereas click() would first
    // move it to the middle of the card.
    await page.mouse.down();
    await page.mouse.up();
    await forward(1000);
    expect(page.url()).toMatch(/Home$/);
    await cards.first().click();
    await page.waitForURL(/ActivitySummary/);
  });

  it('deletes an exercise with the keys alone', async () => {
    const { page, cards, listed } = await openHome();
    const [first] = await listed();
    await cards.first().focus();
    // The delete button comes just before its card in the tab order, so one step back reaches it
    // without a swipe.
    await page.keyboard.press('Shift+Tab');
    await page.keyboard.press('Enter');
    await page.getByText('Excluido com sucesso').waitFor();
    expect(await listed()).not.toContain(first);
  });
});
