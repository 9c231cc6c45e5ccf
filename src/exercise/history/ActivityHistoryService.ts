import { isCancel } from 'axios';
import { dayjs } from 'ui-kit/base';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { Api } from '@/core/backend/Api';
import type { ApiActivity } from '@/core/backend/ApiActivity';
import { inThisSession } from '@/core/backend/client';
import { noteFailedUpload } from '@/core/backend/uploads';
import { Logger } from '@/core/logger';
import { forgetCachedRanges } from '@/core/rangeCache';
import { asError } from '@/core/reasonOf';
import { crashReporting } from '@/platform/services/crashReporting';
import { markPairing } from '@/watch/markPairing';
import { readFromWatch } from '@/watch/readFromWatch';
import { Smartwatch } from '@/watch/Smartwatch';
import { mapApiActivityToAppActivity, mapCoreActivityExtendedToApiActivity } from './mappers';

/** How many exercises one answer holds. */
const MOST_EXERCISES = 100;

/** Both days count. Where an answer is full, each half of the period is asked for by itself. */
async function exercisesBetween(start: dayjs.Dayjs, end: dayjs.Dayjs): Promise<ApiActivity[]> {
  const exercises = await Api.Activity.syncHistoryActivityFromService(
    MOST_EXERCISES,
    undefined,
    start.toISOString(),
    end.toISOString(),
  );
  const days = end.diff(start, 'day');
  if (exercises.length < MOST_EXERCISES || days < 1) return exercises;
  const middle = start.add(Math.ceil(days / 2), 'day').startOf('day');
  const halves = [
    exercisesBetween(middle, end),
    exercisesBetween(start, middle.subtract(1, 'day').startOf('day')),
  ];
  return (await Promise.all(halves)).flat();
}

/** Cached periods go also after a failure: the change may have been made, and only the answer got lost. */
const changingHistory = <Answer>(request: Promise<Answer>) => request.finally(forgetCachedRanges);

function reported(error: unknown): never {
  // An answer that was withheld because its user has left is no fault.
  if (!isCancel(error)) crashReporting.recordError(asError(error));
  throw error;
}

/** Moves exercises from the watch to the backend, and from there to the app. */
export const ActivityHistoryService = {
  /** The exercises that the watch holds. */
  syncHistoryActivityFromWatch: () =>
    readFromWatch(Smartwatch.getHistoryActivityV2, 'history-activity-v2', 'historyactivity'),

  /**
   * Answers the exercise's id, '' where the backend holds it and names none, or null; it never fails. The watch keeps
   * an exercise until an upload finds that the backend holds it already, so what doesn't arrive goes up with the next
   * sync.
   */
  async sendActivityToService(activity: LiveActivitySnapshot, videoId: string | number | null = null) {
    try {
      // Without a start the exercise would go under the present time, and every sync would store it once more.
      if (!activity.startDate) throw new Error('Exercise without a start');
      const exercise = mapCoreActivityExtendedToApiActivity(activity);
      const wasUnpaired = markPairing();
      const { activityId, deleteOnCore } = await inThisSession(
        changingHistory(Api.Activity.syncHistoryActivityToService(exercise, videoId)),
      );
      if (!wasUnpaired()) Smartwatch.deleteSavedData(deleteOnCore);
      return activityId || (deleteOnCore.length > 0 ? '' : null);
    } catch (error) {
      if (!isCancel(error)) Logger.error('ERRO AO ENVIAR ATIVIDADE: ', String(error));
      // One without a start never goes up, and no sync would be whole.
      if (activity.startDate) noteFailedUpload();
      return null;
    }
  },

  /** Those of that code, or all. A bare date stands for its local midnight. */
  async getActivityHistoryBetweenDates(
    start: dayjs.ConfigType,
    end: dayjs.ConfigType,
    exerciseType?: number,
  ) {
    const exercises = await exercisesBetween(dayjs(start), dayjs(end));
    return exercises
      .map(mapApiActivityToAppActivity)
      .filter((activity) => exerciseType === undefined || activity.exerciseType === exerciseType);
  },

  async getLatestActivity(count: number) {
    const exercises = await Api.Activity.getLatestActivity(count).catch((error) => {
      console.log('erro::::: ', String(error));
      return reported(error);
    });
    return exercises.map(mapApiActivityToAppActivity);
  },

  async getActivityById(id: string) {
    const exercise = await Api.Activity.getActivityById(id).catch(reported);
    return exercise ? mapApiActivityToAppActivity(exercise) : undefined;
  },

  getExercicesCustomNames: () => Api.Activity.getExercicesCustomNames().catch(reported),

  updateCustomName: (id: string, name: string) => changingHistory(Api.Activity.updateCustomName(id, name)),

  updateExerciseEffort: (id: string, effort: number) =>
    changingHistory(Api.Activity.updateExerciseEffort(id, effort)),

  deleteExercise: (id: string) => changingHistory(Api.Activity.deleteExercise(id)),
};
