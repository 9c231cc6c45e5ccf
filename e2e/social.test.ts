/*
 * Checks the ways into the app through Google and Apple, and what happens when legal texts must be
 * accepted. The helpers bring the app past its splash and answer on the provider's page, and each
 * test then follows where that answer leads. The group on new legal texts signs in by e-mail
 * first, since it needs a user who was there before the texts changed.
 */
import type { Page } from 'playwright-core';
import { fill, openApp, press, shows } from './harness';
import { goOn, signIn } from './signIn';

type Provider = 'Google' | 'Apple';

/** Opens the app after its splash. */
async function openLogin() {
  const app = await openApp();
  await app.forward(3000);
  return app;
}

/** Goes to the provider, and answers there. */
async function signInWith(page: Page, provider: Provider, answer: string, email?: string) {
  // `answer` is the name of a button on the provider's page, such as 'Entrar' or 'Cancelar'.
  // Without an e-mail address the field there stays as it is.
  await press(page, `Entrar com ${provider}`);
  if (email) await fill(page, 'E-mail', email);
  await press(page, answer);
}

describe('sign-in with Google', () => {
  it('leads a new user over the terms and a first password into the app', async () => {
    const { page, picture } = await openLogin();
    await signInWith(page, 'Google', 'Entrar', 'caio.luz@orvalen.example');
    await shows(page, /^Aceite os termos/);
    await page.getByRole('link', { name: 'políticas de privacidade' }).click();
    await shows(page, 'Políticas de Privacidade');
    await page.frameLocator('iframe').getByText('Dados que você informa').waitFor();
    await picture('legal-text');
    await press(page, 'Voltar');
    // Having opened a legal text doesn't count as accepting it: the button waits for the checkbox.
    expect(await page.getByRole('button', { name: 'Continuar' }).isDisabled()).toBe(true);
    await page.getByRole('checkbox').click();
    await picture('terms-acceptance');
    await press(page, 'Continuar');

    await fill(page, 'Senha', 'Caio2026');
    await fill(page, 'Confirmar Senha', 'Caio2026');
    await goOn(page);
    await shows(page, 'Conecte o relógio com o aplicativo!');
  });

  it('leads a known user straight into the app, and one who turns back or fails nowhere', async () => {
    const { page } = await openLogin();
    // Nothing is awaited after turning back: the next line finds the provider's button only if the
    // sign-in screen is there again.
    await signInWith(page, 'Google', 'Cancelar');
    await signInWith(page, 'Google', 'Simular uma falha');
    await shows(page, 'Erro inesperado');
    await press(page, 'Entendi');
    await signInWith(page, 'Google', 'Entrar', 'demo@orvalen.example');
    await shows(page, 'Conecte o relógio com o aplicativo!');
  });

  it('forgets who refuses the terms', async () => {
    const { page } = await openLogin();
    await signInWith(page, 'Google', 'Entrar');
    await shows(page, /^Aceite os termos/);
    // Going back in the browser doesn't lead past the terms or out of them; 'Cancelar' does, to
    // the sign-in screen.
    await page.goBack();
    await shows(page, /^Aceite os termos/);
    await press(page, 'Cancelar');
    await page.getByRole('button', { name: 'Continuar com e-mail' }).waitFor();
  });
});

describe("sign-in on Apple's page", () => {
  it('comes back through a link, with the user or with what went wrong', async () => {
    const { page, forward, picture } = await openLogin();
    await signInWith(page, 'Apple', 'Simular uma falha');
    await shows(page, 'Houve um erro ao realizar seu login com o Apple ID');
    await forward(300);
    await picture('apple-error');
    await press(page, 'Mais tarde');

    // Opens the route of the returning link directly, with tokens that the backend never issued.
    // They must end in an error and not in the app.
    await page.evaluate(() =>
      globalThis.simulator.open('LoginApple', { access_token: 'forged', refresh_token: 'forged' }),
    );
    await shows(page, 'Erro inesperado');
    await press(page, 'Entendi');

    // Two failures in the same session must not keep a good answer from working.
    await signInWith(page, 'Apple', 'Entrar');
    await shows(page, 'Conecte o relógio com o aplicativo!');
  });
});

describe('new legal texts', () => {
  /** A signed-in user starts the app after they were published. */
  async function openWithNewTexts() {
    const app = await openApp();
    await signIn(app.page, app.forward);
    // The order matters: the user signs in under the old texts, and only the next start finds new
    // ones. The reload keeps him signed in but brings the splash again, hence the second wait.
    await app.page.evaluate(() => globalThis.simulator.backend.renewLegalTexts());
    await app.page.reload();
    await app.forward(3000);
    await shows(app.page, 'Atualização de Termos');
    return app;
  }

  it('are to be read and accepted before the app goes on', async () => {
    const { page, picture } = await openWithNewTexts();
    await picture('terms-update');
    await page.getByRole('link', { name: 'Termos de Uso' }).click();
    await shows(page, 'Termos de Uso');
    // Leads back to the same question, which reading alone hasn't answered.
    await press(page, 'Voltar');
    await press(page, 'Concordo');
    await shows(page, 'Conecte o relógio com o aplicativo!');
  });

  it('sign out who refuses them', async () => {
    const { page } = await openWithNewTexts();
    await press(page, 'Não concordo, sair do aplicativo');
    await page.getByRole('button', { name: 'Continuar com e-mail' }).waitFor();
  });
});
