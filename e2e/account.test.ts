/*
 * Drives sign-up, sign-in and password recovery in a browser, against a simulated backend that the
 * page holds as `globalThis.simulator`. The tests walk from screen to screen with the helpers, and
 * arm a fault in the backend before the press that sends the request. `forward` lets time pass, so
 * that a delayed answer comes while the user is elsewhere. What counts is mostly the screen on
 * which he ends.
 */
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { failNext } from './failNext';
import { fill, openApp, press, shows } from './harness';
import { enterEmail, goOn, typeSentCode } from './signIn';

const EMAIL = 'nina@orvalen.example';
const PASSWORD = 'segredo123';
const SMALL_PHONE_WITH_KEYBOARD = { width: 360, height: 340 };
const ANY_PICTURE = join(__dirname, '..', 'src', 'assets', 'okModal.png');

const signedIn = (page: Page) => page.waitForURL(/PermissionsIntro/);

async function choosePicture(page: Page) {
  // Awaited only after the press: a wait that began later could miss the chooser.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Alterar foto');
  await (await chooser).setFiles(ANY_PICTURE);
  await page.getByTestId('brevano-avatar-profile-image').waitFor();
}

async function choosePassword(page: Page) {
  await fill(page, 'Senha', PASSWORD);
  await fill(page, 'Confirmar Senha', PASSWORD);
}

/** From the name to the code. */
async function fillInSignUp(page: Page) {
  await fill(page, 'Nome', 'Nina');
  await goOn(page);
  await choosePassword(page);
  await page.getByRole('checkbox').click();
  await goOn(page);
  await page.getByText('Chegou a hora de confirmar sua conta').waitFor();
}

/**
 * Takes the arguments of `typeSentCode`, of which the first is the page. Who passes a code as the
 * third reads it from the backend before going on to the code screen.
 */
async function enterSentCode(...code: Parameters<typeof typeSentCode>) {
  await typeSentCode(...code);
  await goOn(code[0]);
}

/** The next request meets void tokens, and gets no others. */
const endSession = (page: Page) =>
  page.evaluate(() => {
    // Armed in the same call that voids the tokens, and before it, so that no request of the page
    // can renew them in between.
    globalThis.simulator.backend.disturb({ path: '/user/refresh-token', status: 401 });
    return globalThis.simulator.backend.expireTokens();
  });

/** Well within the client's patience, of which a busy machine takes a part. */
const LATE = 2000;

/**
 * Holds back one answer. Call it before the press that sends the request, then leave the screen,
 * then `forward(LATE)`.
 */
const delayNext = (page: Page, path: string) =>
  page.evaluate((fault) => globalThis.simulator.backend.disturb(fault), { path, delay: LATE });

describe('a late answer', () => {
  it('opens no code screen for an address that was given up', async () => {
    const { page, forward } = await openApp();
    await enterEmail(page, forward, EMAIL);
    await fill(page, 'Nome', 'Nina');
    await goOn(page);
    await choosePassword(page);
    await page.getByRole('checkbox').click();
    await delayNext(page, '/user');
    await goOn(page);
    // Back from the password to the name, and from there to the address, while the sign-up is
    // still unanswered.
    await press(page, 'Voltar');
    await press(page, 'Voltar');
    await forward(LATE);
    // The code shows that the backend did handle the sign-up. Without this wait the test could
    // pass because nothing had happened yet.
    await page.waitForFunction((email) => globalThis.simulator.backend.codes[email], EMAIL);
    await fill(page, 'Email', 'demo@orvalen.example');
    await goOn(page);
    await shows(page, /^Agora, digite sua senha/);
  });

  it('signs in nobody who went for another address, and leaves no tokens', async () => {
    const { page, forward } = await openApp();
    await enterEmail(page, forward, 'demo@orvalen.example');
    await fill(page, 'Senha', 'Orvalen2026');
    await delayNext(page, '/user/sign-in');
    await goOn(page);
    await press(page, 'Trocar');
    await fill(page, 'Email', EMAIL);
    // The next request is under way when the answer comes.
    await delayNext(page, '/user/exist');
    await goOn(page);
    // Both delays pass here: the sign-in's, which must change nothing, and that of the question
    // about the new address.
    await forward(LATE);
    await shows(page, /^Como gostaria/);
    // Looks at the names of the keys, in capitals or not: a single `accessToken` would fail it.
    expect(await page.evaluate(() => Object.keys(localStorage).join())).not.toMatch(/token/i);
  });

  it('wastes no code of a user who went to the help', async () => {
    const email = 'demo@orvalen.example';
    const { page, forward } = await openApp();
    await enterEmail(page, forward, email);
    await press(page, 'Esqueci minha senha');
    await delayNext(page, '/user/confirmations/reset-password');
    await enterSentCode(page, email);
    await press(page, 'Ajuda');
    await forward(LATE);
    await press(page, 'Voltar');
    // The code is not typed again: this press must lead on with the one that was accepted during
    // the help.
    await goOn(page);
    // Also the check, since it needs the password's two fields to be there.
    await choosePassword(page);
  });

  it('that signs a new user in leaves him not in the help, with no way back', async () => {
    const { page, forward } = await openApp();
    await enterEmail(page, forward, EMAIL);
    await fillInSignUp(page);
    await delayNext(page, '/user/confirmations/verify');
    await enterSentCode(page, EMAIL);
    await press(page, 'Ajuda');
    await forward(LATE);
    // Nothing is pressed after the answer: it must itself take the user out of the help.
    await signedIn(page);
  });
});

describe('account', () => {
  it('is made step by step, and each step that fails is tried again by itself', async () => {
    const { page, forward, picture } = await openApp();
    await enterEmail(page, forward, EMAIL);
    await choosePicture(page);
    await fillInSignUp(page);

    await fill(page, 'Código de confirmação', '1');
    await goOn(page);
    await page.getByText('Código incorreto.').waitFor();
    await picture('account-wrong-code');

    // The code is used up, and nobody hears of it.
    await page.evaluate(() => {
      globalThis.simulator.backend.disturb({ path: '/user/confirmations/verify', answerLost: true });
      globalThis.simulator.backend.disturb({ path: '/user/exist', lost: true });
    });
    await enterSentCode(page, EMAIL);
    await press(page, 'Entendi');
    // From here on each fault meets one press of `goOn`: the sign-in, then the picture's upload,
    // then a session that has ended. The code is not typed again, so every new try must take up
    // where the last one failed. Only the last press meets no fault.
    await failNext(page, '/user/sign-in');
    await goOn(page);
    await press(page, 'Entendi');
    await failNext(page, '/awsS3');
    await goOn(page);
    await press(page, 'Entendi');
    await endSession(page);
    await goOn(page);
    await press(page, 'Entendi');
    await goOn(page);
    await signedIn(page);
  });

  it('gets no picture that was chosen for another one', async () => {
    const { page, forward } = await openApp();
    await enterEmail(page, forward, 'bruno@orvalen.example');
    await choosePicture(page);
    await fill(page, 'Nome', 'Bruno');
    await goOn(page);
    await press(page, 'Voltar');
    await press(page, 'Voltar');
    await fill(page, 'Email', EMAIL);
    await goOn(page);
    await fillInSignUp(page);
    // A trap: Nina chose no picture, so nothing should be uploaded. If Bruno's were still kept,
    // its upload would fail and the sign-in would not be reached undisturbed.
    await failNext(page, '/awsS3');
    await enterSentCode(page, EMAIL);
    await signedIn(page);
  });

  it('says that a password is wrong where the user sees it, also above a keyboard', async () => {
    const { page, forward } = await openApp({ viewport: SMALL_PHONE_WITH_KEYBOARD });
    await enterEmail(page, forward, 'demo@orvalen.example');
    await fill(page, 'Senha', 'errada');
    await goOn(page);
    const message = page.getByText('Senha incorreta.');
    await message.waitFor();
    // A message without a box counts as infinitely low and fails. With a height of 340, one at 300
    // that is 20 high ends at 320 and passes; at 330 it would end at 350 and fail.
    const { y = Number.POSITIVE_INFINITY, height = 0 } = (await message.boundingBox()) ?? {};
    expect(y + height).toBeLessThan(SMALL_PHONE_WITH_KEYBOARD.height);
    expect(await page.locator(':focus').getAttribute('aria-label')).toBe('Senha');
  });

  it('is asked for in a title that keeps "e-mail" on one line', async () => {
    const { page, forward } = await openApp();
    await forward(3000);
    await press(page, 'Continuar com e-mail');
    const word = page
      .getByRole('heading', { name: 'Aloha! Digite seu e-mail' })
      .getByText('e-mail', { exact: true });
    const lines = await word.evaluate((element) => {
      // So narrow that the line ends wherever it may.
      element.closest('h1')?.style.setProperty('width', 'min-content');
      // An inline element has one rectangle for each line that it touches: 1 when whole, 2 when
      // broken at its hyphen. Asking for them lays the page out anew, so the narrow width already
      // counts.
      return element.getClientRects().length;
    });
    expect(lines).toBe(1);
  });

  it('has to be confirmed before its password is asked for', async () => {
    const { page, forward } = await openApp();
    await enterEmail(page, forward, EMAIL);
    await fillInSignUp(page);
    const firstCode = await page.evaluate((email) => globalThis.simulator.backend.codes[email], EMAIL);
    // Forgets what was typed, but not the account, which is left unconfirmed. That is why the
    // password has to be filled in again after the code.
    await page.reload();
    await enterEmail(page, forward, EMAIL);
    await page.getByText('Confirmação de e-mail necessária.').waitFor();
    await enterSentCode(page, EMAIL, firstCode);
    await fill(page, 'Senha', PASSWORD);
    await goOn(page);
    await signedIn(page);
  });

  it('is got back when its password is lost, also by who has waited too long with the new one', async () => {
    const email = 'demo@orvalen.example';
    const { page, forward } = await openApp();
    const sentCode = () => page.evaluate((of) => globalThis.simulator.backend.codes[of], email);
    const recover = async () => {
      await enterEmail(page, forward, email);
      // Read before the press that has a new code sent; afterwards the old one could no longer be
      // told from it.
      const lastCode = await sentCode();
      await press(page, 'Esqueci minha senha');
      await enterSentCode(page, email, lastCode);
      await choosePassword(page);
    };
    await recover();
    // The code has been accepted but the new password is not yet sent: this stands for the user
    // who waited too long.
    await endSession(page);
    await goOn(page);
    await shows(page, 'Erro inesperado');
    await press(page, 'Entendi');

    // The whole way again, from the address on, as the failed try must not stand in the way of a
    // new one.
    await recover();
    await goOn(page);
    await page.getByText('Senha redefinida!').waitFor();
    // Time for the message of success to give way; the user is then signed in without another
    // press.
    await forward(3000);
    await signedIn(page);
  });
});
