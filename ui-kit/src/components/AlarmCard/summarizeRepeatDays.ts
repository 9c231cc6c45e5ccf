import { DAYS_OF_WEEK, dayjs } from '../../base';
import type { RepeatDays } from '../WeekDayCirclesPicker/BrevanoWeekDayCirclesPicker';

/**
 * When an alarm rings next, or the days on which it does. Only the first day of the week on which it is set is
 * compared with today.
 */
export function summarizeRepeatDays(repeat: RepeatDays, isEnabled: boolean, time: string): string[] {
  const isOn = [
    repeat.sunday,
    repeat.monday,
    repeat.tuesday,
    repeat.wednesday,
    repeat.thursday,
    repeat.friday,
    repeat.saturday,
  ];
  const days = DAYS_OF_WEEK.filter((_, day) => isOn[day]);
  if (days.length === isOn.length) return ['Todos os dias'];

  const now = dayjs();
  const isStillToCome = now.format('HH:mm') <= time;
  if (days.length === 0) {
    if (!isEnabled) return ['Não programado'];
    return [isStillToCome ? 'Hoje' : 'Amanhã'];
  }
  const firstDay = isOn.indexOf(true);
  const ringsToday = isOn[now.day()] && isStillToCome;
  if (isEnabled && firstDay === now.day() && ringsToday) return ['Hoje'];
  if (isEnabled && firstDay === (now.day() + 1) % 7 && !ringsToday) return ['Amanhã'];
  return days;
}
