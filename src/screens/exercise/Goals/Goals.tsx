/*
 * Lets the user pick one goal, or none, for the activity in the route's params and starts the
 * exercise. The choice is state of this screen, which GoalCards shows and changes. The main button
 * passes it to request and the GPS dialog leads to start, in both cases by way of goalOf. Gaining
 * focus resets the choice, and startsOnReturn carries a wish to start across the time the app is
 * out of sight.
 */
import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import {
  ActivityErrorModal,
  GpsErrorModal,
  MainBackgroundContainer,
  MainButton,
  MainHeader,
  StyledScrollView,
  useExerciseStart,
  useGiveWay,
  WatchDisconnectedModal,
} from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import { usePairingContext } from '@/container';
import { ACTIVITY_NAME } from '@/core/constants/activities';
import { getActivityInfoTypes } from '@/exercise/metrics/appMetrics';
import { ACTIVITY_INFO_TYPE } from '@/exercise/metrics/infoTypes';
import { GOAL_TYPES } from '@/exercise/vocabulary';
import type { ExerciseStackParams } from '@/navigation/params';
import { useAppStateVisible } from '@/platform/window/useAppStateVisible';
import { GoalCards } from './GoalCards';
import { type ChosenGoal, goalOf } from './goals';
import { SpeedometerPrompt } from './SpeedometerPrompt';

/** Where an exercise that is started from the phone begins, with a goal or without. */
export function Goals() {
  const { activity, errorCode } = useRoute<RouteProp<ExerciseStackParams, 'Goals'>>().params;
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // Depends on both the model paired last and the activity: without the distance metric the
  // distance card isn't offered.
  const hasDistance = usePairingContext(({ data }) =>
    getActivityInfoTypes(data.lastPairedDeviceModel, activity).includes(ACTIVITY_INFO_TYPE.DISTANCE),
  );
  const [goal, setGoal] = useState<ChosenGoal>();
  const [error, setError] = useState<typeof errorCode>();
  const isBike = activity === ACTIVITY_NAME.BIKE;

  // Reads the errorCode of the latest render without being a dependency, so the effect below runs
  // on a change of focus alone. A goal picked before a visit to another screen is gone on return.
  const begin = useEffectEvent(() => {
    setGoal(undefined);
    setError(errorCode);
  });
  useEffect(() => {
    if (isFocused) begin();
  }, [isFocused]);

  const { request, start, isGpsErrorVisible, setIsGpsErrorVisible, disconnectedModal } = useExerciseStart(
    useGiveWay(),
  );
  // A ref, since nothing drawn depends on it: setting it needs no new render.
  const startsOnReturn = useRef(false);
  const { appStateVisible } = useAppStateVisible();
  // Also runs at mount if the app is visible, but the flag is still false then and nothing starts.
  // Lowering the flag makes one press in the dialog worth one start, so later returns to the app
  // do nothing.
  const goOn = useEffectEvent(() => {
    if (startsOnReturn.current) start(activity, goalOf(goal));
    startsOnReturn.current = false;
  });
  useEffect(() => {
    if (appStateVisible) goOn();
  }, [appStateVisible]);

  return (
    <MainBackgroundContainer>
      <MainHeader
        title={activity}
        showBackButton
        showHelpButton
        showSettingsButton={isBike}
        onSettingsButtonPress={() => navigation.navigate('SettingSpeedometer')}
      />
      <StyledScrollView gap={16} paddingBottom={16} showsVerticalScrollIndicator={false}>
        <GreyText2>
          Toque no botão abaixo para iniciar o exercício sem definir meta ou configure uma das metas abaixo. O
          aplicativo te avisará quando a meta for atingida.
        </GreyText2>
        <GoalCards
          offered={[GOAL_TYPES.CALORIES, GOAL_TYPES.TIME, ...(hasDistance ? [GOAL_TYPES.DISTANCE] : [])]}
          chosen={goal}
          onChange={setGoal}
        />
      </StyledScrollView>
      <MainButton
        label={goal ? 'Iniciar com meta' : 'Iniciar sem meta'}
        onPress={() => request(activity, goalOf(goal))}
        style={styles.button}
      />
      <GpsErrorModal
        isVisible={isGpsErrorVisible}
        closeCallback={() => setIsGpsErrorVisible(false)}
        onPressPrimaryButton={() => {
          // Only marks the start: goOn carries it out once appStateVisible turns truthy again.
          startsOnReturn.current = true;
        }}
        onPressSecondaryButton={() => start(activity, goalOf(goal))}
      />
      <WatchDisconnectedModal {...disconnectedModal} />
      <ActivityErrorModal activityErrorType={error} setActivityErrorType={setError} />
      {isBike && <SpeedometerPrompt />}
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({ button: { marginVertical: pixelToDP(16) } });
