import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { BrevanoTabBar } from 'ui-kit';
import { askToWaitForSync } from '@/components/leaving/useUnlessSyncing';
import { WatchDisconnectedModal } from '@/components/pairing/WatchDisconnectedModal';
import { useExerciseContext, usePairingContext, useWatchInfoContext } from '@/container';
import { Analytics } from '@/core/Analytics';
import { SELA_GPS_ACTIVITY_TYPE } from '@/core/constants/activities';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf } from '@/core/store';
import { getActivitiesWithMap } from '@/exercise/getActivitiesWithMap';
import { useAppExerciseList } from '@/exercise/useAppExerciseList';
import { openAppSettings } from '@/platform/openAppSettings';
import { PermissionResult } from '@/platform/permissionResult';
import { phone } from '@/platform/phone';
import { useAppStateVisible } from '@/platform/useAppStateVisible';
import { Permission } from '@/watch/PermissionChecks';

const { GRANTED, DENIED, UNAVAILABLE } = PermissionResult;

/** Whether the route is recorded also while the app is in the background. */
async function canFollowRoute() {
  const result = await Permission.checkBackgroundLocation().catch(() => DENIED);
  return result === GRANTED || result === UNAVAILABLE;
}

/** The bar below the main tabs, which also starts the user's quick activity. */
export function CustomTabBar(bottomTabBarProps: BottomTabBarProps) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { appStateVisible } = useAppStateVisible();
  const { lastPairedDeviceModel, pairState } = usePairingContext().data;
  const isSyncOngoingRef = useWatchInfoContext(({ data }) => data.isSyncOngoingRef);
  const quickActivity = useExerciseContext(({ data }) => data.quickActivity);
  const { resetExercise, startActivityByType, setQuickActivity } = useExerciseContext(actionsOf);
  const exercisesList = useAppExerciseList() ?? [];
  const quickEntry = exercisesList.find(({ NAME }) => NAME === quickActivity);
  const [isGpsErrorVisible, setIsGpsErrorVisible] = useState(false);
  const [isDisconnectedVisible, setIsDisconnectedVisible] = useState(false);

  function checkSyncIsOngoing() {
    if (isSyncOngoingRef.current) askToWaitForSync();
    return isSyncOngoingRef.current;
  }

  function startActivity() {
    if (pairState !== PAIRSTATE.CONNECTED) return setIsDisconnectedVisible(true);
    if (checkSyncIsOngoing()) return;
    resetExercise();
    const params = { activityTypeName: quickActivity };
    if (lastPairedDeviceModel === DEVICE_MODEL.SELA_GPS) {
      startActivityByType({ type: SELA_GPS_ACTIVITY_TYPE[quickActivity] });
      navigation.navigate('ExerciseStack', { screen: 'ActivityStartOnWatch', params });
    } else {
      navigation.navigate('ExerciseStack', { screen: 'ActivityCountdown', params });
    }
  }

  async function requestStartActivity() {
    Analytics.selectContent(`${quickActivity}_start`);
    const hasRoute = getActivitiesWithMap(lastPairedDeviceModel).includes(quickActivity);
    if (!hasRoute || (await canFollowRoute())) startActivity();
    else setIsGpsErrorVisible(true);
  }

  function navigateToQuickActivityGoals() {
    if (quickEntry)
      navigation.navigate('ExerciseStack', { screen: 'Goals', params: { activity: quickEntry.NAME } });
  }

  return (
    <>
      <BrevanoTabBar
        bottomTabBarProps={bottomTabBarProps}
        deviceInfoModel={phone.model}
        isMinimalMenuMode={lastPairedDeviceModel === DEVICE_MODEL.NONE}
        appStateVisible={appStateVisible}
        isFocused={isFocused}
        quickActivityIcon={quickEntry?.QUICK_ACTIVITY_ICON}
        currentQuickActivity={quickActivity}
        exercisesList={exercisesList}
        isGpsErrorVisible={isGpsErrorVisible}
        setIsGpsErrorVisible={setIsGpsErrorVisible}
        openPermissionsSettings={openAppSettings}
        requestStartActivity={requestStartActivity}
        startActivity={startActivity}
        navigateToQuickActivityGoals={navigateToQuickActivityGoals}
        saveNewQuickActivity={setQuickActivity}
        checkSyncIsOngoing={checkSyncIsOngoing}
      />
      <WatchDisconnectedModal
        isVisible={isDisconnectedVisible}
        closeCallback={() => setIsDisconnectedVisible(false)}
      />
    </>
  );
}
