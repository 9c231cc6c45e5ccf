import { useEffect, useEffectEvent } from 'react';
import { Vibration } from 'react-native';
import { toastCustomSuccess } from 'ui-kit';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { useExerciseContext } from '@/container';
import { actionsOf } from '@/core/store';
import { coveredMeters } from '@/exercise/coveredMeters';
import { type ExerciseGoal, GOAL_TYPES } from '@/exercise/vocabulary';
import { alarmSound } from '@/platform/alerts/alarmSound';
import { showLocalNotification } from '@/platform/alerts/localNotification';
import { soundAlarm } from '@/platform/alerts/soundAlarm';

const TITLE = 'Meta alcançada!';
/** Milliseconds. */
const SOUND_TIME = 3000;
/** As long as the toast, by itself: in the background, where Android holds back timers, nothing would end it. */
const VIBRATION = [1000, 2000, 1000, 1000];

function isReached({ type, value }: ExerciseGoal, exercise: LiveActivitySnapshot | null) {
  if (!exercise) return false;
  const { secondsDuration, calories } = exercise;
  if (type === GOAL_TYPES.DISTANCE) return (coveredMeters(exercise) ?? 0) / 1000 >= value;
  if (type === GOAL_TYPES.TIME) return (secondsDuration ?? 0) >= value;
  return type === GOAL_TYPES.CALORIES && (calories ?? 0) >= value;
}

/** Tells once that the exercise has reached its goal. It shows nothing itself, so that nothing is drawn each second. */
export function GoalAlarm() {
  const isDue = useExerciseContext(({ data }) => isReached(data.goal, data.currentActivity.current));
  const { setGoalDefinition } = useExerciseContext(actionsOf);

  const tell = useEffectEvent(() => {
    void soundAlarm();
    setTimeout(alarmSound.stop, SOUND_TIME);
    Vibration.vibrate(VIBRATION);
    toastCustomSuccess({
      title: TITLE,
      buttonText: 'Entendi',
      // At the bottom it would cover the exercise's buttons.
      position: 'top',
      onHide: () => Vibration.cancel(),
    });
    showLocalNotification(TITLE, '').catch(() => {});
    setGoalDefinition(null, 0);
  });
  useEffect(() => {
    if (isDue) tell();
  }, [isDue]);

  return null;
}
