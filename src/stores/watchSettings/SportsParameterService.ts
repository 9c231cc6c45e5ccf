import { getNativeEventData } from '@/bridge/getNativeEventData';
import type { NativeEvents } from '@/bridge/nativeEvents';
import { run } from '@/core/async';
import { Smartwatch } from '@/watch/Smartwatch';

/** The metrics that the watch shows during one exercise, in their order. */
export type SportParameters = NativeEvents['sport-parameters'];

/** Stands for the exercise in the answer to a read that failed. */
export const FAILED_SPORT_TYPE = -1;

const TIMEOUT_MILLISECONDS = 7000;

async function getSportsParameterDataFromWatch(activity: number) {
  // A late answer about another exercise would be shown, and then saved, as this one's.
  const isAnswer = ({ sportType }: SportParameters) => [activity, FAILED_SPORT_TYPE].includes(sportType);
  try {
    const [answer] = await Promise.all([
      getNativeEventData('sport-parameters', TIMEOUT_MILLISECONDS, isAnswer),
      run(async () => Smartwatch.getSportParameter(activity)),
    ]);
    return answer;
  } catch {
    throw new Error('Timeout Error: getDataFromWatch - SportsParameterData');
  }
}

export const SportsParameterService = { getSportsParameterDataFromWatch };
