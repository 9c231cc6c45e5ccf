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
import { settingProviders } from '@/stores/watchSettings/settingStores';
import { recordProviders } from '@/sync/recordStores';
import { PermissionStoreProvider } from '@/watch/permission';
import { WatchInfoStoreProvider } from '@/watch/watchInfo';

/** Every store of the container under its key, outermost first. */
export const registry: Record<string, StoreProvider> = {
  auth: AuthStoreProvider,
  profile: ProfileStoreProvider,
  camera: CameraStoreProvider,
  appinfo: AppInfoStoreProvider,
  watchinfo: WatchInfoStoreProvider,
  exercise: ExerciseStoreProvider,
  weather: WeatherStoreProvider,
  contacts: ContactsStoreProvider,
  permission: PermissionStoreProvider,
  notificationCenter: NotificationCenterStoreProvider,
  display: DisplayGalleryStoreProvider,
  gpsUpdate: GpsUpdateStoreProvider,
  betaTester: BetaTesterStoreProvider,
  home: HomeStoreProvider,
  firstTimeSettingsStore: FirstTimeSettingsStoreProvider,
  splash: SplashStoreProvider,
  evaluation: EvaluationStoreProvider,
  runningSportsPlan: RunningSportsPlanStoreProvider,
  faqFeedback: FaqFeedbackStoreProvider,
  ...recordProviders,
  ...settingProviders,
};
