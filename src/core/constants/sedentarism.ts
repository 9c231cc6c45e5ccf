import type { RepeatDays } from '@/bridge/records';
import { repeatDays } from './repeatDays';

/** After how many minutes of sitting the watch asks its wearer to move. */
export enum AvailableIntervalsEnum {
  NEVER = 'never',
  HALF_HOUR = '30',
  HOUR = '60',
  A_HALF_HOUR = '90',
  TWO_HOURS = '120',
}

export interface Sedentarism {
  interval: AvailableIntervalsEnum;
  /** An empty list where the document names no day, neither as on nor as off. */
  repeat: RepeatDays | [];
}

export const INITIAL_STATE: Sedentarism = {
  interval: AvailableIntervalsEnum.NEVER,
  repeat: repeatDays(() => false),
};
