/*
 * Changes the e-mail address or the password of an account, then signs out and signs in again with
 * the new data, which proves that the backend took the change. The small helpers each do one
 * stretch of the way and wait for its last screen, so a test can chain them. The last test also
 * runs a slow sync beside the change and reads from the watch's memory which records have arrived.
 */
import type { Page } from 'playwright-core';
import { deletedCategory } from '@/bridge/codes';
import { awaitSync } from './awaitSync';
import { fill, openApp, press, shows } from './harness';
import { keptBy } from './keptBy';
import { goOn, signIn, typeSentCode } from './signIn';

const DEMONSTRATION = 'demo@orvalen.example';
const NEW_PASSWORD = 'segredo123';

async function openProfile(page: Page) {
  await page.evaluate(() => globalThis.simulator.open('Profile'));
  await shows(page, 'Perfil');
}

async function choosePassword(page: Page) {
  await fill(page, 'Nova senha', NEW_PASSWORD);
  await fill(page, 'Confirmar nova senha', NEW_PASSWORD);
}

/**
 * Expects the screen for the new address to be open already, after whatever password step the
 * account needed. Ends on the profile, where signOut can go on.
 */
async function moveTo(page: Page, email: string) {
  await fill(page, 'Novo email', email);
  await goOn(page);
  await typeSentCode(page, email);
  await press(page, 'Verificar');
  await page.getByText('E-mail alterado com sucesso!').waitFor();
  await shows(page, 'Perfil');
}

/**
 * The two names differ in one capital letter: the first press asks to leave, the second confirms
 * it.
 */
async function signOut(page: Page) {
  await press(page, 'Sair do Aplicativo');
  await press(page, 'Sair do aplicativo');
}

describe('another e-mail address', () => {
  const email = 'marina@orvalen.example';

  it('is where the user signs in from then on', async () => {
    const { page, forward, picture } = await openApp();
    await signIn(page, forward);
    await openProfile(page);
    await press(page, 'Alterar email');
    await fill(page, 'Senha', 'errada');
    await goOn(page);
    await page.getByText('Senha incorreta.').waitFor();
    await fill(page, 'Senha', 'Orvalen2026');
    await goOn(page);
    await moveTo(page, email);
    await picture('email-changed');
    await signOut(page);
    await signIn(page, forward, { email, password: 'Orvalen2026' });
  });

  it('takes a password first where the account was made through Google', async () => {
    const { page, forward } = await openApp();
    const enterWithGoogle = async () => {
      await forward(3000);
      await press(page, 'Entrar com Google');
      await fill(page, 'E-mail', 'caio.luz@orvalen.example');
      await press(page, 'Entrar');
    };
    // Entered twice on purpose. The first time creates the account and stops at the password form;
    // after the reload the second goes straight to connecting a watch, and the account still has
    // no password.
    await enterWithGoogle();
    await page.getByRole('checkbox').click();
    await goOn(page);
    await page.getByRole('textbox', { name: 'Confirmar Senha' }).waitFor();
    // The account is there by now, and gets no password.
    await page.reload();
    await enterWithGoogle();
    await shows(page, 'Conecte o relógio com o aplicativo!');

    await openProfile(page);
    await press(page, 'Alterar email');
    // An account without a password is asked for a new one here, where the other test had to give
    // its current one.
    await choosePassword(page);
    await goOn(page);
    // The demonstration account already has this address, so the form must refuse it and stay open
    // for another.
    await fill(page, 'Novo email', DEMONSTRATION);
    await goOn(page);
    await page.getByText('Email escolhido já está em uso.').waitFor();
    // The account moves, and nobody hears of it.
    await page.evaluate(() =>
      globalThis.simulator.backend.disturb({ path: '/user/change_email_verify', answerLost: true }),
    );
    // The backend makes the change but its answer is lost, and moveTo still waits for the message
    // of success.
    await moveTo(page, email);
    await signOut(page);
    await signIn(page, forward, { email, password: NEW_PASSWORD });
  });
});

describe('another password', () => {
  const HELD_UPLOADS = [
    '/calory_monitor',
    '/heart_rate_monitor',
    '/sleep_monitor',
    '/steps_monitor',
    '/stress_monitor',
  ];
  /** These kinds arrive while the others are on their way. */
  const FIRST_KINDS = ['ACTIVITY', 'SPO2'];

  /** The kinds of records that the watch let go of, since the backend has them. */
  async function arrived(page: Page) {
    // Reads the first watch memory. A kind counts once its list of deleted records has an entry;
    // without a memory the result is empty. The order is that of deletedCategory, which the
    // comparisons below rely on.
    const [memory] = Object.values((await keptBy(page, 'watch')).memories);
    const kinds = Object.entries(deletedCategory);
    return kinds.flatMap(([kind, category]) => (memory?.deleted[category]?.length ? kind : []));
  }

  it('is chosen while a sync runs, and none of its records is lost', async () => {
    const { page, forward } = await openApp({ time: '2026-12-17T15:40:00-03:00' });
    await signIn(page, forward);
    await openProfile(page);
    // Set before the watch is paired, because the sync begins with the pairing.
    await page.evaluate((paths) => {
      for (const path of paths) globalThis.simulator.backend.disturb({ path, delay: 40000 });
    }, HELD_UPLOADS);
    await page.evaluate(() => globalThis.simulator.watch.pair('Kova Vesk GPS'));
    // Gives up after 20000 ms, well within the 40000 ms for which the other uploads are held. It
    // doesn't throw then; the comparison after the password change would fail.
    for (let passed = 0; (await arrived(page)).length < FIRST_KINDS.length && passed < 20000; passed += 250)
      await forward(250);

    await press(page, 'Alterar senha');
    await typeSentCode(page, DEMONSTRATION);
    // Some servers end what was signed in with the old password.
    await page.evaluate(() => globalThis.simulator.backend.expireTokens());
    await goOn(page);
    await choosePassword(page);
    await press(page, 'Alterar senha');
    await page.getByText('Senha alterada com sucesso!').waitFor();
    // Still just the first kinds, so the password has changed in the middle of the sync.
    expect(await arrived(page)).toEqual(FIRST_KINDS);

    await press(page, 'Ajuda');
    await awaitSync(page, forward);
    expect(await arrived(page)).toEqual(Object.keys(deletedCategory));
    // The expired tokens must not have thrown the user out to another screen while the remaining
    // uploads went on.
    expect(await page.evaluate(() => globalThis.simulator.currentRoute())).toBe('Help');
    await press(page, 'Voltar');
    await shows(page, 'Perfil');
    await signOut(page);
    await signIn(page, forward, { email: DEMONSTRATION, password: NEW_PASSWORD });
  });
});
