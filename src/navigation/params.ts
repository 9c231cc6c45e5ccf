import type { NavigatorScreenParams } from '@react-navigation/native';
import type { PlanType } from '@/bridge/codes';
import type { DayPlan, DeviceLocationEntry, RunningSportPlan } from '@/bridge/records';
import type { StartError } from '@/components/exercise/startError';
import type { FirmwareInfo } from '@/core/backend/Firmware';
import type { FaqTheme, FaqTopic } from '@/core/backend/HelpCenter';
import type { SportPlanRequest } from '@/core/backend/SportPlan';
import type { WorkoutVideo } from '@/core/backend/WorkoutVideos';
import type { LoggedUser } from '@/core/loggedUser';
import type { Navigator, RouteOf } from '@/core/routes';
import type { AppActivity } from '@/exercise/AppActivity';

/** What each route can be opened with. Screens import these as types only. */

type Nothing = undefined;

/**
 * Parameters that outlive a restored state: with a function among them they don't compile. What is `unknown` passes, as
 * a navigator's own state has it.
 */
type Plain<Given> = {
  [Name in keyof Given]: unknown extends Given[Name]
    ? unknown
    : Plain<Exclude<Given[Name], (...args: never) => unknown>>;
};

/** The rest of a navigator's routes takes nothing. */
type AndNothing<Name extends Navigator, Given extends Plain<Given>> = Given &
  Record<Exclude<RouteOf<Name>, keyof Given>, Nothing>;

/** A link of another page brings its query, as text. */
type LinkQuery<Names extends string> = { [Name in Names]?: string };

type LegalText = { text: string; title: string };

export type HelpStackParams = AndNothing<
  'HelpStack',
  {
    FaqThemes: { faq: FaqTheme[] };
    FaqListDetail: { title: string; topics: FaqTopic[] };
    FaqListDetailShow: { topic: FaqTopic; title: string };
    UserManual: { smartWatchSlug: string };
    LegalText: LegalText;
    /** The ids are YouTube's. */
    Tutorials: { tutorialsList: { name: string; id: string }[] };
  }
>;

export type PreAuthRoutesParams = AndNothing<
  'PreAuthRoutes',
  {
    NewPasswordEntry:
      | { type: 'new-account' }
      | { type: 'first-login-social-media' | 'recover-password'; user: LoggedUser };
    LoginCodeConfirmationEntry: { type: 'new-account' | 'login-unconfirmed' | 'recover-password' };
    LoginApple: LinkQuery<'access_token' | 'refresh_token' | 'error'>;
    TermsAcceptance: { provider: 'GOOGLE' | 'APPLE' };
    HelpStack: NavigatorScreenParams<HelpStackParams>;
  }
>;

export type TermsStackParams = AndNothing<'TermsStack', { LegalText: LegalText }>;

/** A permission screen opened on its own, outside the first run. */
export type Standalone = { isStandalone?: true } | undefined;

export type FirstPermissionsStackParams = AndNothing<
  'FirstPermissionsStack',
  {
    BluetoothPermissions: Standalone;
    LocationPermissions: Standalone;
    NotificationPermissions: Standalone;
    DisableBatteryOptimizationPermission: Standalone;
    CameraPermission: {
      /** Where to go once the camera may be used. */
      stackToNavigate: 'PairingStack' | 'DeviceStack';
      screenToNavigate: 'QrCodePairing' | 'Camera';
    };
  }
>;

type FoundDevice = { deviceName: string; deviceId: string };

export type PairingStackParams = AndNothing<
  'PairingStack',
  {
    QrCodePairing: { error: 'wrongDeviceName'; wrongDevice: string } | undefined;
    ConnectingDevice: FoundDevice & { connectingMode: 'manual' | 'qrCode' };
    ConnectingDeviceManuallyFromWatch: FoundDevice;
    FailedConnectDevice: { deviceName: string };
  }
>;

export type FirstPairingSettingsParams = AndNothing<
  'FirstPairingSettings',
  { Onboarding: { progress?: number } | undefined }
>;

export type HomeStackParams = AndNothing<
  'HomeStack',
  { DeviceLocation: { deviceLocationList: DeviceLocationEntry[]; isDeepLink?: boolean } }
>;

type HealthPermissions = { permissionsRequested: boolean };

export type DeviceStackParams = AndNothing<
  'DeviceStack',
  {
    FirmwareUpdate: {
      hasFirmwareUpdate?: boolean;
      firmware?: Partial<FirmwareInfo>;
      /** An interrupted update goes on. */
      updateStarted?: boolean;
    };
    DisplayImage: { imagePath: string };
    ActivitiesOnTheWatch: { fromDefineMetrics: boolean } | undefined;
    ActivitiesPropertiesSorter: { activitySorterProps: { NAME: string; TYPE: number; PROVIDER?: string } };
    AppleHealth: HealthPermissions;
    GoogleHealth: HealthPermissions;
  }
>;

export type ProfileStackParams = AndNothing<
  'ProfileStack',
  { ChangeEmailPasswordCheck: { hasCredentials: boolean }; ChangeEmailCodeConfirmation: { newEmail: string } }
>;

/** Why an exercise didn't start: the screen that it was started from tells the user. */
type StartFailure = { errorCode?: StartError };

export type ExerciseStackParams = AndNothing<
  'ExerciseStack',
  {
    Goals: { activity: string } & StartFailure;
    ActivityShare: { activity: AppActivity };
    ActivityAction: { activityTypeName: string };
    CustomActivity: { activity: AppActivity };
    ActivityCountdown: { activityTypeName: string; trainingVideo?: WorkoutVideo };
    ActivityStartOnWatch: { activityTypeName: string };
    ActivitySummary: { activity: AppActivity; fromActivityAction?: boolean };
    Training: StartFailure | undefined;
    SportsPlan: { serviceAndWatchData: SportPlanRequest };
    WorkoutOverview: { video: WorkoutVideo } & StartFailure;
    ActivityActionVideo: { video: WorkoutVideo };
    SyncronizingTraining: {
      /** A plan to create and send to the watch. */
      serviceAndWatchData?: SportPlanRequest;
      /** The user's plan, to be sent again. */
      onlyWatchData?: RunningSportPlan & { exerciseType: number };
    };
    RunningSportActivity: { activityTitle: string; estimatedDistance: number; timeTotalSeconds: number };
    RunningSportCountdown: { dayPlanContent: DayPlan; planType: PlanType; plannedStartDate: string };
  }
>;

export type HistoryChartsStackParams = AndNothing<'HistoryChartsStack', object>;
export type MainTabParams = AndNothing<'MainTab', object>;

export type PostAuthRoutesParams = AndNothing<
  'PostAuthRoutes',
  {
    MainTab: NavigatorScreenParams<MainTabParams> | undefined;
    Strava: LinkQuery<'error' | 'access_token' | 'refresh_token' | 'expires_at'> | undefined;
    HomeStack: NavigatorScreenParams<HomeStackParams>;
    DeviceStack: NavigatorScreenParams<DeviceStackParams>;
    ProfileStack: NavigatorScreenParams<ProfileStackParams>;
    WebView: { uri: string };
    ExerciseStack: NavigatorScreenParams<ExerciseStackParams>;
    HelpStack: NavigatorScreenParams<HelpStackParams>;
    PairingStack: NavigatorScreenParams<PairingStackParams> | undefined;
    FirstPermissionsStack: NavigatorScreenParams<FirstPermissionsStackParams> | undefined;
    FirstPairingSettings: NavigatorScreenParams<FirstPairingSettingsParams> | undefined;
    HistoryChartsStack: NavigatorScreenParams<HistoryChartsStackParams>;
  }
>;

/** A screen may name any route: its own neighbours, and those of the navigators around it. */
type EveryRoute = PreAuthRoutesParams &
  TermsStackParams &
  HelpStackParams &
  PostAuthRoutesParams &
  MainTabParams &
  FirstPermissionsStackParams &
  PairingStackParams &
  FirstPairingSettingsParams &
  HomeStackParams &
  DeviceStackParams &
  ProfileStackParams &
  ExerciseStackParams &
  HistoryChartsStackParams;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends EveryRoute {}
  }
}
