// The account takes an exercise only once, by its start. What only the phone has seen of one goes up a second beside that
// start, so that the watch's whole record is never refused, and takes the part's place should it still come.

import { dayjs } from 'ui-kit/base';
import { text } from '@/bridge/shape';
import { newQueue } from '@/core/async';
import { Activity } from '@/core/backend/Activity';
import type { ApiActivity } from '@/core/backend/ApiActivity';
import { EXERCISE_PARTS, Storage } from '@/core/storage';
import { ActivityHistoryService } from './ActivityHistoryService';

/** Within the same minute, which is what the user reads. */
function placeOfPart(start?: string) {
  const moment = dayjs(start);
  return moment.second((moment.second() + 1) % 60);
}

async function findExercise(start: dayjs.ConfigType) {
  const day = dayjs(start);
  const exercises = await ActivityHistoryService.getActivityHistoryBetweenDates(
    day.startOf('day'),
    day.endOf('day'),
  );
  return exercises.find(({ startDate }) => dayjs(startDate).isSame(start, 'second'));
}

/** The starts of the exercises of which the account was given a part. */
const readParts = async () => (await Storage.getJsonData(EXERCISE_PARTS, [text]).catch(() => null)) ?? [];

const inTurn = newQueue();
const changeParts = (change: (starts: string[]) => string[]) =>
  inTurn(async () => Storage.storeJsonData(EXERCISE_PARTS, change(await readParts())));

/** Resolves once the account has it. */
export async function sendPart(startDate: string, exercise: ApiActivity, videoId: string | null) {
  // Of an earlier upload only the answer may have been lost.
  if (await findExercise(startDate)) return;
  const others = (starts: string[]) => starts.filter((start) => start !== startDate);
  await changeParts((starts) => [...others(starts), startDate]);
  const registered_at = placeOfPart(startDate).toISOString();
  await Activity.syncHistoryActivityToService({ ...exercise, registered_at }, videoId);
}

/** For when the account holds the watch's record, under this id. What the user has said of the part now goes for it. */
export async function replacePart({ startDate }: { startDate?: string }, id: string) {
  const isSame = (start: string) => dayjs(start).isSame(startDate ?? null);
  if (!(await readParts()).some(isSame)) return;
  const part = await findExercise(placeOfPart(startDate));
  if (part?.id) {
    if (part.customName) await ActivityHistoryService.updateCustomName(id, part.customName);
    if (part.effort) await ActivityHistoryService.updateExerciseEffort(id, part.effort);
    await ActivityHistoryService.deleteExercise(part.id);
  }
  await changeParts((starts) => starts.filter((start) => !isSame(start)));
}
