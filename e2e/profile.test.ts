/*
 * Tests the profile screen: its theme, signing out, the change of e-mail, the deletion of the
 * account, and how its dialogs bear low screens and repeated taps. Each test starts with
 * openProfile, which signs a user in and opens the screen in a light scheme. The slow or failing
 * backend is set up through the simulator just before the press it is meant for. What counts in
 * the end is what the user sees and whether his e-mail address is gone from the browser's storage.
 */
import type { Locator, Page } from 'playwright-core';
import { openApp, press, shows } from './harness';
import { enterEmail, signIn } from './signIn';

const EMAIL = 'demo@orvalen.example';

const background = (page: Page) =>
  page.evaluate(() => {
    // A point at the left edge, halfway down, where the screen's own background is expected rather
    // than a card or a text.
    const screen = document.elementFromPoint(1, innerHeight / 2);
    return screen && getComputedStyle(screen).backgroundColor;
  });

const setOffline = (page: Page, offline: boolean) =>
  page.evaluate((isOffline) => {
    globalThis.simulator.backend.offline = isOffline;
  }, offline);

/** Whether its lower edge can be seen, without any scrolling. */
const endsInSight = (locator: Locator) =>
  locator.evaluate((element) => {
    // Looks at what lies on top, two pixels above the middle of the lower edge: with left 20,
    // width 350 and bottom 460 that is the point (195, 458). Something that covers it gives
    // another element, and a point outside the window gives null; contains() is false for both.
    const { left, width, bottom } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(left + width / 2, bottom - 2));
  });

async function openProfile(options?: Parameters<typeof openApp>[0]) {
  // Touch is needed for the taps of the impatient user. The options come last, so a test can
  // override each default.
  const app = await openApp({ colorScheme: 'light', hasTouch: true, ...options });
  await signIn(app.page, app.forward);
  await app.page.evaluate(() => globalThis.simulator.open('Profile'));
  await shows(app.page, 'Perfil');
  return app;
}

describe('profile', () => {
  it('signs out: the phone keeps its theme, and nothing of the user', async () => {
    const { page, forward, picture } = await openProfile();
    await picture('profile');
    const light = await background(page);
    await press(page, 'Aparência');
    await page.getByText('Modo escuro').click();
    await press(page, 'Salvar');
    await forward(5000);
    await picture('profile-dark');
    const dark = await background(page);
    expect(dark).not.toBe(light);

    await press(page, 'Sair do Aplicativo');
    // The dialog is first answered with staying, and must then open again.
    await press(page, 'Continuar no aplicativo');
    await press(page, 'Sair do Aplicativo');
    await press(page, 'Sair do aplicativo');
    await press(page, 'Continuar com e-mail');
    expect(await page.getByRole('textbox', { name: 'Email' }).inputValue()).toBe('');
    // Waited for and not simply asserted, as the storage may be cleared a little after the screen
    // has changed.
    await page.waitForFunction((email) => !JSON.stringify(localStorage).includes(email), EMAIL);

    await page.reload();
    await forward(3000);
    await page.getByRole('button', { name: 'Continuar com e-mail' }).waitFor();
    // The page was opened in a light scheme, so a dark background after the reload can only come
    // from the stored choice.
    expect(await background(page)).toBe(dark);
  });

  it('keeps in sight, on a low screen, the chosen card, the end of a long text and the button under a toast', async () => {
    const { page, picture } = await openProfile();
    await page.setViewportSize({ width: 390, height: 480 });
    await press(page, 'Aparência');
    await page.getByRole('radio', { name: 'Configuração do celular' }).click();
    await press(page, 'Salvar');
    await press(page, 'Aparência');
    const dialog = page.getByRole('dialog', { name: 'Aparência' });
    // The trial click passes only when the toast has stopped moving and nothing covers it. The two
    // measurements below would otherwise be taken before the toast has made the dialog's content
    // give way.
    await dialog.getByText('Salvo com sucesso!').click({ trial: true });
    expect(await endsInSight(dialog.getByRole('button', { name: 'Salvar' }))).toBe(true);
    expect(await endsInSight(dialog.getByRole('radio', { checked: true }))).toBe(true);
    await picture('appearance-low');
    await press(page, 'Salvar');

    await page.setViewportSize({ width: 390, height: 340 });
    await press(page, 'Sair do Aplicativo');
    await page.getByRole('button', { name: 'Continuar no aplicativo' }).click({ trial: true });
    const text = page.getByText('Ao sair do aplicativo');
    // Scrolls the text's lower edge to the bottom of its view. If the dialog can't scroll far
    // enough, the end stays hidden and the check fails.
    await text.evaluate((element) => element.scrollIntoView(false));
    expect(await endsInSight(text)).toBe(true);
  });

  it('leads to the e-mail change, but not a user who left while his account was checked', async () => {
    const { page, forward } = await openProfile();
    // The answer is held back for 4000 ms, long enough to leave the screen and return to it. After
    // the 5000 ms below it has come, and must not have led anywhere: "Alterar email" can only be
    // pressed if the profile is still open.
    await page.evaluate(() =>
      globalThis.simulator.backend.disturb({ path: '/user/has_credentials', delay: 4000 }),
    );
    await press(page, 'Alterar email');
    await page.goBack();
    await shows(page, 'Conecte o relógio com o aplicativo!');
    await page.goForward();
    await shows(page, 'Perfil');
    await forward(5000);
    await press(page, 'Alterar email');
    await page.waitForURL(/ChangeEmailPasswordCheck/);
  });

  it('deletes the account, however long that takes, and says when it failed', async () => {
    const { page, forward, picture } = await openProfile();
    // With no backend the deletion fails at once, and closing the error must leave the first
    // dialog usable for a second try.
    await setOffline(page, true);
    await press(page, 'Excluir Conta');
    await press(page, 'Sim, excluir minha conta');
    await forward(500);
    await picture('delete-account');
    await press(page, 'Tenho certeza, excluir');
    await shows(page, 'Erro inesperado');
    await press(page, 'Entendi');

    await setOffline(page, false);
    await press(page, 'Sim, excluir minha conta');
    // The backend takes 30000 ms and its answer is lost. After 20000 ms the app must still be
    // waiting; the 11000 ms that follow make 31000 and take it past the end.
    await page.evaluate(() =>
      globalThis.simulator.backend.disturb({ path: '/users', delay: 30000, answerLost: true }),
    );
    await press(page, 'Tenho certeza, excluir');
    await forward(20000);
    await page.getByLabel('Carregando').waitFor();
    await forward(11000);
    await page.waitForFunction((email) => !JSON.stringify(localStorage).includes(email), EMAIL);
    await enterEmail(page, forward, EMAIL);
    // The name is asked of an e-mail address that has no account, so this field shows that the
    // account is really gone.
    await page.getByRole('textbox', { name: 'Nome' }).waitFor();
  });
});

describe('an impatient user', () => {
  type App = Awaited<ReturnType<typeof openProfile>>;

  /** Does it again and again where this button is, at a pace that a busy machine doesn't change. */
  async function repeat(
    { page, forward }: App,
    name: string,
    pace: number,
    how: 'tap' | 'press' | 'down' = 'tap',
  ) {
    const button = page.getByRole('button', { name, exact: true });
    // Brings the button into view and waits until it can be clicked, without clicking, so that the
    // point measured below stays valid.
    await button.click({ trial: true });
    await button.focus();
    // Measured once, because the taps have to hit the same spot whatever has come to lie there
    // since.
    const [x, y] = await button.evaluate((element) => {
      const { left, top, width, height } = element.getBoundingClientRect();
      return [left + width / 2, top + height / 2] as const;
    });
    // Stops the app's clock a second ahead, so that only forward moves it. Six taps at a pace of
    // 400 then take exactly 2400 ms of the app's time.
    await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
    for (let time = 0; time < 6; time += 1) {
      // With "down" the key is never released in between, so from the second time on the browser
      // reports it as a repeat, like a key that is held.
      await (how === 'tap' ? page.touchscreen.tap(x, y) : page.keyboard[how]('Enter'));
      await forward(pace);
    }
    // Ends the holding; after taps or whole presses there is nothing left to release.
    await page.keyboard.up('Enter');
    await forward(1000);
    await page.clock.resume();
  }

  it('who taps slowly is not signed out by a dialog that has only just come', async () => {
    // Here the dialog's button comes to lie where its opener is.
    const app = await openProfile({ viewport: { width: 360, height: 640 } });
    // One dialog still open at the end means that none of the six taps was taken as its answer.
    await repeat(app, 'Sair do Aplicativo', 600);
    expect(await app.page.getByRole('dialog', { name: 'Sair do aplicativo.' }).count()).toBe(1);
  });

  it.each([
    ['taps', 80, 'tap'],
    ['taps', 250, 'tap'],
    ['taps', 400, 'tap'],
    ['presses Enter', 400, 'press'],
    ['holds Enter', 660, 'down'],
  ] as const)('who %s every %d ms opens a dialog once, and answers it once', async (_, pace, how) => {
    const app = await openProfile();
    const { page } = app;
    await press(page, 'Excluir Conta');
    await repeat(app, 'Sim, excluir minha conta', pace, how);
    // Counted after six taps or keys: more than one would mean that the opener had worked again,
    // none that the dialog had been answered by the same series.
    expect(await page.getByRole('dialog', { name: 'Excluir conta' }).count()).toBe(1);

    // The series goes on after the dialog has closed and then hits what lies beneath, which must
    // not open anything.
    await repeat(app, 'Manter minha conta', pace, how);
    await shows(page, 'Perfil');

    await repeat(app, 'Sair do Aplicativo', pace, how);
    await repeat(app, 'Continuar no aplicativo', pace, how);
    expect(await page.getByRole('dialog').count()).toBe(0);

    await press(page, 'Sair do Aplicativo');
    await repeat(app, 'Sair do aplicativo', pace, how);
    // Signing out several times over could open the start screen more than once, and with it a
    // second button.
    expect(await page.getByRole('button', { name: 'Continuar com e-mail' }).count()).toBe(1);
  });
});
