import type { Page } from 'playwright-core';
import { openApp, press, shows } from './harness';
import { enterEmail, signIn } from './signIn';

const EMAIL = 'demo@orvalen.example';

const background = (page: Page) =>
  page.evaluate(() => {
    const screen = document.elementFromPoint(1, innerHeight / 2);
    return screen && getComputedStyle(screen).backgroundColor;
  });

const setOffline = (page: Page, offline: boolean) =>
  page.evaluate((isOffline) => {
    globalThis.simulator.backend.offline = isOffline;
  }, offline);

async function openProfile() {
  const app = await openApp({ colorScheme: 'light' });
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
    await press(page, 'Continuar no aplicativo');
    await forward(500);
    await press(page, 'Sair do Aplicativo');
    await press(page, 'Sair do aplicativo');
    await press(page, 'Continuar com e-mail');
    expect(await page.getByRole('textbox', { name: 'Email' }).inputValue()).toBe('');
    await page.waitForFunction((email) => !JSON.stringify(localStorage).includes(email), EMAIL);

    await page.reload();
    await forward(3000);
    await page.getByRole('button', { name: 'Continuar com e-mail' }).waitFor();
    expect(await background(page)).toBe(dark);
  });

  it('deletes the account, and says when that failed', async () => {
    const { page, forward, picture } = await openProfile();
    await setOffline(page, true);
    await press(page, 'Excluir Conta');
    await press(page, 'Sim, excluir minha conta');
    await forward(500);
    await picture('delete-account');
    await press(page, 'Tenho certeza, excluir');
    await shows(page, 'Erro inesperado');
    await press(page, 'Entendi');
    await forward(500);

    await setOffline(page, false);
    await press(page, 'Sim, excluir minha conta');
    await press(page, 'Tenho certeza, excluir');
    await enterEmail(page, forward, EMAIL);
    await page.getByRole('textbox', { name: 'Nome' }).waitFor();
  });
});
