import type { Page } from 'playwright-core';
import { type Navigator, ROUTES, type RouteName } from '@/core/routes';
import { openApp } from './harness';
import { signIn } from './signIn';

/** What the screens that can't do without are opened with. */
const PARAMS: { [Name in RouteName]?: object } = {
  NewPasswordEntry: { type: 'new-account' },
  LoginCodeConfirmationEntry: { type: 'login-unconfirmed' },
  TermsAcceptance: { provider: 'GOOGLE' },
  CameraPermission: { stackToNavigate: 'PairingStack', screenToNavigate: 'QrCodePairing' },
  DeviceLocation: { deviceLocationList: [] },
  LegalText: { title: 'Termos de Uso', text: '<p>Ao usar o aplicativo…</p>' },
  ConnectingDevice: { deviceId: '', deviceName: 'Kova Vesk', connectingMode: 'qrCode' },
  ConnectingDeviceManuallyFromWatch: { deviceId: '', deviceName: 'selaGPS' },
  FailedConnectDevice: { deviceName: 'selaGPS' },
};

/** A navigator's own name leads to its first screen. */
const screensOf = (navigators: Navigator[]) =>
  navigators
    .flatMap((navigator): readonly RouteName[] => ROUTES[navigator])
    .filter((name) => !(name in ROUTES));

/** Opens each by its name; whatever a screen writes to the console fails the test. */
async function openAll(page: Page, navigators: Navigator[]) {
  await page.waitForFunction(() => globalThis.simulator?.currentRoute?.());
  for (const route of screensOf(navigators)) {
    await page.evaluate(({ name, params }) => globalThis.simulator.open(name, params), {
      name: route,
      params: PARAMS[route],
    });
    await page.waitForFunction((name) => globalThis.simulator.currentRoute() === name, route);
    // Without a watch the introduction has buttons, but no page.
    await page.getByText(/\S/).or(page.getByRole('button')).locator('visible=true').first().waitFor();
  }
}

const { PreAuthRoutes: _signedOut, TermsStack: _terms, ...signedInRoutes } = ROUTES;

describe('routes', () => {
  it('opens every screen of a signed-out user by its name', async () => {
    const { page, forward } = await openApp();
    await forward(3000);
    await openAll(page, ['PreAuthRoutes', 'HelpStack']);
  });

  it('opens every screen of a signed-in user by its name', async () => {
    const { page, forward } = await openApp();
    await signIn(page, forward);
    await openAll(page, Object.keys(signedInRoutes) as Navigator[]);
  });
});
