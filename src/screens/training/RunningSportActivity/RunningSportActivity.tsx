/*
 * Shows a running plan's day while it is run, with the buttons to pause, resume and stop it.
 * Title, distance and length come from the route, the live values from the running plan store.
 * usePlanEnd provides what ends the run, and its handlers are passed to the buttons and dialogs
 * here.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import {
  ActivityActionButtons,
  ActivityActionModal,
  ActivityConnectionLostModal,
  Loader,
  MainBackgroundContainer,
  MainHeader,
  StyledScrollView,
  useBlockBackButtonOnFocus,
  usePausing,
} from '@/components';
import { useRunningSportsPlanContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { ExerciseStackParams } from '@/navigation/params';
import { CurrentAction, HeartRateRange, TimeOfTraining, TrainingValues } from './blocks';
import { usePlanEnd } from './usePlanEnd';

/** A day of the running plan, as it is run with the watch. Only its end leads away from here. */
export function RunningSportActivity() {
  const { activityTitle, estimatedDistance, timeTotalSeconds } =
    useRoute<RouteProp<ExerciseStackParams, 'RunningSportActivity'>>().params;
  // isOver tells the connection dialog that the exercise has ended, and isSaving shows the loader.
  // endDialog carries the props of the action dialog and is passed on whole.
  const { isOver, isSaving, stop, goOn, abort, endDialog } = usePlanEnd(activityTitle, estimatedDistance);
  useBlockBackButtonOnFocus();

  return (
    <MainBackgroundContainer style={styles.screen}>
      <MainHeader showHelpButton />
      <StyledScrollView gap={24}>
        <CurrentAction />
        <TimeOfTraining timeTotalSeconds={timeTotalSeconds} />
        <TrainingValues />
        <HeartRateRange />
      </StyledScrollView>
      <Controls stop={stop} goOn={goOn} />
      <ActivityConnectionLostModal abortAndSaveData={abort} isExerciseOver={isOver} />
      <ActivityActionModal {...endDialog} />
      <Loader isVisible={isSaving} />
    </MainBackgroundContainer>
  );
}

/** Long enough to end the training of a watch that says nothing: only a paused one can be ended. */
const TRUST = 6000;

function Controls({ stop, goOn }: { stop: () => void; goOn: () => void }) {
  // Undefined as long as the store has no activityInfo.
  const status = useRunningSportsPlanContext(({ data }) => data.activityInfo?.status);
  const voiceEnabled = useRunningSportsPlanContext(({ data }) => data.voiceEnabled);
  const { pauseRunningPlanActivity, resumeRunningPlanActivity, voiceAssistentDisableOrEnable } =
    useRunningSportsPlanContext(actionsOf);
  // goOn comes first, so the handling of the plan's end has been told before the plan itself is
  // resumed.
  function resume() {
    goOn();
    resumeRunningPlanActivity();
  }
  // Resuming goes through the function above and not straight to the store, or goOn would be left
  // out.
  const pausing = usePausing(status, pauseRunningPlanActivity, resume, TRUST);
  // The stop handler stands after the spread and so wins over one of the same name from
  // usePausing. The voice action is wrapped so that the button's arguments don't reach it.
  return (
    <ActivityActionButtons
      {...pausing}
      stopAndSaveData={stop}
      enableVoice={voiceEnabled}
      voiceEnableOrDisable={() => voiceAssistentDisableOrEnable()}
    />
  );
}

const styles = StyleSheet.create({ screen: { gap: pixelToDP(16), paddingBottom: pixelToDP(24) } });
