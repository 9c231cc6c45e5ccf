/*
 * Goes through parts of the app as a user without a mouse would: making an account, picking a
 * chip, a tab and a radio card, and moving between screens. Keys go either to a named element,
 * which is focused first, or to whatever has the focus at that moment. The second way is itself a
 * check, since the text only arrives in the right field if the app has moved the focus there.
 */
import type { Page } from 'playwright-core';
import { openApp, press, shows } from './harness';
import { enterEmail, signIn } from './signIn';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

describe('with the keyboard alone', () => {
  it('an account is made', async () => {
    const email = 'nina@orvalen.example';
    const { page, forward } = await openApp();
    await enterEmail(page, forward, email);
    // The line break is typed as Enter, which submits the field.
    await field(page, 'Nome').pressSequentially('Nina\n');
    await page.getByRole('link', { name: 'termos de uso' }).press('Enter');
    await shows(page, 'Termos de Uso');
    await page.getByRole('button', { name: 'Voltar' }).press('Enter');
    await page.getByRole('checkbox').press('Space');
    await field(page, 'Senha').pressSequentially('segredo123\n');
    // No field is named here: Enter in the password field has to have moved the focus to its
    // confirmation. "segredo12" doesn't match "segredo123" and brings the error; the "3" typed
    // next completes it, so the focus must also have stayed where it was.
    await page.keyboard.type('segredo12\n');
    await page.getByText('As senhas não correspondem').waitFor();
    await page.keyboard.type('3\n');
    await field(page, 'Código de confirmação').focus();
    // No mail is read: the simulated backend holds its codes by e-mail address.
    const code = await page.evaluate((of) => globalThis.simulator.backend.codes[of], email);
    await page.keyboard.type(`${code}\n`);
    await page.waitForURL(/PermissionsIntro/);
  });

  it('a chip is chosen, and told as chosen', async () => {
    const { page, forward } = await openApp();
    await forward(3000);
    await press(page, 'Continuar com e-mail');
    await field(page, 'Email').fill('nina@');
    await page.getByRole('button', { name: 'outlook.com' }).press('Space');
    expect(await page.getByRole('button', { pressed: true }).innerText()).toBe('outlook.com');
  });

  it('Space chooses a tab and a radio card, and scrolls nothing', async () => {
    const { page, forward } = await openApp();
    await signIn(page, forward);
    await page.evaluate(() => globalThis.simulator.open('Home'));
    await page.getByRole('tab').last().press('Space');
    await page
      .getByRole('tab')
      .last()
      .and(page.getByRole('tab', { selected: true }))
      .waitFor();
    // The keys would still reach what another tab holds.
    expect(await page.getByText('Destaques', { exact: true }).isVisible()).toBe(false);

    await page.evaluate(() => globalThis.simulator.open('Profile'));
    await page.getByRole('button', { name: 'Aparência' }).press('Enter');
    await forward(1000);
    const card = page.getByRole('radio', { name: 'Modo escuro' });
    await card.focus();
    // The listener sits on window in the capture phase, so it gets the event before the card's own
    // handlers can stop it. At that point nothing has been prevented yet; that's why the event
    // itself is kept and asked for defaultPrevented only after the key press. Without that
    // prevention, Space would scroll the page.
    const keyDown = await page.evaluateHandle(() => {
      const heard: Event[] = [];
      window.addEventListener('keydown', (event) => heard.push(event), true);
      return heard;
    });
    await page.keyboard.press('Space');
    expect(await card.isChecked()).toBe(true);
    expect(await keyDown.evaluate((heard) => heard[0]?.defaultPrevented)).toBe(true);
  });
});

it('tells a new screen, and gives the focus back to what led on or had it before a toast', async () => {
  const { page, forward } = await openApp();
  const hasFocus = (role: 'heading' | 'button', name: string) =>
    page.getByRole(role, { name }).and(page.locator(':focus')).waitFor();
  await signIn(page, forward);
  await page.evaluate(() => globalThis.simulator.open('Profile'));
  // Until then the user has a mouse.
  await page.keyboard.press('Tab');
  await page.getByRole('button', { name: 'Definir Objetivo' }).press('Enter');
  await hasFocus('heading', 'Definir objetivos');
  expect(await page.title()).toBe('Definir objetivos – Orvalen Smartwatches');

  await page.getByRole('button', { name: /^Passos/ }).press('Enter');
  await page.getByRole('slider').press('ArrowUp');
  await page.getByRole('button', { name: 'Salvar' }).press('Enter');
  await forward(1000);
  await page.getByRole('button', { name: 'Voltar' }).press('Enter');
  await page.getByRole('button', { name: 'Desfazer' }).press('Enter');
  // "Desfazer" goes away together with its toast, so the focus must return to "Voltar", which had
  // it before. The Enter below is sent to no named element and leads back only if that has
  // happened.
  await hasFocus('button', 'Voltar');
  await forward(1000);
  await page.keyboard.press('Enter');
  await hasFocus('button', 'Definir Objetivo');
  expect(await page.title()).toBe('Perfil – Orvalen Smartwatches');
});
