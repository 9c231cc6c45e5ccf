import { EVERY_DAY } from './repeatDays';

export const DEFAULT_MOVEMENT_REMINDER = {
  onOff: true,
  stepPerHour: 572,
  startHour: '08:00',
  endHour: '22:00',
  repeat: EVERY_DAY,
  goalTime: 12,
  notifyFlag: 1,
  /** In minutes. */
  interval: '60',
  /** Hours of the day with movement. */
  movementTimeGoal: 12,
};
