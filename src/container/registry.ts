import type { StoreProvider } from '@/core/store';
import { ExerciseStoreProvider } from '@/exercise/exercise';
import { RunningSportsPlanStoreProvider } from '@/exercise/runningSportsPlan';
import { AppInfoStoreProvider } from '@/stores/appInfo';
import { AuthStoreProvider } from '@/stores/auth';
import { AutomaticBrightnessStoreProvider } from '@/stores/automaticBrightness';
import { AutomaticNotDisturbStoreProvider } from '@/stores/automaticNotDisturb';
import { AutomaticSpo2MonitoringStoreProvider } from '@/stores/automaticSpo2Monitoring';
import { AutomaticStressMonitoringStoreProvider } from '@/stores/automaticStressMonitoring';
import { BetaTesterStoreProvider } from '@/stores/betaTester';
import { CameraStoreProvider } from '@/stores/camera';
import { ContactsStoreProvider } from '@/stores/contacts';
import { DeviceHighlightsStoreProvider } from '@/stores/deviceHighlights';
import { DisplayGalleryStoreProvider } from '@/stores/displayGallery';
import { DistanceUnitStoreProvider } from '@/stores/distanceUnit';
import { EvaluationStoreProvider } from '@/stores/evaluation';
import { FaqFeedbackStoreProvider } from '@/stores/faqFeedback';
import { FindTelephoneStoreProvider } from '@/stores/findTelephone';
import { FirstTimeSettingsStoreProvider } from '@/stores/firstTimeSettings';
import { GestureStoreProvider } from '@/stores/gesture';
import { GpsUpdateStoreProvider } from '@/stores/gpsUpdate';
import { HandWashingReminderStoreProvider } from '@/stores/handWashingReminder';
import { HeartRateMonitoringStoreProvider } from '@/stores/heartRateMonitoring';
import { HomeStoreProvider } from '@/stores/home';
import { MenstrualCycleStoreProvider } from '@/stores/menstrualCycle';
import { MovementReminderStoreProvider } from '@/stores/movementReminder';
import { MusicStoreProvider } from '@/stores/music';
import { NotDisturbStoreProvider } from '@/stores/notDisturb';
import { NotificationStoreProvider } from '@/stores/notification';
import { NotificationCenterStoreProvider } from '@/stores/notificationCenter';
import { ProfileStoreProvider } from '@/stores/profile';
import { ReminderStoreProvider } from '@/stores/reminder';
import { ScreenTimeStoreProvider } from '@/stores/screenTime';
import { SedentarismStoreProvider } from '@/stores/sedentarism';
import { SleepRespiratoryRateStoreProvider } from '@/stores/sleepRespiratoryRate';
import { SmartWorkoutStoreProvider } from '@/stores/smartWorkout';
import { SplashStoreProvider } from '@/stores/splash';
import { TimeFormatStoreProvider } from '@/stores/timeFormat';
import { WatchDisplayStoreProvider } from '@/stores/watchDisplay';
import { WaterReminderStoreProvider } from '@/stores/waterReminder';
import { WeatherStoreProvider } from '@/stores/weather';
import { CalorieHistoryStoreProvider } from '@/sync/calorieHistory';
import { HeartRateHistoryStoreProvider } from '@/sync/heartRateHistory';
import { PedometerHistoryStoreProvider } from '@/sync/pedometerHistory';
import { SleepHistoryStoreProvider } from '@/sync/sleepHistory';
import { Spo2HistoryStoreProvider } from '@/sync/spo2History';
import { StressHistoryStoreProvider } from '@/sync/stressHistory';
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
