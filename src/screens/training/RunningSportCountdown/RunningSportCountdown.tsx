import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { CountdownScreen, useGiveWay } from '@/components';
import { COUNTDOWN_START } from '@/components/exercise/CountdownScreen';
import type { ExerciseStackParams } from '@/navigation/params';
import { usePlanStart } from './usePlanStart';

/** Counts down to a day of the running plan, and ends at its training or, when the watch refuses, at the hub. */
export function RunningSportCountdown() {
  const start = useRoute<RouteProp<ExerciseStackParams, 'RunningSportCountdown'>>().params;
  const { title, distanceInMeters, actionContent = [] } = start.dayPlanContent;
  const [counter, setCounter] = useState(COUNTDOWN_START);
  const giveWay = useGiveWay();

  usePlanStart({
    start,
    isTime: counter === 1,
    onStarted: () =>
      giveWay('RunningSportActivity', {
        activityTitle: title,
        estimatedDistance: distanceInMeters,
        timeTotalSeconds: actionContent.reduce((total, { timeInSeconds }) => total + timeInSeconds, 0),
      }),
    onError: (errorCode) => giveWay('Training', { errorCode }),
  });

  return <CountdownScreen onChangeCounter={setCounter} />;
}
