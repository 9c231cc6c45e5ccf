/*
 * Makes up a day's exercise from the date and a seed. `exercisesOn` picks a habit of the weekday,
 * and `exercise` draws its length, pace and heart rates, then has `exerciseFigures` work out the
 * summary. All draws come from one sequence, so adding, removing or moving one changes the values
 * drawn after it.
 */
import { activityTypes } from '@/bridge/codes';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { type Effort, exerciseFigures, HIGHEST_BPM, POOL_METERS } from './exerciseFigures';
import { mean, sum } from './figures';
import { MINUTE, weekdayOf } from './moments';
import { placeInPark } from './parkRoute';
import { type SeededRandom, seededRandom } from './seededRandom';
import { midnightOf } from './timeZones';

const SECONDS_BETWEEN_PLACES = 10;

/** An exercise as a watch records it; its type is one of `activityTypes`. */
export interface LifeExercise extends LiveActivitySnapshot {
  type: number;
  startDate: string;
  secondsDuration: number;
  calories: number;
  steps: number;
  bpmList: number[];
  watchDistanceInMeters: number;
}

interface Sport extends Effort {
  type: number;
  /** Kilometres, or minutes for a sport that leads nowhere. */
  amount: [number, number];
  /** Seconds for a kilometre. */
  pace?: [number, number];
  /**
   * Decides whether there are locations, an altitude and a VO2 max, and whether the phone can be
   * the origin.
   */
  inPark?: boolean;
  bpm: number;
  /** How far the heart rate swings between effort and rest. */
  swing: number;
}

const SPORTS = {
  run: {
    type: activityTypes.run,
    amount: [4.2, 7.5],
    pace: [335, 375],
    inPark: true,
    bpm: 154,
    swing: 4,
    caloriesPerMinute: 10.5,
    stepsPerMinute: 164,
  },
  ride: {
    type: activityTypes.cycling,
    amount: [14, 24],
    pace: [172, 205],
    inPark: true,
    bpm: 134,
    swing: 8,
    caloriesPerMinute: 7.8,
    stepsPerMinute: 0,
  },
  swim: {
    type: activityTypes.poolSwimming,
    amount: [0.9, 1.5],
    pace: [1380, 1560],
    bpm: 138,
    swing: 7,
    caloriesPerMinute: 8.6,
    stepsPerMinute: 0,
  },
  gym: {
    type: activityTypes.fitness,
    amount: [42, 62],
    bpm: 116,
    swing: 18,
    caloriesPerMinute: 5.9,
    stepsPerMinute: 22,
  },
} satisfies Record<string, Sport>;

/** What the week holds by weekday, from Sunday: the sport, how often it comes to it, and the minute of the day. */
const HABITS: Partial<Record<number, [sport: keyof typeof SPORTS, chance: number, minute: number][]>> = {
  1: [['gym', 0.5, 18 * 60 + 40]],
  2: [['run', 1, 6 * 60 + 55]],
  4: [['swim', 0.6, 12 * 60 + 10]],
  6: [
    ['ride', 0.5, 9 * 60 + 20],
    ['run', 1, 9 * 60 + 20],
  ],
};

const meanBpm = (values: number[]) => Math.round(mean(values));

function heartRates({ bpm, swing }: Sport, minutes: number, { between }: SeededRandom) {
  // Drawn once, so the whole exercise lies a little above or below the sport's usual rate.
  const form = between(-4, 4);
  return Array.from({ length: minutes }, (_, minute) => {
    // Approaches 1 as the minutes pass: about 0.25 for the first value and 0.94 for the tenth. A
    // run at 154 bpm thus begins near 101 rather than at full effort.
    const warmUp = 1 - Math.exp(-(minute + 1) / 3.5);
    // A wave between effort and rest, on top of a slow rise of up to 6 bpm by the end.
    const effort = swing * Math.sin(minute / 1.9) + (6 * minute) / minutes;
    return Math.min(HIGHEST_BPM, Math.round(84 + (bpm + form + effort - 84) * warmUp + between(-2, 2)));
  });
}

function splitsOf(km: number, pace: [number, number], { between }: SeededRandom) {
  const usualPace = between(...pace);
  // The last split takes what is left: 5.3 km make five splits of 1 km and one of 0.3.
  return Array.from({ length: Math.ceil(km) }, (_, index) => {
    const distanceInKm = Math.min(1, km - index);
    const secondsPerKm = usualPace * between(0.96, 1.04);
    // The pace stays that of a full kilometre, and only the duration shrinks: 0.3 km at 350 s/km
    // take 105 seconds.
    return { distanceInKm, secondsPerKm, secondsDuration: Math.round(secondsPerKm * distanceInKm) };
  });
}

function locationsOf(meters: number, seconds: number, { between }: SeededRandom) {
  const speed = meters / seconds;
  // One more than the intervals, for the place at the start: 1805 seconds give 181 places, the
  // last at 1800.
  return Array.from({ length: Math.floor(seconds / SECONDS_BETWEEN_PLACES) + 1 }, (_, index) => {
    const { latitude, longitude, altitude } = placeInPark(index * SECONDS_BETWEEN_PLACES * speed);
    // Scatters each place by up to about two metres, as a real receiver would.
    return {
      latitude: latitude + between(-0.00002, 0.00002),
      longitude: longitude + between(-0.00002, 0.00002),
      accuracy: Math.round(between(3, 8)),
      speed: speed * between(0.94, 1.06),
      altitude,
    };
  });
}

function exercise(sport: Sport, start: number, random: SeededRandom): LifeExercise {
  const amount = random.between(...sport.amount);
  const splits = sport.pace ? splitsOf(amount, sport.pace, random) : [];
  // With a pace, the duration is the sum of the rounded splits, so the kilometres add up exactly
  // to the whole.
  const secondsDuration = sport.pace
    ? sum(splits.map((split) => split.secondsDuration))
    : Math.round(amount * 60);
  const distance = sport.pace ? Math.round(amount * 1000) : 0;
  const isInPool = sport.type === activityTypes.poolSwimming;
  // A pool allows only whole lengths: 1234 m become 1225.
  const meters = isInPool ? Math.round(distance / POOL_METERS) * POOL_METERS : distance;
  // A minute that was only begun gets no value: 2000 seconds give 33.
  const bpmList = heartRates(sport, Math.floor(secondsDuration / 60), random);
  const measured = {
    type: sport.type,
    startDate: new Date(start).toISOString(),
    secondsDuration,
    meters,
    bpmList,
    locationEnabled: Boolean(sport.inPark),
  };
  let minute = 0;

  return {
    ...exerciseFigures(measured, sport),
    activityOrigin: sport.inPark && random.chance(0.3) ? 'Phone' : 'Watch',
    altitudeInMeters: sport.inPark ? 744 : 0,
    paceByKm: splits.map((split) => {
      // Stays within the list, because a last split can begin after the final whole minute.
      const firstMinute = Math.min(Math.floor(minute), bpmList.length - 1);
      minute += split.secondsDuration / 60;
      // `slice` cuts off the fraction of its end. A first split of 350 seconds ends at minute 5.83
      // and takes values 0 to 4, and the next begins with 5. Taking at least one value keeps a
      // very short split from averaging nothing.
      return {
        averageBpm: meanBpm(bpmList.slice(firstMinute, Math.max(firstMinute + 1, minute))),
        distanceInKm: Math.round(split.distanceInKm * 100) / 100,
        minutesPace: Math.floor(split.secondsPerKm / 60),
        secondsPace: Math.floor(split.secondsPerKm % 60),
        secondsDuration: split.secondsDuration,
      };
    }),
    vo2Max: sport.inPark ? Math.round(random.between(42, 46)) : 0,
    ...(sport.inPark && { locations: locationsOf(meters, secondsDuration, random) }),
  };
}

/** Two to four a week. */
export function exercisesOn(date: string, seed: string): LifeExercise[] {
  const random = seededRandom(`${seed} exercise ${date}`);
  const midnight = midnightOf(date);
  // The first habit whose chance comes up wins, so a day has one exercise at most. On Saturday the
  // ride is tried first, and the run, with a chance of 1, takes its place otherwise.
  const habit = HABITS[weekdayOf(date)]?.find(([, chance]) => random.chance(chance));
  if (!habit) return [];
  const [sport, , minute] = habit;
  // Starts on a whole minute, from 15 before to 25 after the usual one: a run planned for 6:55
  // begins between 6:40 and 7:20.
  return [exercise(SPORTS[sport], midnight + Math.round(minute + random.between(-15, 25)) * MINUTE, random)];
}
