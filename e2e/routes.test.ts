import type { Page } from 'playwright-core';
import { type Navigator, ROUTES, type RouteName } from '@/core/routes';
import { openApp } from './harness';
import { openWithWatch } from './openWithWatch';
import { signIn } from './signIn';
import { answerVideos } from './videoPlayer';

const PLAN = { exerciseType: 2, plannedStartDate: '2026-12-14', planType: 1, trainingDays: 1, userAge: 35 };

/** What the screens that can't do without are opened with. */
const PARAMS: { [Name in RouteName]?: object } = {
  NewPasswordEntry: { type: 'new-account' },
  LoginCodeConfirmationEntry: { type: 'login-unconfirmed' },
  TermsAcceptance: { provider: 'GOOGLE' },
  CameraPermission: { stackToNavigate: 'PairingStack', screenToNavigate: 'QrCodePairing' },
  DeviceLocation: { deviceLocationList: [] },
  FaqThemes: { faq: [] },
  FaqListDetail: { title: 'Bateria', topics: [] },
  FaqListDetailShow: { title: 'Bateria', topic: { topic: 'Quanto dura?', content: 'Dez dias.', tags: [] } },
  LegalText: { title: 'Termos de Uso', text: '<p>Ao usar o aplicativo…</p>' },
  Tutorials: { tutorialsList: [] },
  UserManual: { smartWatchSlug: 'okova' },
  WebView: { uri: 'about:blank' },
  ConnectingDevice: { deviceId: '', deviceName: 'Kova Vesk', connectingMode: 'qrCode' },
  ConnectingDeviceManuallyFromWatch: { deviceId: '', deviceName: 'selaGPS' },
  FailedConnectDevice: { deviceName: 'selaGPS' },
  FirmwareUpdate: { hasFirmwareUpdate: true },
  ActivitiesPropertiesSorter: { activitySorterProps: { NAME: 'Corrida', TYPE: 48 } },
  ActivitySummary: { activity: {} },
  CustomActivity: { activity: {} },
  Goals: { activity: 'Corrida' },
  ActivityCountdown: { activityTypeName: 'Corrida' },
  ActivityStartOnWatch: { activityTypeName: 'Corrida' },
  ActivityAction: { activityTypeName: 'Corrida' },
  // Without an address: the player of a video comes from the net.
  ActivityActionVideo: { video: { link: '' } },
  SportsPlan: { serviceAndWatchData: PLAN },
  SyncronizingTraining: { serviceAndWatchData: PLAN },
  RunningSportCountdown: { dayPlanContent: {}, planType: 1, plannedStartDate: '2026-12-14' },
  RunningSportActivity: { activityTitle: 'Tiros curtos', estimatedDistance: 2500, timeTotalSeconds: 1500 },
  WorkoutOverview: { video: { name: 'Yoga' } },
  ActivityShare: { activity: { name: 'Corrida' } },
  ChangeEmailPasswordCheck: { hasCredentials: true },
  ChangeEmailCodeConfirmation: { newEmail: 'marina@orvalen.example' },
};

/** A navigator's own name leads to its first screen. */
const screensOf = (navigators: Navigator[]) =>
  navigators
    .flatMap((navigator): readonly RouteName[] => ROUTES[navigator])
    .filter((name) => !(name in ROUTES));

/** Opens each by its name; whatever a screen writes to the console fails the test. */
async function openAll(page: Page, navigators: Navigator[]) {
  await answerVideos(page);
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

/** Many of their screens close by themselves when no watch is connected. */
const OF_A_WATCH: Navigator[] = ['DeviceStack', 'HistoryChartsStack'];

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
    // Some screens lead on after a while, also from below others: however slow the browser is, that time doesn't come.
    await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
    const navigators = Object.keys(signedInRoutes) as Navigator[];
    await openAll(
      page,
      navigators.filter((name) => !OF_A_WATCH.includes(name)),
    );
  });

  it("opens every screen of a watch's owner by its name", async () => {
    const { page } = await openWithWatch();
    await openAll(page, OF_A_WATCH);
  });
});
