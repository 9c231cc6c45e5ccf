import { diary, type Stay, writeDiary } from './diary';
import { HOUR, MINUTE } from './moments';

const phoneOffsetAt = (at: number) => -new Date(at).getTimezoneOffset();

/** Summer time is no journey: the phone still gives a past moment the offset that it had. */
const isOver = (stay: Stay) => stay !== diary.stays.at(-1) || phoneOffsetAt(stay.until) !== stay.offset;

const formerStays = () => diary.stays.filter(isOver);

/** As far as any records reach. */
const DAYS_BACK = 90;

function lastShift(until: number) {
  const offset = phoneOffsetAt(until);
  for (let at = until; at > until - DAYS_BACK * 24 * HOUR; at -= HOUR / 2) {
    const offsetBefore = phoneOffsetAt(at - 1);
    if (offsetBefore !== offset) return { at, offsetBefore };
  }
}

/** For whoever hands out records: the days that have begun keep their time zone from now on. */
export function noteTimeZone() {
  const until = (Math.floor(Date.now() / HOUR) + 1) * HOUR;
  const last = diary.stays.at(-1);
  if (last?.until === until && !isOver(last)) return;
  const stay = { offset: phoneOffsetAt(until), until, shift: lastShift(until) };
  writeDiary({ stays: [...formerStays(), stay] });
}

function midnightIn({ offset, shift }: Stay, date: string) {
  const midnightAt = (minutesEast: number) => Date.parse(date) - minutesEast * MINUTE;
  if (!shift) return midnightAt(offset);
  const before = midnightAt(shift.offsetBefore);
  // Where the clocks skip midnight, the day begins with their change.
  return before < shift.at ? before : Math.max(midnightAt(offset), shift.at);
}

/** The midnight of the time zone that the day was lived in, and when the person came there. */
function beginningOf(date: string) {
  let arrival = Number.NEGATIVE_INFINITY;
  for (const stay of formerStays()) {
    const midnight = midnightIn(stay, date);
    if (midnight < stay.until) return { midnight, arrival };
    arrival = stay.until;
  }
  return { midnight: new Date(`${date}T00:00`).getTime(), arrival };
}

export const midnightOf = (date: string) => beginningOf(date).midnight;

/** After a journey to the east a day's first hours have been lived already, as the day before. */
export function firstMomentOf(date: string) {
  const { midnight, arrival } = beginningOf(date);
  return Math.max(midnight, arrival);
}

/** Minutes east of UTC, where the person was at that moment. */
export function offsetAt(at: number) {
  const stay = formerStays().find(({ until }) => at < until);
  if (!stay) return phoneOffsetAt(at);
  return stay.shift && at < stay.shift.at ? stay.shift.offsetBefore : stay.offset;
}

/** That of the day's midnight. */
export const offsetOf = (date: string) => (Date.parse(date) - midnightOf(date)) / MINUTE;
