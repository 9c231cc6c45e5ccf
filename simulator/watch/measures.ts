/*
 * Works out what a watch would show at a given second of an exercise, from fixed figures for each
 * sport. Nothing is stored between calls: distance, pace and pulse are computed anew from the
 * elapsed seconds, so a gap between two calls loses nothing. Kilometres come first, the distance
 * is their sum, and the places follow from the distance.
 */
import { activityTypes } from '@/bridge/codes';
import type { LiveActivitySnapshot } from '@/bridge/records';
import type { Exertion } from '../life/diary';
import { type Effort, exerciseFigures } from '../life/exerciseFigures';
import { placeInPark } from '../life/parkRoute';

interface Sport extends Effort {
  /** None for an exercise on the spot. */
  secondsPerKm?: number;
  bpm: number;
}

const WALK: Sport = { secondsPerKm: 660, bpm: 108, caloriesPerMinute: 4.6, stepsPerMinute: 112 };
const RUN: Sport = { secondsPerKm: 348, bpm: 152, caloriesPerMinute: 10.5, stepsPerMinute: 164 };

/** By `activityTypes`. */
const SPORTS: Partial<Record<number, Sport>> = {
  [activityTypes.walk]: WALK,
  [activityTypes.treadmillWalk]: WALK,
  [activityTypes.hiking]: { secondsPerKm: 900, bpm: 122, caloriesPerMinute: 6.4, stepsPerMinute: 104 },
  [activityTypes.run]: RUN,
  [activityTypes.treadmill]: RUN,
  [activityTypes.treadmillRunning]: RUN,
  [activityTypes.cycling]: { secondsPerKm: 178, bpm: 134, caloriesPerMinute: 7.8, stepsPerMinute: 0 },
  [activityTypes.poolSwimming]: { secondsPerKm: 1470, bpm: 138, caloriesPerMinute: 8.6, stepsPerMinute: 0 },
};
/**
 * Used for every type without an entry above. Having no pace, it yields no kilometres and no
 * distance.
 */
const ON_THE_SPOT: Sport = { bpm: 121, caloriesPerMinute: 6.2, stepsPerMinute: 18 };

/** What a minute of one of `activityTypes` adds to the day's totals. */
export function figuresPerMinute(type: number): Exertion['perMinute'] {
  // Metres per minute are 60,000 divided by the seconds per kilometre: about 172 for a run at 348.
  const { stepsPerMinute, caloriesPerMinute, secondsPerKm } = SPORTS[type] ?? ON_THE_SPOT;
  return {
    steps: stepsPerMinute,
    meters: secondsPerKm ? 60_000 / secondsPerKm : 0,
    calories: caloriesPerMinute,
  };
}

const RESTING_BPM = 78;
const SECONDS_BETWEEN_PLACES = 4;

/**
 * Counts from 0, leaving out a broken rest: 5.5 gives 0 to 4. Callers add 1 so that the start is
 * included.
 */
const whole = (length: number) => Array.from({ length: Math.floor(length) }, (_, index) => index);

/**
 * Rises from rest towards the sport's level with a small ripple: a run has 78 at second 0 and 127
 * at second 80.
 */
const bpmAt = (second: number, { bpm }: Sport) =>
  Math.round(bpm - (bpm - RESTING_BPM) * Math.exp(-second / 80) + 3 * Math.sin(second / 11));

/** The kilometres that somebody has done in so many seconds; the last one is under way. */
function kilometresAfter(seconds: number, secondsPerKm?: number) {
  const kilometres = [];
  for (let start = 0, pace: number; secondsPerKm && start < seconds; start += pace) {
    // The pace depends only on the kilometre's number, so finished kilometres never change later.
    // A run takes 348 seconds for the first and 361 for the second; after 420 seconds, 72 of those
    // are done, a share of about 0.2.
    pace = Math.round(secondsPerKm * (1 + 0.05 * Math.sin(kilometres.length * 2.3)));
    const duration = Math.min(pace, seconds - start);
    kilometres.push({ start, duration, pace, share: duration / pace });
  }
  return kilometres;
}

const metersAfter = (seconds: number, secondsPerKm?: number) =>
  kilometresAfter(seconds, secondsPerKm).reduce((meters, { share }) => meters + share * 1000, 0);

interface Running {
  /** One of `activityTypes`. */
  type: number;
  startDate: string;
  locationEnabled: boolean;
}

/** What a watch has measured so many seconds into an exercise. */
export function measuredAfter(seconds: number, exercise: Running): LiveActivitySnapshot {
  const sport = SPORTS[exercise.type] ?? ON_THE_SPOT;
  const meters = Math.round(metersAfter(seconds, sport.secondsPerKm));
  const bpmList = whole(seconds / 60 + 1).map((minute) => bpmAt(minute * 60, sport));
  const locations = exercise.locationEnabled
    ? whole(seconds / SECONDS_BETWEEN_PLACES + 1).map((index) => ({
        ...placeInPark(metersAfter(index * SECONDS_BETWEEN_PLACES, sport.secondsPerKm)),
        accuracy: 5,
        speed: seconds ? meters / seconds : 0,
      }))
    : [];
  // The general figures are spread first, so the fields below win where both have one.
  return {
    ...exerciseFigures({ ...exercise, secondsDuration: seconds, meters, bpmList }, sport),
    // While the exercise runs, the app shows it as the present one.
    averageBpm: bpmAt(seconds, sport),
    altitudeInMeters: Math.round(locations.at(-1)?.altitude ?? 0),
    paceByKm: kilometresAfter(seconds, sport.secondsPerKm).map(({ start, duration, pace, share }) => ({
      averageBpm: bpmAt(start + duration / 2, sport),
      distanceInKm: Math.round(share * 100) / 100,
      minutesPace: Math.floor(pace / 60),
      secondsPace: pace % 60,
      secondsDuration: duration,
    })),
    vo2Max: exercise.locationEnabled ? 43 : 0,
    locations,
  };
}
