import { dayjs } from 'ui-kit/base';
import { diary, type Stay, writeDiary } from './diary';
import { HOUR, MINUTE } from './moments';

const phoneOffsetAt = (at: number) => -new Date(at).getTimezoneOffset();

/** Summer time is no journey: the phone still gives a past moment the offset that it had. */
const isOver = (stay: Stay) => stay !== diary.stays.at(-1) || phoneOffsetAt(stay.until) !== stay.offset;

const formerStays = () => diary.stays.filter(isOver);

/** As far as any records reach. */
const DAYS_BACK = 90;

function lastDayBeforeShift(offset: number) {
  for (let back = 0; back < DAYS_BACK; back++) {
    const day = dayjs().subtract(back, 'day').startOf('day');
    const then = phoneOffsetAt(day.valueOf());
    if (then !== offset) return { date: day.format('YYYY-MM-DD'), offset: then };
  }
}

/** For whoever hands out records: the days that have begun keep their time zone from now on. */
export function noteTimeZone() {
  const until = (Math.floor(Date.now() / HOUR) + 1) * HOUR;
  const last = diary.stays.at(-1);
  if (last?.until === until && !isOver(last)) return;
  const offset = phoneOffsetAt(until);
  writeDiary({ stays: [...formerStays(), { offset, until, beforeShift: lastDayBeforeShift(offset) }] });
}

/** The midnight of the time zone that the day was lived in, and when the person came there. */
function beginningOf(date: string) {
  let arrival = Number.NEGATIVE_INFINITY;
  for (const { offset, until, beforeShift } of formerStays()) {
    const offsetThen = beforeShift && date <= beforeShift.date ? beforeShift.offset : offset;
    const midnight = Date.parse(date) - offsetThen * MINUTE;
    if (midnight < until) return { midnight, arrival };
    arrival = until;
  }
  return { midnight: new Date(`${date}T00:00`).getTime(), arrival };
}

export const midnightOf = (date: string) => beginningOf(date).midnight;

/** After a journey to the east a day's first hours have been lived already, as the day before. */
export function firstMomentOf(date: string) {
  const { midnight, arrival } = beginningOf(date);
  return Math.max(midnight, arrival);
}

/** Minutes east of UTC. */
export const offsetOf = (date: string) => (Date.parse(date) - midnightOf(date)) / MINUTE;
