// The account takes an exercise only once, by its start. What only the phone has seen of one goes up a second beside that
// start, so that the watch's whole record is never refused, and takes the part's place should it still come.

import { dayjs } from 'ui-kit/base';
import { Activity } from '@/core/backend/Activity';
import type { ApiActivity } from '@/core/backend/ApiActivity';
import { isPresent } from '@/core/completed';
import type { AppActivity } from '../AppActivity';
import { ActivityHistoryService } from './ActivityHistoryService';

/** Within the same minute, which is what the user reads. */
function placeOfPart(start?: string) {
  const moment = dayjs(start);
  return moment.add(moment.second() < 59 ? 1 : -1, 'second');
}

/** What the account holds of an exercise: its record, and what lies where its part would. */
async function findExercise(start?: string) {
  const day = dayjs(start);
  const exercises = await ActivityHistoryService.getActivityHistoryBetweenDates(
    day.startOf('day'),
    day.endOf('day'),
  );
  const begunAt = (moment: dayjs.Dayjs) =>
    exercises.find(({ startDate }) => dayjs(startDate).isSame(moment, 'second'));
  return { whole: begunAt(day), besideIt: begunAt(placeOfPart(start)) };
}

/** Seconds that a watch may lack of what the phone has seen, as when its battery ran out. */
const MOST_LOST = 60;

const mayBeSame = <Value>(one: Value, other: Value) => !isPresent(one) || !isPresent(other) || one === other;

/** Another watch's exercise may have begun there. What the account doesn't tell speaks for no other one. */
const isPartOf = (whole: AppActivity, { provider, exerciseType, secondsDuration = 0 }: AppActivity) =>
  mayBeSame(provider, whole.provider) &&
  mayBeSame(exerciseType, whole.exerciseType) &&
  secondsDuration <= (whole.secondsDuration ?? Number.POSITIVE_INFINITY) + MOST_LOST;

/** Resolves once the account has it, or its user has deleted it there. */
export async function sendWhole(startDate: string, exercise: ApiActivity, videoId: string | null) {
  await Activity.syncHistoryActivityToService(exercise, videoId);
  await replacePart(startDate);
}

/** Resolves once the account has it. */
export async function sendPart(startDate: string, exercise: ApiActivity, videoId: string | null) {
  // Of an earlier upload only the answer may have been lost.
  if ((await findExercise(startDate)).whole) return;
  const registered_at = placeOfPart(startDate).toISOString();
  await Activity.syncHistoryActivityToService({ ...exercise, registered_at }, videoId);
  // The watch may have been back meanwhile.
  await replacePart(startDate);
}

/**
 * For when the account may hold the watch's record. Another phone may have sent the part. What the user has said of it
 * now goes for the whole.
 */
export async function replacePart(startDate?: string) {
  const { whole, besideIt: part } = await findExercise(startDate);
  if (!whole?.id || !part?.id || !isPartOf(whole, part)) return;
  if (part.customName) await ActivityHistoryService.updateCustomName(whole.id, part.customName);
  if (part.effort) await ActivityHistoryService.updateExerciseEffort(whole.id, part.effort);
  await ActivityHistoryService.deleteExercise(part.id);
}
