import { dayjs } from 'ui-kit/base';
import { deletedCategory } from '@/bridge/codes';
import {
  type DeletionRecord,
  type PedometerDay,
  pedometerDay,
  type Reading,
  type WatchHistoryDay,
  type WatchSleepRecord,
  watchSleepRecord,
} from '@/bridge/records';
import { figure, flag, optional, type Reader, recordOf, type Shaped, text } from '@/bridge/shape';
import { HEARD_NIGHTS, HEARD_STEPS, Storage } from '@/core/storage';
import { inWireForm, timeSince } from '@/core/time';
import { dayWritten } from './dayWritten';
import { isToday } from './isToday';

// A watch is emptied when its user leaves it. By then the account lacks his last night, and the day that isn't over: what
// his watches have told of nights and days waits here until the account holds it, also past a sign-out.

/** As long as watches keep theirs: what the account refuses holds up all that comes with it. */
const MOST_DAYS = 7;

/** When the account was first to take it: until then it isn't refused, however old it is. */
const firstTry = { triedAt: optional(text) } as const;

function heardOf<Told extends { date: string } & Shaped<typeof firstTry>>(
  key: string,
  category: DeletionRecord['category'],
  read: Reader<Record<string, Told[]>>,
) {
  let byUser: Record<string, Told[]> = {};
  let written = '';

  const get = (userId: string) => byUser[userId] ?? [];

  function set(userId: string, records: Told[]) {
    const now = dayjs();
    byUser[userId] = records.filter(({ triedAt }) => now.diff(triedAt ?? now, 'day') < MOST_DAYS);
    const json = JSON.stringify(byUser);
    // A watch often tells the same again.
    if (json !== written) Storage.persistLong(key, byUser);
    written = json;
  }

  return {
    get,
    set,

    /** For what goes to the account now. A day that isn't over does later. */
    offer(userId: string, records: Told[]) {
      const now = dayjs().format();
      set(
        userId,
        records.map((told) => (isToday(told) ? told : { ...told, triedAt: told.triedAt ?? now })),
      );
    },

    async recall() {
      byUser = (await Storage.getJsonData(key, read).catch(() => null)) ?? {};
      written = '';
    },
    drop(userId: string, held: DeletionRecord[]) {
      const times = held
        .filter((record) => record.category === category)
        .map((record) => record.registered_at);
      set(
        userId,
        get(userId).filter(({ date }) => !times.includes(inWireForm(date))),
      );
    },
  };
}

/** With the rating that the account could not get before its user signed out. */
const heardNight = { ...watchSleepRecord, ...firstTry, rating: optional(figure) } as const;
type HeardNight = Shaped<typeof heardNight>;

const nights = heardOf(HEARD_NIGHTS, deletedCategory.SLEEP, recordOf([heardNight]));

function beginningOf({ date, sleep }: HeardNight) {
  const [first] = sleep.items;
  if (first) return dayjs(first.startItem);
  return dayjs(date).subtract(sleep.totalSleepMinutes + sleep.wakeUpMinutes, 'minute');
}

const endOf = ({ date, sleep }: HeardNight) => dayjs(sleep.items.at(-1)?.endItem || date);

/** Whether both tell of one night: it may have gone on after it was told. */
const overlap = (one: HeardNight, other: HeardNight) =>
  !beginningOf(one).isAfter(endOf(other)) && !beginningOf(other).isAfter(endOf(one));

function withHeardNights(userId: string, told: WatchSleepRecord[]) {
  const heard = nights.get(userId);
  const forgotten = heard.filter((night) => !told.some((one) => overlap(one, night)));
  const toldAgain = told.map((night) => ({
    ...night,
    triedAt: heard.find((one) => overlap(one, night))?.triedAt,
  }));
  const all = [...forgotten, ...toldAgain];
  nights.offer(userId, all);
  return all;
}

const stepCount = {
  ...pedometerDay,
  ...firstTry,
  watch: text,
  /** Since it was told, that watch was paired anew, or another one. */
  isLeft: optional(flag),
  /** When that watch was unpaired while it was connected. */
  emptiedAt: optional(text),
} as const;
type StepCount = Shaped<typeof stepCount>;

const steps = heardOf(HEARD_STEPS, deletedCategory.PEDOMETER, recordOf([stepCount]));

/** More than anybody walks in a minute. */
const MOST_STEPS = 200;

/** Whether a watch has begun to count anew since it told the first of its two counts. */
function hasBegunAnew({ pedometer, emptiedAt }: StepCount, now: PedometerDay) {
  if (now.pedometer < pedometer) return true;
  // One that was out of reach unnoticed has kept its count: it may tell more than can have been walked since.
  return emptiedAt !== undefined && now.pedometer <= timeSince(emptiedAt, 'minute') * MOST_STEPS;
}

/** A watch that still holds what ended before it was emptied never was: its count goes on, and contains the last one. */
function dropContained(userId: string, watch: string, ends: dayjs.Dayjs[]) {
  const isContained = (count: StepCount) =>
    count.watch === watch && ends.some((end) => count.emptiedAt && end.isBefore(count.emptiedAt));
  steps.set(
    userId,
    steps.get(userId).filter((count) => !isContained(count)),
  );
}

/** Which of the counts left a watch's first one after its pairing doesn't contain. All are of one day, the latest last. */
function countsBeside(now: StepCount, left: StepCount[]) {
  const { pedometer, watch } = now;
  const last = left.findLastIndex((count) => count.watch === watch);
  const latest = left[last];
  const own = latest && !hasBegunAnew(latest, now) ? latest : undefined;
  const countedSince = pedometer - (own?.pedometer ?? 0);
  return left.filter((count, index) => {
    const wasBesideIt = index < last || count.watch === watch;
    // Two watches that were worn together have counted the same steps.
    return count !== own && (wasBesideIt || count.pedometer > countedSince);
  });
}

function sumOf(date: string, counts: PedometerDay[]): PedometerDay {
  const total = (name: 'pedometer' | 'calorie' | 'distance') =>
    counts.reduce((sum, count) => sum + count[name], 0);
  return { date, pedometer: total('pedometer'), calorie: total('calorie'), distance: total('distance') };
}

/** Answers each day with what its user's watches have counted of it, also before they were emptied. */
function withHeardSteps(userId: string, watch: string, told: PedometerDay[]) {
  const heard = steps.get(userId);
  const newCounts: StepCount[] = told.map((day) => ({ ...day, watch }));
  const counts: StepCount[] = [];
  const sums: PedometerDay[] = [];
  for (const day of new Set([...heard, ...newCounts].map(({ date }) => dayWritten(date)))) {
    const isOfDay = ({ date }: PedometerDay) => dayWritten(date) === day;
    const left = heard.filter((count) => isOfDay(count) && count.isLeft);
    const lastTold = heard.find((count) => isOfDay(count) && !count.isLeft);
    const toldNow = newCounts.find(isOfDay);
    const current = toldNow ? { ...toldNow, triedAt: lastTold?.triedAt } : lastTold;
    const others = toldNow && !lastTold ? countsBeside(toldNow, left) : left;
    const date = (current ?? others.at(-1))?.date ?? day;
    const ofDay = [...others, ...(current ? [current] : [])].map((count) => ({ ...count, date }));
    counts.push(...ofDay);
    // A day of which no count was left is the watch's, and goes with it.
    if (toldNow || others.length > 0) sums.push(sumOf(date, ofDay));
  }
  steps.offer(userId, counts);
  return sums;
}

const endOfHour = ({ timestamp }: { timestamp: string }) => dayjs(timestamp).add(1, 'hour');

export const heardRecords = {
  recall: () => Promise.all([steps.recall(), nights.recall()]),

  /** For when a watch is paired: what was counted before stays as it is. */
  leaveWatch: (userId: string) =>
    steps.set(
      userId,
      steps.get(userId).map((count) => ({ ...count, isLeft: true })),
    ),

  /** For when the watch is unpaired while it is connected. */
  emptyWatch(userId: string, watch: string) {
    const now = dayjs().format();
    const emptied = (count: StepCount) =>
      count.watch === watch ? { ...count, emptiedAt: count.emptiedAt ?? now } : count;
    steps.set(userId, steps.get(userId).map(emptied));
  },

  /** What a watch tells, with all that it has forgotten since, or that another one has measured. */
  complete(
    userId: string,
    watch: string,
    told: {
      historypedometer?: PedometerDay[];
      historysleep?: WatchSleepRecord[];
      historyheartrate?: WatchHistoryDay<Reading, unknown>[];
    },
  ) {
    const { historypedometer, historysleep, historyheartrate } = told;
    if (historypedometer) return { historypedometer: withHeardSteps(userId, watch, historypedometer) };
    if (historyheartrate) {
      const hours = historyheartrate.flatMap(({ items }) => items.avgValues);
      // A watch also tells hours in which it found no pulse, those before it was emptied among them.
      const measured = hours.filter(({ value }) => value > 0);
      dropContained(userId, watch, measured.map(endOfHour));
    }
    if (historysleep) {
      // So it does with nights: one without sleep would hide the night that was slept.
      const slept = historysleep.filter(({ sleep }) => sleep.totalSleepMinutes > 0);
      dropContained(userId, watch, slept.map(endOf));
      return { historysleep: withHeardNights(userId, slept) };
    }
    return told;
  },

  nightsOf: nights.get,
  keepNights: nights.offer,

  /** For what the account holds. */
  drop(userId: string, held: DeletionRecord[]) {
    steps.drop(userId, held);
    nights.drop(userId, held);
  },

  forget(userId: string) {
    steps.set(userId, []);
    nights.set(userId, []);
  },
};
