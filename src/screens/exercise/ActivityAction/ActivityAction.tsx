/*
 * Picks the layout for a running exercise, with or without a map, and adds the goal alarm and the
 * dialogs for a lost connection and for the end, which both layouts share. `useExerciseEnd`
 * supplies both ways to end: the layouts pass `stopAndSaveData` on to their buttons, and the
 * connection dialog gets `abortAndSaveData`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ActivityActionModal, ActivityConnectionLostModal, useBlockBackButtonOnFocus } from '@/components';
import { usePairingContext } from '@/container';
import { ACTIVITY_NAME } from '@/core/constants/activities';
import { getActivitiesWithMap } from '@/exercise/getActivitiesWithMap';
import type { ExerciseStackParams } from '@/navigation/params';
import { ActivityWithMap } from './ActivityWithMap';
import { ActivityWithoutMap } from './ActivityWithoutMap';
import { GoalAlarm } from './GoalAlarm';
import { useExerciseEnd } from './useExerciseEnd';

/** The exercise that runs on the watch. Only its end leads away from here. */
export function ActivityAction() {
  const { activityTypeName } = useRoute<RouteProp<ExerciseStackParams, 'ActivityAction'>>().params;
  // Whether there is a map depends on the watch model too, not on the activity alone.
  const hasMap = usePairingContext(({ data }) =>
    getActivitiesWithMap(data.lastPairedDeviceModel).includes(activityTypeName),
  );
  // `isOver` keeps a connection lost after the end, perhaps while the exercise is still being
  // saved, from starting a search.
  const { isOver, stopAndSaveData, abortAndSaveData, endDialog } = useExerciseEnd(activityTypeName);
  useBlockBackButtonOnFocus();

  return (
    <>
      {hasMap ? (
        <ActivityWithMap
          activityTypeName={activityTypeName}
          activityWithSpeedometer={activityTypeName === ACTIVITY_NAME.BIKE}
          stopAndSaveData={stopAndSaveData}
        />
      ) : (
        <ActivityWithoutMap activityTypeName={activityTypeName} stopAndSaveData={stopAndSaveData} />
      )}
      <GoalAlarm />
      <ActivityConnectionLostModal abortAndSaveData={abortAndSaveData} isExerciseOver={isOver} />
      <ActivityActionModal {...endDialog} />
    </>
  );
}
