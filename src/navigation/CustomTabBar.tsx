import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { BrevanoTabBar } from 'ui-kit';
import { useExerciseStart } from '@/components/exercise/useExerciseStart';
import { askToWaitForSync } from '@/components/leaving/useUnlessSyncing';
import { WatchDisconnectedModal } from '@/components/pairing/WatchDisconnectedModal';
import { useExerciseContext, usePairingContext, useWatchInfoContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { actionsOf } from '@/core/store';
import { useAppExerciseList } from '@/exercise/useAppExerciseList';
import { openAppSettings } from '@/platform/permissions/openAppSettings';
import { phone } from '@/platform/phone';
import { useAppStateVisible } from '@/platform/window/useAppStateVisible';

/** The bar below the main tabs, which also starts the user's quick activity. */
export function CustomTabBar(bottomTabBarProps: BottomTabBarProps) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { appStateVisible } = useAppStateVisible();
  const hasNoWatch = usePairingContext(({ data }) => data.lastPairedDeviceModel === DEVICE_MODEL.NONE);
  const isSyncOngoingRef = useWatchInfoContext(({ data }) => data.isSyncOngoingRef);
  const quickActivity = useExerciseContext(({ data }) => data.quickActivity);
  const { setQuickActivity } = useExerciseContext(actionsOf);
  const exercisesList = useAppExerciseList();
  const quickEntry = exercisesList.find(({ NAME }) => NAME === quickActivity);
  const { request, start, isGpsErrorVisible, setIsGpsErrorVisible, disconnectedModal } = useExerciseStart(
    (screen, params) => navigation.navigate('ExerciseStack', { screen, params }),
  );

  function checkSyncIsOngoing() {
    if (isSyncOngoingRef.current) askToWaitForSync();
    return isSyncOngoingRef.current;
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
        isMinimalMenuMode={hasNoWatch}
        appStateVisible={appStateVisible}
        isFocused={isFocused}
        quickActivityIcon={quickEntry?.QUICK_ACTIVITY_ICON}
        currentQuickActivity={quickActivity}
        exercisesList={exercisesList}
        isGpsErrorVisible={isGpsErrorVisible}
        setIsGpsErrorVisible={setIsGpsErrorVisible}
        openPermissionsSettings={openAppSettings}
        requestStartActivity={() => request(quickActivity)}
        startActivity={() => start(quickActivity)}
        navigateToQuickActivityGoals={navigateToQuickActivityGoals}
        saveNewQuickActivity={setQuickActivity}
        checkSyncIsOngoing={checkSyncIsOngoing}
      />
      <WatchDisconnectedModal {...disconnectedModal} />
    </>
  );
}
