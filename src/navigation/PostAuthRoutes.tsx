import { useState } from 'react';
import { CameraControlModal } from '@/components/dialogs/CameraControlModal';
import { OnceSeen } from '@/components/screen/OnceSeen';
import { usePermissionContext } from '@/container';
import type { RouteOf } from '@/core/routes';
import { Strava } from '@/screens/device/Strava/Strava';
import { WebView } from '@/screens/help/WebView/WebView';
import { MainTab } from './MainTab';
import { type ScreenListeners, stackOf } from './stackOf';
import {
  DeviceStack,
  ExerciseStack,
  FirstPairingSettings,
  FirstPermissionsStack,
  HelpStack,
  HistoryChartsStack,
  HomeStack,
  PairingStack,
  ProfileStack,
} from './stacks';

const SignedInStack = stackOf('PostAuthRoutes', {
  MainTab: () => MainTab,
  Strava: () => Strava,
  HomeStack: () => HomeStack,
  DeviceStack: () => DeviceStack,
  ProfileStack: () => ProfileStack,
  WebView: () => WebView,
  ExerciseStack: () => ExerciseStack,
  HelpStack: () => HelpStack,
  PairingStack: () => PairingStack,
  FirstPermissionsStack: () => FirstPermissionsStack,
  FirstPairingSettings: () => FirstPairingSettings,
  HistoryChartsStack: () => HistoryChartsStack,
});

/**
 * The lowest route gives way when a flow begins or is over. A browser still remembers the screens from before, and its
 * buttons would bring them back: the choice of a model, with a watch paired.
 */
const keepLowestRoute: ScreenListeners = ({ route, navigation }) => ({
  beforeRemove(event) {
    const isLowest = navigation.getState().routes[0]?.key === route.key;
    if (isLowest && event.data.action.type === 'RESET') event.preventDefault();
  },
});

/** While a user is signed in whose accepted terms are the newest. */
export function PostAuthRoutes() {
  const { hasBeenThroughFirstPermissionsOnce } = usePermissionContext().data;
  // Only the first route: later the permission screens lead on by themselves.
  const [initialRoute] = useState<RouteOf<'PostAuthRoutes'>>(
    hasBeenThroughFirstPermissionsOnce ? 'MainTab' : 'FirstPermissionsStack',
  );
  return (
    <>
      <SignedInStack initialRouteName={initialRoute} screenListeners={keepLowestRoute} />
      <OnceSeen>
        <CameraControlModal />
      </OnceSeen>
    </>
  );
}
