import { ACTIVITY_ERROR_CODES } from '@/exercise/vocabulary';

/** Why an exercise didn't start, as its user is told. */
export type StartError = 'ongoingActivity' | 'lowBattery' | 'genericError';

const { ACTIVITY_ALREADY_RUNNING, DEVICE_WITH_LOW_BATTERY } = ACTIVITY_ERROR_CODES;

export function startErrorOf(code: number | string): StartError {
  if (Number(code) === ACTIVITY_ALREADY_RUNNING) return 'ongoingActivity';
  return Number(code) === DEVICE_WITH_LOW_BATTERY ? 'lowBattery' : 'genericError';
}
