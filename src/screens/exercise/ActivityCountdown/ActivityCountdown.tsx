import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrevanoCountdown } from 'ui-kit';
import { pixelToDP } from 'ui-kit/base';
import { MainBackgroundContainer, useBlockBackButtonOnFocus, useGiveWay } from '@/components';
import { useEvaluationContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { ExerciseStackParams } from '@/navigation/params';
import { type StartError, useStart } from './useStart';

const COUNT = 3;

/** Counts down while the watch gets ready. It ends at the live exercise, or where the exercise was chosen. */
export function ActivityCountdown() {
  const { activityTypeName, trainingVideo } =
    useRoute<RouteProp<ExerciseStackParams, 'ActivityCountdown'>>().params;
  const { bumpExerciseCounter } = useEvaluationContext(actionsOf);
  const [counter, setCounter] = useState(COUNT);
  const giveWay = useGiveWay();
  useBlockBackButtonOnFocus();

  function goToActivityScreen() {
    bumpExerciseCounter();
    if (trainingVideo) giveWay('ActivityActionVideo', { video: trainingVideo });
    else giveWay('ActivityAction', { activityTypeName });
  }

  function handleActivityError(errorCode: StartError) {
    if (trainingVideo) giveWay('WorkoutOverview', { video: trainingVideo, errorCode });
    else giveWay('Goals', { activity: activityTypeName, errorCode });
  }

  useStart({ activityTypeName, counter, onStarted: goToActivityScreen, onError: handleActivityError });

  return (
    <MainBackgroundContainer backgroundColor="primaryColor" hideStatusBar>
      <View style={styles.middle}>
        <BrevanoCountdown
          initialValue={COUNT}
          lastValue={1}
          onChangeCounter={setCounter}
          style={styles.number}
        />
      </View>
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: pixelToDP(256) },
});
