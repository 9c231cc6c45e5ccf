/*
 * Answers the app's questions for the watch's history with events, deriving the records from the
 * simulated life of the last seven days instead of storing them. A question passes through
 * `reading`, which leaves out the days and readings from before the watch was emptied and hands
 * the rest to a function that shapes them for one event. A deletion removes nothing from that
 * life: it notes moments in the watch's memory, and later answers skip the records of those
 * moments. Exercises that were followed live are the exception, as they are kept in memory and
 * really removed there.
 */
import { dayjs } from 'ui-kit/base';
import { deletedCategory } from '@/bridge/codes';
import type { NativeEvents } from '@/bridge/nativeEvents';
import type { NativeWatchModule } from '@/bridge/nativeWatchModule';
import { SLEEP_TYPE } from '@/core/constants/health';
import { dayOf, type LifeDay } from '../life/dayOf';
import { sum } from '../life/figures';
import { HOUR, MINUTE } from '../life/moments';
import { minutesIn, withoutRem } from '../life/nightBefore';
import { firstMomentOf, midnightOf, noteTimeZone, offsetAt, offsetOf } from '../life/timeZones';
import { taped } from '../tape';
import { answer, emit } from './answers';
import { type PairedWatch, remember } from './state';
import type { RecordKind } from './watches';

const DAYS_HELD = 7;
const READING_TIME = 700;

const isoOf = (at: number) => new Date(at).toISOString();

/** A moment as the watch's clock showed it, wherever the phone is now. */
function textOf(at: number, offset = offsetAt(at)) {
  // The offset is in minutes, and its size is formatted as if it were a time of day: -180 gives
  // 03:00, and with the sign -03:00.
  const zone = `${offset < 0 ? '-' : '+'}${isoOf(Math.abs(offset) * MINUTE).slice(11, 16)}`;
  // Shifting the moment makes the UTC digits show the local clock: 12:00 UTC at -180 becomes
  // 09:00:00-03:00, which still parses back to the same moment.
  return `${isoOf(at + offset * MINUTE).slice(0, 19)}${zone}`;
}
const dateOf = ({ date }: LifeDay) => textOf(midnightOf(date), offsetOf(date));

function lastDays() {
  noteTimeZone();
  const tomorrow = dayjs().add(1, 'day');
  // After a journey to the west the phone may be back on the day before the one that is being lived.
  const last = firstMomentOf(tomorrow.format('YYYY-MM-DD')) <= Date.now() ? tomorrow : dayjs();
  // Both ends count, hence one less than the days held: if the last day is the 10th, the first is
  // the 4th, and the list runs from the oldest to the newest.
  const first = last.subtract(DAYS_HELD - 1, 'day');
  return Array.from({ length: DAYS_HELD }, (_, index) => dayOf(first.add(index, 'day').format('YYYY-MM-DD')));
}

/**
 * Keeps the day in which the moment falls, because a part of it may be later; `cutAt` then trims
 * that day.
 */
const endsAfter =
  (moment: number) =>
  ({ date }: LifeDay) =>
    midnightOf(date) + 24 * HOUR > moment;

/** Leaves of a day what a watch has that was emptied at that moment. */
function cutAt(moment: number) {
  // A reading at the very moment stays. A night is judged by its end, so one that began before the
  // moment and ended after it is kept whole, while an exercise is judged by its start.
  const isLater = ({ at }: { at: number }) => at >= moment;
  return (day: LifeDay): LifeDay => ({
    ...day,
    heartRate: day.heartRate.filter(isLater),
    stress: day.stress.filter(isLater),
    oxygen: day.oxygen.filter(isLater),
    hours: day.hours.filter(isLater),
    night: day.night && day.night.end >= moment ? day.night : undefined,
    exercises: day.exercises.filter(({ startDate }) => Date.parse(startDate) >= moment),
  });
}

/**
 * Takes the moment in milliseconds that identifies a record, which must match a deleted one
 * exactly: a reading has its own, an exercise its start, a night its end, and a day of steps its
 * midnight.
 */
type IsHeld = (at: number) => boolean;

/** Answers a question for one kind of record, unless the model keeps none. */
const reading =
  <Name extends keyof NativeEvents>(
    kind: RecordKind,
    event: Name,
    tell: (days: LifeDay[], isHeld: IsHeld, watch: PairedWatch) => NativeEvents[Name],
  ) =>
  () =>
    answer((watch) => {
      // For a kind that the model doesn't keep, no event is emitted, not even an empty one.
      if (!watch.keeps[kind]) return;
      // A watch that was never emptied counts from 0, so nothing of the last days is cut.
      const { deleted, emptiedAt = 0 } = watch.memory;
      // A category without deletions is undefined here, which makes an empty set.
      const gone = new Set(deleted[deletedCategory[kind]]);
      // A function, so that the days are worked out only if `taped` calls for the answer. The
      // whole days go first, then the readings of the day that was cut.
      const days = () => lastDays().filter(endsAfter(emptiedAt)).map(cutAt(emptiedAt));
      emit(
        event,
        taped(event, () => tell(days(), (at) => !gone.has(at), watch)),
      );
    }, READING_TIME);

/** The readings of the hours that are over, and beside them those of the current one, which still grow. */
function historyDay<Reading extends { at: number }, Item>(
  day: LifeDay,
  readings: Reading[],
  isHeld: IsHeld,
  itemOf: (reading: Reading) => Item,
) {
  // Counted from the day's own midnight, so that the hours fit time zones that are off by half an
  // hour. At 14:25 the remainder is 25 minutes and the current hour starts at 14:00; for an
  // earlier day its readings all lie before that.
  const thisHour = Date.now() - ((Date.now() - midnightOf(day.date)) % HOUR);
  const stamped = (reading: Reading) => ({ timestamp: textOf(reading.at), ...itemOf(reading) });
  // Deletions are applied to the hours that are over; readings of the current hour are told
  // whether or not their moment was deleted.
  return {
    date: dateOf(day),
    items: {
      avgValues: readings.filter(({ at }) => at < thisHour && isHeld(at)).map(stamped),
      otherValues: readings.filter(({ at }) => at >= thisHour).map(stamped),
    },
  };
}

const averaged = ({ value, min, max }: LifeDay['stress'][number]) => ({ value, min, max });

const { WAKE_UP, LIGHT, DEEP, REM } = SLEEP_TYPE;

export const records = {
  // Tells the course of a sync but carries no records; those are asked for one kind at a time. The
  // steps come at 600, 1000, 1400 and 1800, so the end at 2200 must stay the latest.
  syncDataHistory() {
    answer(() => emit('sync-started', null));
    for (const [step, progress] of [25, 50, 75, 100].entries())
      answer(() => emit('sync-progress', { progress }), 600 + step * 400);
    answer(() => emit('sync-finished', null), 2200);
  },

  getHistoryActivityV2: reading('ACTIVITY', 'history-activity-v2', (days, isHeld, watch) => {
    // An exercise whose type has no code on this model is left out.
    const lived = days
      .flatMap(({ exercises }) => exercises)
      .map((exercise) => ({ ...exercise, type: watch.exerciseCode(exercise.type) }))
      .filter(({ type, startDate }) => type !== undefined && isHeld(dayjs(startDate).valueOf()));
    // The exercises from memory need no check against deletions, because `erase` takes them out of
    // the list itself.
    return { historyactivity: [...lived, ...watch.memory.exercises] };
  }),
  getHistoryActivityMonitor: reading('ACTIVITY_MONITOR', 'history-activity-monitor', (days, isHeld) => ({
    historyActivityMonitor: days.map((day) =>
      historyDay(day, day.hours, isHeld, ({ activeCalories, exerciseMinutes, steps }) => ({
        activityCaloriesValue: activeCalories,
        exerciseTimeValue: exerciseMinutes,
        stepCountValue: steps,
      })),
    ),
  })),
  getHistoryCalorie: reading('CALORIE', 'history-calorie', (days, isHeld) => ({
    historyCalorie: days.map((day) =>
      historyDay(day, day.hours, isHeld, ({ restCalories, activeCalories }) => ({
        restCaloriesValue: restCalories,
        activityCaloriesValue: activeCalories,
      })),
    ),
  })),
  getHistoryHeartRate: reading('HEART_HERT', 'history-heart-rate', (days, isHeld) => ({
    historyheartrate: days.map((day) => historyDay(day, day.heartRate, isHeld, averaged)),
  })),
  getHistoryStress: reading('STRESS', 'history-stress', (days, isHeld) => ({
    historystress: days.map((day) => historyDay(day, day.stress, isHeld, averaged)),
  })),
  getHistorySpO2: reading('SPO2', 'history-spo2', (days, isHeld) => ({
    historyspo2: days.map((day) => ({
      date: dateOf(day),
      items: day.oxygen
        .filter(({ at }) => isHeld(at))
        .map(({ at, value }) => ({ date: textOf(at), spo2Value: value })),
    })),
  })),
  getHistoryPedometer: reading('PEDOMETER', 'history-pedometer', tellSteps),
  getLiveData: reading('PEDOMETER', 'history-pedometer', tellSteps),
  getHistorySleep: reading('SLEEP', 'history-sleep', (days, isHeld, { knowsRemSleep }) => ({
    historysleep: days
      .flatMap(({ night }) => (night && isHeld(night.end) ? night : []))
      .map((night) => (knowsRemSleep ? night : withoutRem(night)))
      .map((night) => ({
        date: textOf(night.end),
        sleep: {
          lightSleepMinutes: minutesIn(night, LIGHT),
          deepSleepMinutes: minutesIn(night, DEEP),
          remSleepMinutes: minutesIn(night, REM),
          wakeUpMinutes: minutesIn(night, WAKE_UP),
          totalSleepMinutes: minutesIn(night, LIGHT, DEEP, REM),
          sleepScore: night.score,
          breathQuality: 92,
          awrrStatus: 1,
          items: night.phases.map(({ start, end, stage }) => ({
            startItem: textOf(start),
            endItem: textOf(end),
            typeItem: stage,
          })),
          respiratoryRateItems: night.breathing.map(({ at, value }) => ({ date: textOf(at), value })),
        },
      })),
  })),

  deletedSavedData: (registeredAt, category) =>
    answer((watch) => taped(`deletion ${category}`, () => erase(watch, registeredAt, category))),
} satisfies Partial<NativeWatchModule>;

/**
 * Serves both the history and the live question, so the two give the same totals. A deleted day is
 * missing altogether and not told as zero.
 */
function tellSteps(days: LifeDay[], isHeld: IsHeld) {
  return {
    historypedometer: days
      .filter((day) => isHeld(midnightOf(day.date)))
      .map((day) => ({
        date: dateOf(day),
        pedometer: sum(day.hours.map(({ steps }) => steps)),
        calorie: sum(day.hours.map(({ activeCalories }) => activeCalories)),
        distance: sum(day.hours.map(({ meters }) => meters)),
      })),
  };
}

function erase({ memory }: PairedWatch, registeredAt: string[], category: number) {
  // Older moments can be forgotten, since `lastDays` no longer reaches them: on the 10th this is
  // the start of the 3rd, while the days told begin with the 4th at the earliest.
  const oldest = dayjs().subtract(DAYS_HELD, 'day').startOf('day').valueOf();
  const moments = registeredAt.map((text) => dayjs(text).valueOf());
  // The limit holds for the new moments too, and a text that is no date becomes NaN, which fails
  // the comparison and is dropped.
  memory.deleted[category] = [...(memory.deleted[category] ?? []), ...moments].filter((at) => at >= oldest);
  // Compared as moments and not as texts, so the same start written with another offset still
  // matches.
  if (category === deletedCategory.ACTIVITY)
    memory.exercises = memory.exercises.filter(
      ({ startDate }) => !moments.includes(dayjs(startDate).valueOf()),
    );
  remember();
}
