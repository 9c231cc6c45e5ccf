import type { StoreProvider } from '@/core/store';
import { ExerciseStoreProvider } from '@/exercise/exercise';
import { RunningSportsPlanStoreProvider } from '@/exercise/runningSportsPlan';
import { AppInfoStoreProvider } from '@/stores/appInfo';
import { AuthStoreProvider } from '@/stores/auth';
import { BetaTesterStoreProvider } from '@/stores/betaTester';
import { DisplayGalleryStoreProvider } from '@/stores/displayGallery';
import { EvaluationStoreProvider } from '@/stores/evaluation';
import { FaqFeedbackStoreProvider } from '@/stores/faqFeedback';
import { FirstTimeSettingsStoreProvider } from '@/stores/firstTimeSettings';
import { HomeStoreProvider } from '@/stores/home';
import { NotificationCenterStoreProvider } from '@/stores/notificationCenter';
import { CameraStoreProvider } from '@/stores/phoneServices/camera';
import { ContactsStoreProvider } from '@/stores/phoneServices/contacts';
import { GpsUpdateStoreProvider } from '@/stores/phoneServices/gpsUpdate';
import { WeatherStoreProvider } from '@/stores/phoneServices/weather';
import { ProfileStoreProvider } from '@/stores/profile';
import { SplashStoreProvider } from '@/stores/splash';
import { AutomaticBrightnessStoreProvider } from '@/stores/watchSettings/automaticBrightness';
import { AutomaticNotDisturbStoreProvider } from '@/stores/watchSettings/automaticNotDisturb';
import { AutomaticSpo2MonitoringStoreProvider } from '@/stores/watchSettings/automaticSpo2Monitoring';
import { AutomaticStressMonitoringStoreProvider } from '@/stores/watchSettings/automaticStressMonitoring';
import { DeviceHighlightsStoreProvider } from '@/stores/watchSettings/deviceHighlights';
import { DistanceUnitStoreProvider } from '@/stores/watchSettings/distanceUnit';
import { FindTelephoneStoreProvider } from '@/stores/watchSettings/findTelephone';
import { GestureStoreProvider } from '@/stores/watchSettings/gesture';
import { HandWashingReminderStoreProvider } from '@/stores/watchSettings/handWashingReminder';
import { HeartRateMonitoringStoreProvider } from '@/stores/watchSettings/heartRateMonitoring';
import { MenstrualCycleStoreProvider } from '@/stores/watchSettings/menstrualCycle';
import { MovementReminderStoreProvider } from '@/stores/watchSettings/movementReminder';
import { MusicStoreProvider } from '@/stores/watchSettings/music';
import { NotDisturbStoreProvider } from '@/stores/watchSettings/notDisturb';
import { NotificationStoreProvider } from '@/stores/watchSettings/notification';
import { ReminderStoreProvider } from '@/stores/watchSettings/reminder';
import { ScreenTimeStoreProvider } from '@/stores/watchSettings/screenTime';
import { SedentarismStoreProvider } from '@/stores/watchSettings/sedentarism';
import { SleepRespiratoryRateStoreProvider } from '@/stores/watchSettings/sleepRespiratoryRate';
import { SmartWorkoutStoreProvider } from '@/stores/watchSettings/smartWorkout';
import { TimeFormatStoreProvider } from '@/stores/watchSettings/timeFormat';
import { WatchDisplayStoreProvider } from '@/stores/watchSettings/watchDisplay';
import { WaterReminderStoreProvider } from '@/stores/watchSettings/waterReminder';
import { CalorieHistoryStoreProvider } from '@/sync/histories/calorieHistory';
import { HeartRateHistoryStoreProvider } from '@/sync/histories/heartRateHistory';
import { PedometerHistoryStoreProvider } from '@/sync/histories/pedometerHistory';
import { SleepHistoryStoreProvider } from '@/sync/histories/sleepHistory';
import { Spo2HistoryStoreProvider } from '@/sync/histories/spo2History';
import { StressHistoryStoreProvider } from '@/sync/histories/stressHistory';
import { PermissionStoreProvider } from '@/watch/permission';
import { WatchInfoStoreProvider } from '@/watch/watchInfo';

/** Every store of the container under its key, outermost first. */
export const registry: Record<string, StoreProvider> = {
  auth: AuthStoreProvider,
  notification: NotificationStoreProvider,
  reminder: ReminderStoreProvider,
  profile: ProfileStoreProvider,
  camera: CameraStoreProvider,
  gesture: GestureStoreProvider,
  sedentarism: SedentarismStoreProvider,
  appinfo: AppInfoStoreProvider,
  watchinfo: WatchInfoStoreProvider,
  timeformat: TimeFormatStoreProvider,
  exercise: ExerciseStoreProvider,
  heartRateMonitoring: HeartRateMonitoringStoreProvider,
  weather: WeatherStoreProvider,
  watchDisplay: WatchDisplayStoreProvider,
  findTelephone: FindTelephoneStoreProvider,
  music: MusicStoreProvider,
  notDisturb: NotDisturbStoreProvider,
  automaticStressMonitoring: AutomaticStressMonitoringStoreProvider,
  automaticSpo2Monitoring: AutomaticSpo2MonitoringStoreProvider,
  smartWorkout: SmartWorkoutStoreProvider,
  menstrualCycle: MenstrualCycleStoreProvider,
  deviceHighlights: DeviceHighlightsStoreProvider,
  contacts: ContactsStoreProvider,
  heartRateHistory: HeartRateHistoryStoreProvider,
  pedometerHistory: PedometerHistoryStoreProvider,
  sleepHistory: SleepHistoryStoreProvider,
  stressHistory: StressHistoryStoreProvider,
  calorieHistory: CalorieHistoryStoreProvider,
  distanceUnit: DistanceUnitStoreProvider,
  permission: PermissionStoreProvider,
  notificationCenter: NotificationCenterStoreProvider,
  display: DisplayGalleryStoreProvider,
  gpsUpdate: GpsUpdateStoreProvider,
  betaTester: BetaTesterStoreProvider,
  movementReminder: MovementReminderStoreProvider,
  spo2History: Spo2HistoryStoreProvider,
  home: HomeStoreProvider,
  firstTimeSettingsStore: FirstTimeSettingsStoreProvider,
  screenTime: ScreenTimeStoreProvider,
  automaticNotDisturb: AutomaticNotDisturbStoreProvider,
  waterReminder: WaterReminderStoreProvider,
  handWashingReminder: HandWashingReminderStoreProvider,
  screenBrightness: AutomaticBrightnessStoreProvider,
  splash: SplashStoreProvider,
  evaluation: EvaluationStoreProvider,
  sleepRespiratoryRate: SleepRespiratoryRateStoreProvider,
  runningSportsPlan: RunningSportsPlanStoreProvider,
  faqFeedback: FaqFeedbackStoreProvider,
};
