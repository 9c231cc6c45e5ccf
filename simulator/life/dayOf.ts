import { dayjs } from 'ui-kit/base';
import { SLEEP_TYPE } from '@/core/constants/health';
import { diary, type Exertion } from './diary';
import { exercisesOn, type LifeExercise } from './exercisesOn';
import { sum } from './figures';
import { HOUR, MINUTE, type Reading, weekdayOf } from './moments';
import { type Night, nightBefore } from './nightBefore';
import { type SeededRandom, seededRandom } from './seededRandom';
import { firstMomentOf, midnightOf } from './timeZones';

/** A mean with the lowest and the highest value behind it. */
export interface AverageReading extends Reading {
  min: number;
  max: number;
}

interface LifeHour {
  at: number;
  steps: number;
  meters: number;
  /** Kilocalories. */
  activeCalories: number;
  restCalories: number;
  exerciseMinutes: number;
}

/** What a watch has measured on a day, each list in the order of time. What hasn't happened yet is not in it. */
export interface LifeDay {
  /** "YYYY-MM-DD" */
  date: string;
  /** Every five minutes. */
  heartRate: AverageReading[];
  /** 1 to 99, every half hour. */
  stress: AverageReading[];
  /** Per cent of blood oxygen, every half hour. */
  oxygen: Reading[];
  /** The current hour is not over yet: it grows. */
  hours: LifeHour[];
  /** The sleep that ended this morning. */
  night?: Night;
  exercises: LifeExercise[];
}

const REST_CALORIES_PER_HOUR = 62;
const STEP_METERS = 0.71;
const STEP_CALORIES = 0.042;
const STEPS_PER_MINUTE = 110;
const BPM_ASLEEP = {
  [SLEEP_TYPE.DEEP]: 52,
  [SLEEP_TYPE.LIGHT]: 56,
  [SLEEP_TYPE.REM]: 61,
  [SLEEP_TYPE.WAKE_UP]: 68,
} as const;

/** Steps of each hour: to work, to lunch and home again, or a lazy Sunday. */
const WORKDAY_STEPS = [
  0, 0, 0, 0, 0, 0, 120, 780, 1350, 260, 210, 240, 980, 640, 220, 250, 230, 420, 1280, 690, 380, 240, 130, 20,
];
const SATURDAY_STEPS = [
  20, 0, 0, 0, 0, 0, 0, 0, 240, 420, 780, 1150, 620, 380, 540, 860, 720, 430, 380, 520, 640, 380, 210, 90,
];
const SUNDAY_STEPS = [
  30, 0, 0, 0, 0, 0, 0, 0, 0, 130, 260, 310, 240, 180, 90, 110, 480, 620, 260, 190, 150, 90, 40, 20,
];

/** Stress of each hour of a workday: it rises with the morning's meetings and again before the day's end. */
const WORKDAY_STRESS = [
  18, 16, 15, 15, 16, 18, 26, 36, 44, 52, 61, 66, 48, 45, 56, 64, 70, 62, 47, 38, 33, 29, 25, 21,
];

const clamp = (value: number, lowest: number, highest: number) =>
  Math.max(lowest, Math.min(highest, Math.round(value)));

interface Span {
  start: number;
  end: number;
}

function spanAt<Kind extends Span>(spans: Kind[], at: number) {
  for (const span of spans) if (at >= span.start && at < span.end) return span;
}

/** How a day goes, whether or not it is over. */
function planOf(date: string, seed: string) {
  const { between, chance } = seededRandom(`${seed} plan ${date}`);
  const tomorrow = dayjs(date).add(1, 'day').format('YYYY-MM-DD');
  const midnight = midnightOf(date);
  const weekday = weekdayOf(date);
  const night = nightBefore(date, seed);

  const charging = midnight + 20 * HOUR + Math.round(between(15, 60)) * MINUTE;
  const withoutWatch: Span[] = [{ start: charging, end: charging + 40 * MINUTE }];
  if (weekday === 0 && chance(0.4))
    withoutWatch.push({ start: midnight + 14 * HOUR, end: midnight + 18 * HOUR });

  return {
    midnight,
    start: firstMomentOf(date),
    end: firstMomentOf(tomorrow),
    isFree: weekday === 0 || weekday === 6,
    usualSteps: weekday === 0 ? SUNDAY_STEPS : weekday === 6 ? SATURDAY_STEPS : WORKDAY_STEPS,
    withoutWatch,
    night,
    asleep: [...night.phases, ...nightBefore(tomorrow, seed).phases],
    trainings: exercisesOn(date, seed).map((exercise) => {
      const start = Date.parse(exercise.startDate);
      return { exercise, start, end: start + exercise.secondsDuration * 1000 };
    }),
  };
}

type Plan = ReturnType<typeof planOf>;

const exertionOf = ({ exercise, start, end }: Plan['trainings'][number]): Exertion => {
  const minutes = (end - start) / MINUTE;
  const { steps, watchDistanceInMeters, calories } = exercise;
  return {
    start,
    end,
    perMinute: {
      steps: steps / minutes,
      meters: watchDistanceInMeters / minutes,
      calories: calories / minutes,
    },
  };
};

function hoursOf(
  { midnight, usualSteps, withoutWatch, trainings }: Plan,
  until: number,
  random: SeededRandom,
) {
  const exertions = [...trainings.map(exertionOf), ...diary.exertions];
  const hours: LifeHour[] = [];
  for (let at = midnight; at < until; at += HOUR) {
    const end = Math.min(at + HOUR, until);
    const passed = (end - at) / HOUR;
    const pace = (usualSteps[hours.length] ?? 0) * random.between(0.7, 1.3);
    const walked = spanAt(withoutWatch, at) ? 0 : pace * passed;
    const trained = (figure: (perMinute: Exertion['perMinute']) => number) =>
      sum(
        exertions.map((exertion) => {
          const overlap = Math.min(exertion.end, end) - Math.max(exertion.start, at);
          return (Math.max(0, overlap) / MINUTE) * figure(exertion.perMinute);
        }),
      );
    const exerciseMinutes = (pace > 900 ? walked / STEPS_PER_MINUTE : 0) + trained(() => 1);
    hours.push({
      at,
      steps: Math.round(walked + trained(({ steps }) => steps)),
      meters: Math.round(
        // Only what is done on foot counts.
        walked * STEP_METERS + trained(({ steps, meters }) => (steps ? meters : 0)),
      ),
      activeCalories: Math.round(walked * STEP_CALORIES + trained(({ calories }) => calories)),
      restCalories: Math.round(REST_CALORIES_PER_HOUR * passed),
      exerciseMinutes: Math.round(Math.min(exerciseMinutes, (end - at) / MINUTE)),
    });
  }
  return hours;
}

function readingsOf(plan: Plan, until: number, { between }: SeededRandom) {
  const heartRate: AverageReading[] = [];
  const stress: AverageReading[] = [];
  const oxygen: Reading[] = [];
  let mood = 0;
  for (let at = plan.midnight; at < until; at += 5 * MINUTE) {
    mood = mood * 0.85 + between(-2.4, 2.4);
    if (spanAt(plan.withoutWatch, at)) continue;
    const hour = Math.floor((at - plan.midnight) / HOUR);
    const stage = spanAt(plan.asleep, at)?.stage;
    const training = spanAt(plan.trainings, at);
    const trainingBpm = training?.exercise.bpmList[Math.floor((at - training.start) / MINUTE)];
    const awakeBpm = 68 + (plan.usualSteps[hour] ?? 0) / 70;
    const bpm = trainingBpm ?? clamp(stage ? BPM_ASLEEP[stage] + mood / 2 : awakeBpm + mood, 46, 120);
    const spread = stage ? 2 : 6;
    heartRate.push({
      at,
      value: bpm,
      min: bpm - Math.round(between(1, spread)),
      max: bpm + Math.round(between(1, spread)),
    });

    if ((at - plan.midnight) % (30 * MINUTE) !== 0) continue;
    const tension = plan.isFree ? 24 + 8 * Math.sin(hour / 3) : (WORKDAY_STRESS[hour] ?? 0);
    const level = clamp((stage ? 16 : tension) + mood * 3.5, 4, 96);
    stress.push({
      at,
      value: level,
      min: clamp(level - between(1, 9), 1, 99),
      max: clamp(level + between(1, 12), 1, 99),
    });
    oxygen.push({ at, value: clamp(between(95.6, 99.4) - (stage ? 1.4 : 0), 94, 99) });
  }
  return { heartRate, stress, oxygen };
}

/** The day of a person whose life the seed decides, as a watch knows it at the moment `now`. */
export function dayOf(date: string, now = Date.now(), seed = 'Marina'): LifeDay {
  const plan = planOf(date, seed);
  const until = Math.min(now, plan.end);
  const { heartRate, stress, oxygen } = readingsOf(plan, until, seededRandom(`${seed} readings ${date}`));
  const isLived = ({ at }: { at: number }) => at >= plan.start;
  return {
    date,
    heartRate: heartRate.filter(isLived),
    stress: stress.filter(isLived),
    oxygen: oxygen.filter(isLived),
    hours: hoursOf(plan, until, seededRandom(`${seed} hours ${date}`)).filter(isLived),
    // A journey to the east costs the night that it cuts into.
    ...(plan.start === plan.midnight && plan.night.end <= until && { night: plan.night }),
    exercises: plan.trainings
      .filter(({ start, end }) => start >= plan.start && end <= until)
      .map(({ exercise }) => exercise),
  };
}
