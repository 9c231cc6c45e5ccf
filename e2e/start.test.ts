import { openApp } from './harness';

describe('start', () => {
  it.each(['light', 'dark'] as const)(
    'shows the splash for three seconds, then the sign-in, in the %s theme of the phone',
    async (colorScheme) => {
      const { page, forward, picture } = await openApp({ colorScheme });
      await page.getByRole('img', { name: 'Orvalen Smartwatches' }).waitFor();
      await forward(2000);
      await picture('splash');
      await forward(1000);
      await page.getByRole('button', { name: 'Continuar com e-mail' }).waitFor();
      await picture(`start-${colorScheme}`);
    },
  );

  it('draws the app in a phone-sized frame on a wide window', async () => {
    const { page, picture } = await openApp({ viewport: { width: 1280, height: 900 }, colorScheme: 'dark' });
    const frame = page.locator('iframe');
    await frame.contentFrame().getByRole('img', { name: 'Orvalen Smartwatches' }).waitFor();
    expect(await frame.boundingBox()).toMatchObject({ width: 390, height: 844 });
    await picture('start-wide');
  });
});
