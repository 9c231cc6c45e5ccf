/*
 * Joins the countdown on the screen to useStart, which starts the exercise. The number shown
 * travels up from CountdownScreen into the state here and on into the hook, which answers by one
 * of two callbacks. Both choose their destination by whether a training video came with the route.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { CountdownScreen, type StartError, useGiveWay } from '@/components';
import { COUNTDOWN_START } from '@/components/exercise/CountdownScreen';
import { useEvaluationContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { ExerciseStackParams } from '@/navigation/params';
import { useStart } from './useStart';

/** Counts down while the watch gets ready. It ends at the live exercise, or where the exercise was chosen. */
export function ActivityCountdown() {
  const { activityTypeName, trainingVideo } =
    useRoute<RouteProp<ExerciseStackParams, 'ActivityCountdown'>>().params;
  const { bumpExerciseCounter } = useEvaluationContext(actionsOf);
  const [counter, setCounter] = useState(COUNTDOWN_START);
  const giveWay = useGiveWay();

  // The exercise is counted here, once it has started, so a failed start leaves the counter alone.
  function goToActivityScreen() {
    bumpExerciseCounter();
    if (trainingVideo) giveWay('ActivityActionVideo', { video: trainingVideo });
    else giveWay('ActivityAction', { activityTypeName });
  }

  // The error code travels along as a parameter to the screen that is shown next.
  function handleActivityError(errorCode: StartError) {
    if (trainingVideo) giveWay('WorkoutOverview', { video: trainingVideo, errorCode });
    else giveWay('Goals', { activity: activityTypeName, errorCode });
  }

  useStart({ activityTypeName, counter, onStarted: goToActivityScreen, onError: handleActivityError });

  return <CountdownScreen onChangeCounter={setCounter} />;
}
