/*
 * Works out the records of an account whose history is a life's, instead of storing them.
 * `demonstrated` walks the days around a span, gets each as a `LifeDay` and turns it into records
 * through a table with one entry per kind. In heldRecords.ts, `held` mixes the result with what is
 * stored, and `upload` uses it to recognise what the account already has. Past days stay in a map
 * that outlives the request, while today is worked out anew at each call.
 */
import { dayjs } from 'ui-kit/base';
import { activityTypes } from '@/bridge/codes';
import { DEVICE_MODEL, SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { SLEEP_TYPE } from '@/core/constants/health';
import { dayOf, type LifeDay } from '../../life/dayOf';
import type { LifeExercise } from '../../life/exercisesOn';
import { sum } from '../../life/figures';
import { minutesIn, type Night } from '../../life/nightBefore';
import { midnightOf, noteTimeZone } from '../../life/timeZones';
import type { RouteContext } from '../routes';
import { DAY, type Span, TO_NOON } from './periods';
import type { HeldExercise, HeldNight, HeldRecords, RecordKind } from './recordKinds';

/**
 * Twelve weeks, 84 days, counted back from the day on which the account began.
 */
const DAYS_BEFORE = 12 * 7;
/** So many days before the account began nobody wore the watch. */
const DAYS_WITHOUT_WATCH = [17, 18, 44];

/** The app uploads these on the day after. */
const HELD_BACK_TODAY: RecordKind[] = ['steps', 'sleep'];

interface Demonstration {
  since: number;
}

/** For an account whose history is a life's: only its beginning is kept, the records are worked out. */
export const demonstrationRecords = (since = Date.now()): { demonstration: Demonstration } => ({
  demonstration: { since },
});

const { LIGHT, DEEP, REM, WAKE_UP } = SLEEP_TYPE;

/**
 * A night's moment is its end, so it belongs to the day of waking. Time awake is left out of the
 * total: 240 light, 90 deep and 60 REM minutes with 15 awake make 390.
 */
const nightHeld = (night: Night): HeldNight => ({
  ...night,
  at: night.end,
  minutes: {
    total: minutesIn(night, LIGHT, DEEP, REM),
    light: minutesIn(night, LIGHT),
    deep: minutesIn(night, DEEP),
    rem: minutesIn(night, REM),
    awake: minutesIn(night, WAKE_UP),
  },
});

/**
 * The effort is guessed from the average pulse in steps of 14 beats and held between 1 and 6: 132
 * bpm gives 42 / 14 = 3, and a missing average ends at 1. Routes and swimming figures are spread
 * in conditionally, so without them the member is absent and not undefined.
 */
const exerciseHeld = (exercise: LifeExercise): HeldExercise => ({
  at: Date.parse(exercise.startDate),
  smart_watch_slug: SMART_WATCH_SLUG[DEVICE_MODEL.KOVA_VESK_GPS] ?? '',
  // This model has a code of its own for the gym.
  exercise_type: exercise.type === activityTypes.fitness ? activityTypes.gymWorkout : exercise.type,
  exercise_origin: exercise.activityOrigin ?? '',
  effort: Math.max(1, Math.min(6, Math.round(((exercise.averageBpm ?? 0) - 90) / 14))),
  records: {
    general: {
      aerobicTrainingEffect: exercise.aerobicTrainingEffect,
      recoveryTimeDate: exercise.recoveryTimeDate,
    },
    heart_rate: {
      bpm: exercise.averageBpm,
      max: exercise.maxBpm,
      min: exercise.minBpm,
      values: exercise.bpmList,
      heartRateZones: exercise.heartRateZones,
    },
    steps: { total: exercise.steps },
    duration: { seconds: exercise.secondsDuration },
    // In kilometres, whatever its name says.
    distance: { meters: exercise.watchDistanceInMeters / 1000 },
    altitude: {
      meters: exercise.altitudeInMeters,
      elevationGainInMeters: exercise.elevationGainInMeters,
    },
    speed: { watchAvgSpeed: exercise.watchSpeedKmH, gpsAvgSpeed: exercise.gpsSpeedKmH },
    calories: { kcal: exercise.calories },
    pace: {
      minutes: exercise.minAveragePace,
      seconds: exercise.secondsAveragePace,
      paceByKm: exercise.paceByKm?.map(({ minutesPace, secondsPace, ...split }) => ({
        ...split,
        minutes: minutesPace,
        seconds: secondsPace,
      })),
    },
    spo2: { vo2Max: exercise.vo2Max },
    ...(exercise.locations && { geolocation: exercise.locations }),
    ...(exercise.poolSize && {
      swimming: {
        avgFrequency: exercise.avgFrequency,
        avgSwolf: exercise.avgSwolf,
        swimmingStrokeCount: exercise.swimmingStrokeCount,
        swimmingStrokeStyle: exercise.swimmingStrokeStyle,
        tripsNumber: exercise.tripsNumber,
        poolSize: exercise.poolSize,
      },
    }),
  },
});

/**
 * The mapped type demands an entry for every `RecordKind`, so a new kind won't compile until it is
 * added here.
 */
const recordsOfDay: { [Kind in RecordKind]: (day: LifeDay) => HeldRecords[Kind][] } = {
  heartRate: ({ heartRate }) => heartRate,
  stress: ({ stress }) => stress,
  oxygen: ({ oxygen }) => oxygen,
  calories: ({ hours }) =>
    hours.map(({ at, restCalories, activeCalories }) => ({ at, rest: restCalories, active: activeCalories })),
  // No `stepsGoal` is set, so movement.ts falls back to the goal that comes with the query.
  movement: ({ hours }) =>
    hours.map(({ at, activeCalories, exerciseMinutes, steps }) => ({
      at,
      calories: activeCalories,
      exerciseMinutes,
      steps,
    })),
  // One record for the whole day, where most other kinds have several.
  steps: ({ date, hours }) => [
    {
      at: midnightOf(date) + TO_NOON,
      steps: sum(hours.map(({ steps }) => steps)),
      calories: sum(hours.map(({ activeCalories }) => activeCalories)),
      distance: sum(hours.map(({ meters }) => meters)),
    },
  ],
  // A day without a night gives an empty list, which adds nothing.
  sleep: ({ night }) => (night ? [nightHeld(night)] : []),
  exercises: ({ exercises }) => exercises.map(exerciseHeld),
};

const pastDays = new Map<string, LifeDay>();

/** The day as the watch's last sync brought it: the current hour is still missing. */
function syncedDay(date: string, now: Date) {
  // Today is cut off at the last full hour, at 14:00 when it is 14:35. It must not go into the
  // map, or it would stay frozen at that hour.
  if (dayjs(now).isSame(date, 'day')) return dayOf(date, dayjs(now).startOf('hour').valueOf());
  const day = pastDays.get(date) ?? dayOf(date, now.getTime());
  pastDays.set(date, day);
  return day;
}

/** The records that a demonstration account holds without having been sent them. */
export function demonstrated<Kind extends RecordKind>(
  { account, now }: RouteContext,
  kind: Kind,
  { from, to }: Span,
): HeldRecords[Kind][] {
  // Other accounts have no such member and get an empty list, which leaves them with their
  // uploaded records alone.
  const { demonstration } = account.records as Partial<ReturnType<typeof demonstrationRecords>>;
  if (!demonstration) return [];
  noteTimeZone();
  // Counting from the account's beginning and not from now keeps the gaps on the same dates as
  // time goes on.
  const beginning = dayjs(demonstration.since).startOf('day');
  const withoutWatch = DAYS_WITHOUT_WATCH.map((days) => beginning.subtract(days, 'day').valueOf());
  // Steps and sleep stop at today's midnight, the other kinds at the present moment.
  const end = HELD_BACK_TODAY.includes(kind) ? dayjs(now).startOf('day').valueOf() : now.getTime();

  const records: HeldRecords[Kind][] = [];
  // A day that was lived in another time zone reaches into its neighbours.
  const first = Math.max(from - DAY, beginning.subtract(DAYS_BEFORE, 'day').valueOf());
  // The span is widened by a day on both sides, so the result can hold records outside it; callers
  // that need the exact span filter again, as `held` does. An open end is bounded by `end`. Steps
  // of a calendar day keep `day` at midnight when the clocks change, which the comparison with
  // `withoutWatch` relies on.
  for (
    let day = dayjs(first).startOf('day');
    day.valueOf() < Math.min(to + DAY, end);
    day = day.add(1, 'day')
  )
    if (!withoutWatch.includes(day.valueOf()))
      records.push(...recordsOfDay[kind](syncedDay(day.format('YYYY-MM-DD'), now)));
  return records;
}
