/*
 * Checks what is seen between the page's first drawing and the sign-in screen: the splash, its
 * animation and place, and the title of the window. In a wide window the app runs in a frame of
 * phone size, in a narrow one it is the page itself, so the tests look for it in different places.
 */
import { openApp } from './harness';

describe('start', () => {
  it.each(['light', 'dark'] as const)(
    'shows the sign-in in place of the splash, in the %s theme of the phone',
    async (colorScheme) => {
      const { page, forward, picture } = await openApp({ colorScheme });
      await forward(3000);
      await page.getByRole('button', { name: 'Continuar com e-mail' }).waitFor();
      expect(await page.locator('#splash').count()).toBe(0);
      await picture(`start-${colorScheme}`);
    },
  );

  it('plays the animation to its end, and keeps the keyboard from what is drawn ahead', async () => {
    const { page, picture } = await openApp({ holdsTime: true });
    // Attached is enough, as the sign-in is already drawn behind the splash. The Tab key must not
    // reach it there.
    await page.getByText('Continuar com e-mail').waitFor({ state: 'attached' });
    await page.keyboard.press('Tab');
    expect(await page.locator(':focus').count()).toBe(0);

    // Positions are final only once every running animation has finished.
    await page.evaluate(() => Promise.all(document.getAnimations().map(({ finished }) => finished)));
    const places = await page.locator('#splash img').evaluateAll((pictures) =>
      pictures.map((one) => {
        const { x, y, width, height } = one.getBoundingClientRect();
        return [x + width / 2, y + height / 2];
      }),
    );
    // Background, board, name, caption and padlock on the document's canvas of 1000, drawn 300 wide in the middle.
    const onScreen = (x: number, y: number) => [
      expect.closeTo(45 + 0.3 * x, 0),
      expect.closeTo(272 + 0.3 * y, 0),
    ];
    // The first is 45 + 0.3 × 500 = 195 and 272 + 0.3 × 500 = 422, the middle of a screen of 390
    // by 844. With 0 digits `closeTo` allows less than half a pixel.
    expect(places).toEqual([
      onScreen(500, 500),
      onScreen(226, 442),
      onScreen(581, 444),
      onScreen(523, 622),
      onScreen(263, 620),
    ]);
    await picture('splash');
  });

  // The wide place is centred: (1280 − 390) / 2 = 445 and (900 − 844) / 2 = 28.
  it.each([
    ['narrow', { width: 360, height: 640 }, { x: 0, y: 0, width: 360, height: 640 }],
    ['wide', { width: 1280, height: 900 }, { x: 445, y: 28, width: 390, height: 844 }],
  ])(
    'shows the splash before any script runs, where the app will stand: %s window',
    async (name, viewport, place) => {
      const bare = await openApp({ viewport, javaScriptEnabled: false });
      expect(await bare.page.locator('#splash').boundingBox()).toEqual(place);

      const { page, picture } = await openApp({ viewport, colorScheme: 'dark', holdsTime: true });
      const app = name === 'wide' ? page.frameLocator('iframe') : page;
      // A box inside a frame is measured from the main window too, so the same place holds for
      // both.
      expect(await app.getByRole('img', { name: 'Orvalen Smartwatches' }).boundingBox()).toEqual(place);
      await page.locator('#splash.phone').waitFor({ state: 'detached' });
      await picture(`start-${name}`);
    },
  );

  it("tells the screen in a wide window's title too", async () => {
    const { page } = await openApp({ viewport: { width: 1280, height: 900 } });
    await page.frameLocator('iframe').getByRole('button', { name: 'Continuar com e-mail' }).click();
    // `document` is the outer page here, not the frame in which the button was pressed.
    await page.waitForFunction(() => document.title === 'Aloha! Digite seu e-mail – Orvalen Smartwatches');
  });
});
