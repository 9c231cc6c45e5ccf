/*
 * Shows all five home cards for three sample days: an ordinary one, one with very long values, and
 * one without values or goals. `Cards` spreads a compact `Day` over the props of the cards and
 * derives what they want split or filled up. The times are worked out once, when the module loads.
 */
import { dayjs } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoActivityMonitorHomeCard } from './BrevanoActivityMonitorHomeCard';
import { BrevanoHeartRateHomeCard } from './BrevanoHeartRateHomeCard';
import { BrevanoSleepHomeCard } from './BrevanoSleepHomeCard';
import { BrevanoStepsHomeCard } from './BrevanoStepsHomeCard';
import { BrevanoStressHomeCard } from './BrevanoStressHomeCard';

type Day = {
  /**
   * Left out on the day without values, so the cards are also seen without a time.
   */
  timestamp?: number;
  /** Each a value and its goal. */
  calories: [number, number];
  /**
   * In minutes, while `movement` is in hours.
   */
  exercise: [number, number];
  movement: [number, number];
  steps: [number, number];
  /**
   * In minutes. `Cards` divides the first number among the stages.
   */
  sleep: [number, number];
  /**
   * The mean, given on its own and not derived from `rates`.
   */
  heartRate: number;
  /** The lowest and the highest of every two hours. */
  rates: number[][];
  stress: number;
};

// biome-ignore format: a day in few lines
const DAYS: Record<string, Day> = {
  'An afternoon': {
    timestamp: dayjs().hour(15).minute(5).valueOf(),
    calories: [250, 500], exercise: [20, 30], movement: [1, 12], steps: [2500, 5000], sleep: [425, 480], stress: 35,
    heartRate: 72, rates: [[55, 62], [54, 54], [56, 70], [62, 140], [70, 95], [], [68, 104], [72, 88]],
  },
  'Long values, of yesterday': {
    timestamp: dayjs().subtract(1, 'day').valueOf(),
    calories: [1234, 1000], exercise: [659, 120], movement: [16, 12], steps: [123456, 10000], sleep: [659, 450], stress: 99,
    heartRate: 128, rates: Array.from({ length: 12 }, (_, index) => [60 + 3 * index, 190 - 8 * index]),
  },
  'No values, no goals': {
    calories: [0, 0], exercise: [0, 0], movement: [0, 0], steps: [0, 0], sleep: [0, 0], stress: 0,
    heartRate: 0, rates: [],
  },
};

/**
 * Deep, light and REM sleep take 0.25, 0.55 and 0.2 of the night and so add up to all of it; time
 * awake is 0.05 on top. A night of 425 thus measures 446.25, below its goal of 480, while one of
 * 659 measures 691.95 and outgrows its goal of 450, so both scales of the sleep bar are seen.
 */
const Cards = ({ timestamp, calories, exercise, movement, steps, sleep, heartRate, rates, stress }: Day) => (
  <>
    <BrevanoActivityMonitorHomeCard
      timestamp={timestamp}
      totalCalories={calories[0]}
      caloriesGoal={calories[1]}
      totalExerciseTime={exercise[0]}
      totalExerciseHours={Math.floor(exercise[0] / 60)}
      totalExerciseMinutes={exercise[0] % 60}
      exerciseTimeGoal={exercise[1]}
      totalMovementTime={movement[0]}
      movementTimeGoal={movement[1]}
    />
    <BrevanoStepsHomeCard timestamp={timestamp} steps={steps[0]} todayStepGoal={steps[1]} />
    <BrevanoHeartRateHomeCard
      timestamp={timestamp}
      todayMean={heartRate}
      today12HoursData={Array.from({ length: 12 }, (_, index) => {
        // A day may list fewer than twelve pairs, or an empty one for a gap. Both become 0 and 0,
        // so the card still gets twelve buckets: the afternoon has a gap at index 5 and nothing
        // from index 8 on.
        const [min = 0, max = 0] = rates[index] ?? [];
        // The hours run from 0 to 22 in steps of two, and `value` is the midpoint: 55 and 62 give
        // 58.5.
        return { hour: 2 * index, min, max, value: (min + max) / 2 };
      })}
    />
    <BrevanoSleepHomeCard
      timestamp={timestamp}
      totalSleepMinutes={sleep[0]}
      deepSleepMinutes={0.25 * sleep[0]}
      lightSleepMinutes={0.55 * sleep[0]}
      remSleepMinutes={0.2 * sleep[0]}
      wakeUpMinutes={0.05 * sleep[0]}
      sleepGoalMinutes={sleep[1]}
      haveRemSleep
    />
    <BrevanoStressHomeCard timestamp={timestamp} averageStress={stress} />
  </>
);

export default function HomeCardsGallery() {
  return Object.entries(DAYS).map(([name, day]) => (
    <Example key={name} name={name}>
      <Cards {...day} />
    </Example>
  ));
}
