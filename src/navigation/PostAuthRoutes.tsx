import { useState } from 'react';
import { CameraControlModal } from '@/components/dialogs/CameraControlModal';
import { OnceSeen } from '@/components/screen/OnceSeen';
import { usePermissionContext } from '@/container';
import type { RouteOf } from '@/core/routes';
import { Strava } from '@/screens/device/Strava/Strava';
import { WebView } from '@/screens/help/WebView/WebView';
import { MainTab } from './MainTab';
import { stackOf } from './stackOf';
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

/** While a user is signed in whose accepted terms are the newest. */
export function PostAuthRoutes() {
  const { hasBeenThroughFirstPermissionsOnce } = usePermissionContext().data;
  // Later the permission screens lead on by themselves.
  const [initialRoute] = useState<RouteOf<'PostAuthRoutes'>>(
    hasBeenThroughFirstPermissionsOnce ? 'MainTab' : 'FirstPermissionsStack',
  );
  return (
    <>
      <SignedInStack initialRouteName={initialRoute} />
      <OnceSeen>
        <CameraControlModal />
      </OnceSeen>
    </>
  );
}
