import type { RepeatDays } from '@/bridge/records';
import { repeatDays, WEEK_DAYS } from '@/core/constants/repeatDays';

// The watch keeps an alarm's days as a text: a "1" for each on which it rings, Monday first.

export const convertWeekStringToLibType = (weekString: string) =>
  repeatDays((position) => weekString.at(position - 1) === '1');

export function convertLibTypeToWeekString(days: RepeatDays) {
  const [sunday, ...others] = WEEK_DAYS.map((day) => (days[day] ? '1' : '0'));
  return [...others, sunday].join('');
}
