import { IDO_NOTIFY_FLAG } from '@/bridge/codes';
import type { RepeatDays } from '@/bridge/records';
import { EVERY_DAY } from './repeatDays';
import { AvailableIntervalsEnum } from './sedentarism';

export interface MovementReminder {
  onOff: boolean;
  /** The steps that make an hour count as one with movement. */
  stepPerHour: number;
  startHour: string;
  endHour: string;
  repeat: RepeatDays;
  /** Only kept and saved, as `interval` is: the watch gets neither. */
  goalTime: number;
  notifyFlag: IDO_NOTIFY_FLAG;
  interval: AvailableIntervalsEnum;
  /** Hours of the day with movement. */
  movementTimeGoal: number;
}

export const DEFAULT_MOVEMENT_REMINDER: MovementReminder = {
  onOff: true,
  stepPerHour: 572,
  startHour: '08:00',
  endHour: '22:00',
  repeat: EVERY_DAY,
  goalTime: 12,
  notifyFlag: IDO_NOTIFY_FLAG.ALLOW_NOTIFICATIONS,
  interval: AvailableIntervalsEnum.HOUR,
  movementTimeGoal: 12,
};
