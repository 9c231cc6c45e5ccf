import { ChangeEmail } from '@/screens/account/ChangeEmail/ChangeEmail';
import { ChangeEmailCodeConfirmation } from '@/screens/account/ChangeEmailCodeConfirmation/ChangeEmailCodeConfirmation';
import { ChangeEmailPasswordCheck } from '@/screens/account/ChangeEmailPasswordCheck/ChangeEmailPasswordCheck';
import { ChangePassword } from '@/screens/account/ChangePassword/ChangePassword';
import { ChangePasswordCodeConfirmation } from '@/screens/account/ChangePasswordCodeConfirmation/ChangePasswordCodeConfirmation';
import { DeleteAccount } from '@/screens/account/DeleteAccount/DeleteAccount';
import { EditProfile } from '@/screens/account/EditProfile/EditProfile';
import { LegalText } from '@/screens/account/LegalText/LegalText';
import { TermsUpdate } from '@/screens/account/TermsUpdate/TermsUpdate';
import { ActivitiesOnTheWatch } from '@/screens/device/ActivitiesOnTheWatch/ActivitiesOnTheWatch';
import { ActivitiesPropertiesOnTheWatch } from '@/screens/device/ActivitiesPropertiesOnTheWatch/ActivitiesPropertiesOnTheWatch';
import { ActivitiesPropertiesSorter } from '@/screens/device/ActivitiesPropertiesSorter/ActivitiesPropertiesSorter';
import { AppleHealth } from '@/screens/device/AppleHealth/AppleHealth';
import { AutomaticBrightness } from '@/screens/device/AutomaticBrightness/AutomaticBrightness';
import { AutomaticNotDisturb } from '@/screens/device/AutomaticNotDisturb/AutomaticNotDisturb';
import { AutomaticPauseAndEndActivity } from '@/screens/device/AutomaticPauseAndEndActivity/AutomaticPauseAndEndActivity';
import { AutomaticSpo2 } from '@/screens/device/AutomaticSpo2/AutomaticSpo2';
import { Camera } from '@/screens/device/Camera/Camera';
import { DeviceHighlights } from '@/screens/device/DeviceHighlights/DeviceHighlights';
import { DisplayImage } from '@/screens/device/DisplayImage/DisplayImage';
import { FindPhoneOverlayPermission } from '@/screens/device/FindPhoneOverlayPermission/FindPhoneOverlayPermission';
import { GoogleHealth } from '@/screens/device/GoogleHealth/GoogleHealth';
import { HandWashingReminder } from '@/screens/device/HandWashingReminder/HandWashingReminder';
import { HeartRateSettings } from '@/screens/device/HeartRateSettings/HeartRateSettings';
import { Integrations } from '@/screens/device/Integrations/Integrations';
import { MaxActivityHeartRate } from '@/screens/device/MaxActivityHeartRate/MaxActivityHeartRate';
import { MenstrualCycle } from '@/screens/device/MenstrualCycle/MenstrualCycle';
import { MovementReminder } from '@/screens/device/MovementReminder/MovementReminder';
import { NotificationHelp } from '@/screens/device/NotificationHelp/NotificationHelp';
import { Notifications } from '@/screens/device/Notifications/Notifications';
import { Reminder } from '@/screens/device/Reminder/Reminder';
import { Sedentarism } from '@/screens/device/Sedentarism/Sedentarism';
import { SleepRespirationRateSettings } from '@/screens/device/SleepRespirationRateSettings/SleepRespirationRateSettings';
import { SmartWorkout } from '@/screens/device/SmartWorkout/SmartWorkout';
import { StressSettings } from '@/screens/device/StressSettings/StressSettings';
import { SwitchWatchDisplay } from '@/screens/device/SwitchWatchDisplay/SwitchWatchDisplay';
import { SyncSettings } from '@/screens/device/SyncSettings/SyncSettings';
import { WaterReminder } from '@/screens/device/WaterReminder/WaterReminder';
import { ActivityAction } from '@/screens/exercise/ActivityAction/ActivityAction';
import { ActivityActionVideo } from '@/screens/exercise/ActivityActionVideo/ActivityActionVideo';
import { ActivityCountdown } from '@/screens/exercise/ActivityCountdown/ActivityCountdown';
import { ActivityShare } from '@/screens/exercise/ActivityShare/ActivityShare';
import { ActivityStartOnWatch } from '@/screens/exercise/ActivityStartOnWatch/ActivityStartOnWatch';
import { ActivitySummary } from '@/screens/exercise/ActivitySummary/ActivitySummary';
import { CustomActivity } from '@/screens/exercise/CustomActivity/CustomActivity';
import { Goals } from '@/screens/exercise/Goals/Goals';
import { BluetoothEnable } from '@/screens/firstRun/BluetoothEnable/BluetoothEnable';
import { BluetoothPermissions } from '@/screens/firstRun/BluetoothPermissions/BluetoothPermissions';
import { CameraPermission } from '@/screens/firstRun/CameraPermission/CameraPermission';
import { DisableBatteryOptimizationPermission } from '@/screens/firstRun/DisableBatteryOptimizationPermission/DisableBatteryOptimizationPermission';
import { FirstPairingContactsAndCallsPermission } from '@/screens/firstRun/FirstPairingContactsAndCallsPermission/FirstPairingContactsAndCallsPermission';
import { FirstPairingExerciseSettings } from '@/screens/firstRun/FirstPairingExerciseSettings/FirstPairingExerciseSettings';
import { FirstPairingGoals } from '@/screens/firstRun/FirstPairingGoals/FirstPairingGoals';
import { FirstPairingNotificationAccessSettings } from '@/screens/firstRun/FirstPairingNotificationAccessSettings/FirstPairingNotificationAccessSettings';
import { FirstPairingNotificationSettings } from '@/screens/firstRun/FirstPairingNotificationSettings/FirstPairingNotificationSettings';
import { FirstPairingPersonalInfo } from '@/screens/firstRun/FirstPairingPersonalInfo/FirstPairingPersonalInfo';
import { FirstPairingSyncingData } from '@/screens/firstRun/FirstPairingSyncingData/FirstPairingSyncingData';
import { LocationEnable } from '@/screens/firstRun/LocationEnable/LocationEnable';
import { LocationPermissions } from '@/screens/firstRun/LocationPermissions/LocationPermissions';
import { NotificationPermissions } from '@/screens/firstRun/NotificationPermissions/NotificationPermissions';
import { Onboarding } from '@/screens/firstRun/Onboarding/Onboarding';
import { PermissionsIntro } from '@/screens/firstRun/PermissionsIntro/PermissionsIntro';
import { BetaTester } from '@/screens/help/BetaTester/BetaTester';
import { ContactUsEmail } from '@/screens/help/ContactUsEmail/ContactUsEmail';
import { Faq } from '@/screens/help/Faq/Faq';
import { FaqListDetail } from '@/screens/help/FaqListDetail/FaqListDetail';
import { FaqListDetailShow } from '@/screens/help/FaqListDetailShow/FaqListDetailShow';
import { Help } from '@/screens/help/Help/Help';
import { Tutorials } from '@/screens/help/Tutorials/Tutorials';
import { UserManual } from '@/screens/help/UserManual/UserManual';
import { ActivityMonitorHistory } from '@/screens/history/ActivityMonitorHistory/ActivityMonitorHistory';
import { CaloriesHistory } from '@/screens/history/CaloriesHistory/CaloriesHistory';
import { HeartRateHistory } from '@/screens/history/HeartRateHistory/HeartRateHistory';
import { PedometerHistory } from '@/screens/history/PedometerHistory/PedometerHistory';
import { SleepHistory } from '@/screens/history/SleepHistory/SleepHistory';
import { SleepRespiratoryRateHistory } from '@/screens/history/SleepRespiratoryRateHistory/SleepRespiratoryRateHistory';
import { Spo2History } from '@/screens/history/Spo2History/Spo2History';
import { StressHistory } from '@/screens/history/StressHistory/StressHistory';
import { ConfigurationsSorter } from '@/screens/home/ConfigurationsSorter/ConfigurationsSorter';
import { DeviceLocation } from '@/screens/home/DeviceLocation/DeviceLocation';
import { HighlightsSorter } from '@/screens/home/HighlightsSorter/HighlightsSorter';
import { SeeAllHighlights } from '@/screens/home/SeeAllHighlights/SeeAllHighlights';
import { ConnectingDevice } from '@/screens/pairing/ConnectingDevice/ConnectingDevice';
import { ConnectingDeviceManuallyFromWatch } from '@/screens/pairing/ConnectingDeviceManuallyFromWatch/ConnectingDeviceManuallyFromWatch';
import { DeviceConnectedSuccessfully } from '@/screens/pairing/DeviceConnectedSuccessfully/DeviceConnectedSuccessfully';
import { DeviceFound } from '@/screens/pairing/DeviceFound/DeviceFound';
import { DeviceNotFound } from '@/screens/pairing/DeviceNotFound/DeviceNotFound';
import { FailedConnectDevice } from '@/screens/pairing/FailedConnectDevice/FailedConnectDevice';
import { QrCodePairing } from '@/screens/pairing/QrCodePairing/QrCodePairing';
import { SearchingDevices } from '@/screens/pairing/SearchingDevices/SearchingDevices';
import { SelectDevice } from '@/screens/pairing/SelectDevice/SelectDevice';
import { NotificationCenter } from '@/screens/profile/NotificationCenter/NotificationCenter';
import { Profile } from '@/screens/profile/Profile/Profile';
import { QaUtils } from '@/screens/profile/QaUtils/QaUtils';
import { SetGoals } from '@/screens/profile/SetGoals/SetGoals';
import { RunningSportActivity } from '@/screens/training/RunningSportActivity/RunningSportActivity';
import { RunningSportCountdown } from '@/screens/training/RunningSportCountdown/RunningSportCountdown';
import { SettingSpeedometer } from '@/screens/training/SettingSpeedometer/SettingSpeedometer';
import { SportsPlan } from '@/screens/training/SportsPlan/SportsPlan';
import { Synchronizing } from '@/screens/training/Synchronizing/Synchronizing';
import { Training } from '@/screens/training/Training/Training';
import { WorkoutOverview } from '@/screens/training/WorkoutOverview/WorkoutOverview';
import { AgpsHelp } from '@/screens/updates/AgpsHelp/AgpsHelp';
import { AgpsUpdate } from '@/screens/updates/AgpsUpdate/AgpsUpdate';
import { DisplayGallery } from '@/screens/updates/DisplayGallery/DisplayGallery';
import { FirmwareUpdate } from '@/screens/updates/FirmwareUpdate/FirmwareUpdate';
import { stackOf } from './stackOf';

export const HelpStack = stackOf('HelpStack', {
  Help: () => Help,
  FaqThemes: () => Faq,
  FaqListDetail: () => FaqListDetail,
  FaqListDetailShow: () => FaqListDetailShow,
  UserManual: () => UserManual,
  LegalText: () => LegalText,
  Tutorials: () => Tutorials,
  ContactUsEmail: () => ContactUsEmail,
  BetaTester: () => BetaTester,
});

export const TermsStack = stackOf('TermsStack', {
  TermsUpdate: () => TermsUpdate,
  LegalText: () => LegalText,
});

export const FirstPermissionsStack = stackOf('FirstPermissionsStack', {
  PermissionsIntro: () => PermissionsIntro,
  BluetoothPermissions: () => BluetoothPermissions,
  BluetoothEnable: () => BluetoothEnable,
  LocationPermissions: () => LocationPermissions,
  NotificationPermissions: () => NotificationPermissions,
  LocationEnable: () => LocationEnable,
  DisableBatteryOptimizationPermission: () => DisableBatteryOptimizationPermission,
  CameraPermission: () => CameraPermission,
});

export const PairingStack = stackOf('PairingStack', {
  SelectDevice: () => SelectDevice,
  QrCodePairing: () => QrCodePairing,
  SearchingDevices: () => SearchingDevices,
  DeviceNotFound: () => DeviceNotFound,
  DeviceFound: () => DeviceFound,
  ConnectingDevice: () => ConnectingDevice,
  ConnectingDeviceManuallyFromWatch: () => ConnectingDeviceManuallyFromWatch,
  FailedConnectDevice: () => FailedConnectDevice,
  DeviceConnectedSuccessfully: () => DeviceConnectedSuccessfully,
});

export const FirstPairingSettings = stackOf('FirstPairingSettings', {
  FirstPairingGoals: () => FirstPairingGoals,
  FirstPairingPersonalInfo: () => FirstPairingPersonalInfo,
  FirstPairingExerciseSettings: () => FirstPairingExerciseSettings,
  FirstPairingNotificationSettings: () => FirstPairingNotificationSettings,
  FirstPairingContactsAndCallsPermission: () => FirstPairingContactsAndCallsPermission,
  FirstPairingSyncingData: () => FirstPairingSyncingData,
  FirstPairingNotificationAccessSettings: () => FirstPairingNotificationAccessSettings,
  Onboarding: () => Onboarding,
});

export const HomeStack = stackOf('HomeStack', {
  HighlightsSorter: () => HighlightsSorter,
  ConfigurationsSorter: () => ConfigurationsSorter,
  SeeAllHighlights: () => SeeAllHighlights,
  Profile: () => Profile,
  DeviceLocation: () => DeviceLocation,
});

export const DeviceStack = stackOf('DeviceStack', {
  Notifications: () => Notifications,
  NotificationHelp: () => NotificationHelp,
  Sedentarism: () => Sedentarism,
  MovementReminder: () => MovementReminder,
  Reminder: () => Reminder,
  Camera: () => Camera,
  FirmwareUpdate: () => FirmwareUpdate,
  DisplayImage: () => DisplayImage,
  SwitchWatchDisplay: () => SwitchWatchDisplay,
  ActivitiesOnTheWatch: () => ActivitiesOnTheWatch,
  SmartWorkout: () => SmartWorkout,
  AutomaticPauseAndEndActivity: () => AutomaticPauseAndEndActivity,
  DisplayGallery: () => DisplayGallery,
  AgpsHelp: () => AgpsHelp,
  AgpsUpdate: () => AgpsUpdate,
  MenstrualCycle: () => MenstrualCycle,
  AutomaticNotDisturb: () => AutomaticNotDisturb,
  WaterReminder: () => WaterReminder,
  AutomaticBrightness: () => AutomaticBrightness,
  AutomaticSpo2: () => AutomaticSpo2,
  HandWashingReminder: () => HandWashingReminder,
  DeviceHighlights: () => DeviceHighlights,
  ActivitiesPropertiesOnTheWatch: () => ActivitiesPropertiesOnTheWatch,
  ActivitiesPropertiesSorter: () => ActivitiesPropertiesSorter,
  MaxActivityHeartRate: () => MaxActivityHeartRate,
  FindPhoneOverlayPermission: () => FindPhoneOverlayPermission,
  SyncSettings: () => SyncSettings,
  Integrations: () => Integrations,
  AppleHealth: () => AppleHealth,
  GoogleHealth: () => GoogleHealth,
});

export const ProfileStack = stackOf('ProfileStack', {
  EditProfile: () => EditProfile,
  ChangePassword: () => ChangePassword,
  ChangePasswordCodeConfirmation: () => ChangePasswordCodeConfirmation,
  ChangeEmail: () => ChangeEmail,
  ChangeEmailPasswordCheck: () => ChangeEmailPasswordCheck,
  ChangeEmailCodeConfirmation: () => ChangeEmailCodeConfirmation,
  SetGoals: () => SetGoals,
  NotificationCenter: () => NotificationCenter,
  DeleteAccount: () => DeleteAccount,
  QaUtils: () => QaUtils,
});

export const ExerciseStack = stackOf('ExerciseStack', {
  Goals: () => Goals,
  ActivityShare: () => ActivityShare,
  ActivityAction: () => ActivityAction,
  CustomActivity: () => CustomActivity,
  ActivityCountdown: () => ActivityCountdown,
  ActivityStartOnWatch: () => ActivityStartOnWatch,
  ActivitySummary: () => ActivitySummary,
  Training: () => Training,
  SportsPlan: () => SportsPlan,
  WorkoutOverview: () => WorkoutOverview,
  ActivityActionVideo: () => ActivityActionVideo,
  SyncronizingTraining: () => Synchronizing,
  RunningSportActivity: () => RunningSportActivity,
  RunningSportCountdown: () => RunningSportCountdown,
  SettingSpeedometer: () => SettingSpeedometer,
});

export const HistoryChartsStack = stackOf('HistoryChartsStack', {
  Spo2History: () => Spo2History,
  SleepHistory: () => SleepHistory,
  HeartRateHistory: () => HeartRateHistory,
  HeartRateSettings: () => HeartRateSettings,
  PedometerHistory: () => PedometerHistory,
  StressSettings: () => StressSettings,
  StressHistory: () => StressHistory,
  ActivityMonitorHistory: () => ActivityMonitorHistory,
  CaloriesHistory: () => CaloriesHistory,
  SleepRespiratoryRateHistory: () => SleepRespiratoryRateHistory,
  SleepRespirationRateSettings: () => SleepRespirationRateSettings,
});
