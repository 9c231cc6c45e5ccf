import { dayjs } from 'ui-kit/base';
import type { PedometerDay } from '@/bridge/records';
import { dayWritten } from './dayWritten';

/** A user's time with a watch, until the next one's begins. */
export interface Turn {
  /** Empty once his account is deleted. */
  userId: string;
  /** In milliseconds; 0 for the first whom the phone knows with that watch. */
  since: number;
  /** What the watch had counted by then of the day on which the turn began. */
  countBefore?: PedometerDay;
}

/** The members that tell what was measured, and when. */
type Told = Partial<Record<'startDate' | 'timestamp' | 'date', string>> & { items?: object };

const isRecord = (told: unknown): told is Told => typeof told === 'object' && told !== null;
const isStepDay = (told: Told): told is PedometerDay => 'pedometer' in told;

/** The watch's own word goes first: after a flight the phone reads the moment as another day's. */
const firstDayOf = ({ since, countBefore }: Turn) =>
  countBefore ? dayWritten(countBefore.date) : dayjs(since).format('YYYY-MM-DD');

export const beginsOn = (turn: Turn, { date }: PedometerDay) => firstDayOf(turn) === dayWritten(date);

/** A day's total holds what each user of that day has walked. */
function ownSteps(day: PedometerDay, turns: Turn[], userId: string) {
  function ownCount(name: 'pedometer' | 'calorie' | 'distance') {
    let own = 0;
    let end = day[name];
    for (const turn of [...turns].reverse()) {
      const isLater = firstDayOf(turn) > dayWritten(day.date);
      // Where nobody knows what was counted by then, it isn't his.
      const before = beginsOn(turn, day) ? (turn.countBefore?.[name] ?? end) : 0;
      const begin = isLater ? end : before;
      if (turn.userId === userId) own += Math.max(0, end - begin);
      // Where the watch was emptied since, its total holds nothing of the turns before.
      end = Math.min(begin, end);
    }
    return own;
  }
  const pedometer = ownCount('pedometer');
  // The days of his own turn are told before his first step, too: a watch that was emptied shows it by them.
  const isOfThisTurn = turns.slice(-1).some((turn) => firstDayOf(turn) <= dayWritten(day.date));
  return pedometer > 0 || isOfThisTurn
    ? { ...day, pedometer, calorie: ownCount('calorie'), distance: ownCount('distance') }
    : undefined;
}

/** What a watch tells without that which it measured in other users' turns; nothing where that is all. */
export function ownPart(told: unknown, turns: Turn[], userId: string): unknown {
  if (Array.isArray(told)) return told.flatMap((entry) => ownPart(entry, turns, userId) ?? []);
  if (!isRecord(told)) return told;
  if (isStepDay(told)) return ownSteps(told, turns, userId);
  // A day of readings goes by theirs.
  const moment = told.startDate ?? told.timestamp ?? (told.items ? undefined : told.date);
  if (moment === undefined)
    return Object.fromEntries(
      Object.entries(told).map(([name, member]) => [name, ownPart(member, turns, userId)]),
    );
  const measuredAt = dayjs(moment).valueOf();
  return turns.findLast(({ since }) => since <= measuredAt)?.userId === userId ? told : undefined;
}
