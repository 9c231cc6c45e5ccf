import { type Navigator, ROUTES, type RouteName } from '@/core/routes';

const PLAN = { exerciseType: 2, plannedStartDate: '2026-12-14', planType: 1, trainingDays: 1, userAge: 35 };

/** What the screens that can't do without are opened with. */
export const SCREEN_PARAMS: { [Name in RouteName]?: object } = {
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
  WebView: { uri: 'data:text/html,' },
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
function screensOf(navigators: Navigator[]) {
  const routes = navigators.flatMap((navigator): readonly RouteName[] => ROUTES[navigator]);
  return routes.filter((name) => !(name in ROUTES));
}

/** Many of their screens close by themselves when no watch is connected. */
const OF_A_WATCH: Navigator[] = ['DeviceStack', 'HistoryChartsStack'];

const { PreAuthRoutes: _signedOut, TermsStack: _terms, ...signedInRoutes } = ROUTES;
const navigators = Object.keys(signedInRoutes) as Navigator[];

/** Every screen of the app, by who sees it. */
export const EVERY_SCREEN = {
  signedOut: screensOf(['PreAuthRoutes', 'HelpStack']),
  signedIn: screensOf(navigators.filter((name) => !OF_A_WATCH.includes(name))),
  ofAWatch: screensOf(OF_A_WATCH),
};
