import type { Page } from 'playwright-core';
import { fill, press } from './harness';

type Forward = (milliseconds: number) => Promise<void>;

/** An account with twelve weeks of history. */
const DEMONSTRATION = { email: 'demo@orvalen.example', password: 'Orvalen2026' };

/** Presses the round arrow that leads on from an account screen. */
export const goOn = (page: Page) => press(page, 'Continuar');

/** From the start of the app to the screen that the e-mail address leads to. */
export async function enterEmail(page: Page, forward: Forward, email: string) {
  // The splash.
  await forward(3000);
  await press(page, 'Continuar com e-mail');
  await fill(page, 'Email', email);
  await goOn(page);
}

/** Signs in as a person would after the start of the app, and waits until the signed-in routes show. */
export async function signIn(page: Page, forward: Forward, { email, password } = DEMONSTRATION) {
  await enterEmail(page, forward, email);
  await fill(page, 'Senha', password);
  await goOn(page);
  await page.waitForURL(/MainTab|FirstPermissionsStack/);
}

/** Waits for the e-mail that brings a code, another one than the last, and types it in. */
export async function typeSentCode(page: Page, email: string, lastCode?: string) {
  const sent = await page.waitForFunction(
    (of) => {
      const code = globalThis.simulator.backend.codes[of.email];
      return code !== of.lastCode && code;
    },
    { email, lastCode },
  );
  await fill(page, 'Código de confirmação', String(await sent.jsonValue()));
}
