import { readFromWatch } from '@/watch/readFromWatch';
import { Smartwatch } from '@/watch/Smartwatch';

export const ReminderService = {
  /** The alarms that the watch holds. */
  getReminderDataFromWatch: () => readFromWatch(Smartwatch.getAlarmV3, 'history-reminders', 'lembretes'),
};
