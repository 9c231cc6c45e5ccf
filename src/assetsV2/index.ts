import { auth } from './auth';
import { control } from './control';
import { exercise } from './exercise';
import { general } from './general';
import { help } from './help';
import { integrations } from './integrations';
import { navigation } from './navigation';
import { notifications } from './notifications';
import { notificationsHelp } from './notifications/help';
import { onboarding } from './onboarding';
import { permissions } from './permissions';
import { quickExercise } from './quickExercise';
import { share } from './share';
import { sportPlan } from './sportsPlan';
import { watches } from './watches';
import { watchFaces } from './watchFaces';

/** Every picture of the app, by group and name. */
export const assets = {
  general,
  exercise,
  navigation,
  control,
  share,
  watches,
  watchFaces,
  permissions,
  quickExercise,
  notifications,
  notificationsHelp,
  help,
  onboarding,
  auth,
  integrations,
  sportPlan,
};
