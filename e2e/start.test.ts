import { openApp } from './harness';

describe('start', () => {
  it.each(['light', 'dark'] as const)(
    'shows the app in the %s theme that the phone is set to',
    async (colorScheme) => {
      const { page, picture } = await openApp({ colorScheme });
      await page.getByRole('heading', { name: 'Orvalen Smartwatches' }).waitFor();
      await picture(`start-${colorScheme}`);
    },
  );

  it('draws the app in a phone-sized frame on a wide window', async () => {
    const { page, picture } = await openApp({ viewport: { width: 1280, height: 900 }, colorScheme: 'dark' });
    const frame = page.locator('iframe');
    await frame.contentFrame().getByRole('heading', { name: 'Orvalen Smartwatches' }).waitFor();
    expect(await frame.boundingBox()).toMatchObject({ width: 390, height: 844 });
    await picture('start-wide');
  });
});
