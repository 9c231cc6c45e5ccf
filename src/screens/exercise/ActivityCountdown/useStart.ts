/*
 * Sends the start command at the point of the countdown that suits the model, then reports success
 * or failure through the callbacks. Its effects follow one another: the right moment sends the
 * command and sets a time limit, a start lifts the limit and leads on, and an error code fails at
 * once. Effect events let them use the latest props without running again for each new number.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type StartError, startErrorOf } from '@/components';
import { useExerciseContext, useHeartRateMonitoringContext, usePairingContext } from '@/container';
import { hasTrait } from '@/core/capabilities';
import { ACTIVITY_TYPE_BY_PROVIDER } from '@/core/constants/activities';
import { actionsOf } from '@/core/store';
import { getActivitiesWithMap } from '@/exercise/getActivitiesWithMap';
import { ACTIVITY_STATE } from '@/exercise/vocabulary';

/** Milliseconds in which a watch begins or refuses. */
const TIME_TO_BEGIN = 12000;

type Start = {
  activityTypeName: string;
  /** What the countdown shows. */
  counter: number;
  onStarted: () => void;
  onError: (error: StartError) => void;
};

/** Starts the exercise on the watch, when its model needs it, and waits for the answer. */
export function useStart({ activityTypeName, counter, onStarted, onError }: Start) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const isStarted = useExerciseContext(({ data }) => data.activityState === ACTIVITY_STATE.STARTED);
  // Kept, since the exercise may be paused on the watch before the countdown is over.
  const [hasStarted, setHasStarted] = useState(false);
  // Set while rendering, which React allows for a component's own state. The second condition
  // keeps it from looping, and nothing sets it back.
  if (isStarted && !hasStarted) setHasStarted(true);
  const errorCode = useExerciseContext(({ data }) => data.activityErrorCode);
  const { startActivityByType } = useExerciseContext(actionsOf);
  const { maxActivityHeartRateEnabled, maxActivityHeartRateValue } = useHeartRateMonitoringContext(
    ({ data }) => data,
  );
  // A model that starts slowly gets the command as soon as the screen opens, others when the
  // countdown shows 1.
  const isTime = hasTrait(model, 'startsSlowly') || counter === 1;

  // The heart rate limit goes only to models with that trait; for others, spreading false adds no
  // fields.
  const start = useEffectEvent(() =>
    startActivityByType({
      type: ACTIVITY_TYPE_BY_PROVIDER[String(model)]?.[activityTypeName],
      locationEnabled: getActivitiesWithMap(model).includes(activityTypeName),
      ...(hasTrait(model, 'warnsOfHeartRate') && {
        hrMaxEnabled: maxActivityHeartRateEnabled,
        hrMaxValue: maxActivityHeartRateValue,
      }),
    }),
  );
  const fail = useEffectEvent(onError);
  useEffect(() => {
    if (isTime) start();
  }, [isTime]);
  // The limit runs from the command, not from the opening of the screen, and a start clears it.
  useEffect(() => {
    if (!isTime || hasStarted) return;
    const timer = setTimeout(() => fail('genericError'), TIME_TO_BEGIN);
    return () => clearTimeout(timer);
  }, [isTime, hasStarted]);
  // Compared with null, so that a code of 0 would count as an error, too.
  useEffect(() => {
    if (errorCode !== null) fail(startErrorOf(errorCode));
  }, [errorCode]);

  // Read once, at the start: a watch that begins while the screen shows 2 leads on after 2000
  // milliseconds. Other models go on without a delay.
  const delay = useEffectEvent(() => (hasTrait(model, 'countsDownItself') ? counter * 1000 : 0));
  const goOn = useEffectEvent(onStarted);
  useEffect(() => {
    if (!hasStarted) return;
    const timer = setTimeout(() => goOn(), delay());
    return () => clearTimeout(timer);
  }, [hasStarted]);
}
