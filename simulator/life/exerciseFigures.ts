/*
 * Works out an exercise's summary from its duration, its distance and one heart rate a minute. The
 * rates of an `Effort` give calories and steps, while the rest follows from the measurements.
 * Nothing here is random, so the same input gives the same figures.
 */
import { activityTypes, swimmingStrokeStyleTypes } from '@/bridge/codes';
import { highest, lowest, mean } from './figures';
import { MINUTE } from './moments';
import { LAP_CLIMB_METERS, LAP_METERS } from './parkRoute';

export const HIGHEST_BPM = 187;
export const POOL_METERS = 25;

/** From half of the highest heart rate on, each zone is a tenth of it wide. */
const zoneOf = (bpm: number) => Math.min(4, Math.floor((bpm / HIGHEST_BPM - 0.5) * 10));

function heartRateZones(bpmList: number[]) {
  // Each value stands for 60 seconds. With 187 as the highest, 154 bpm falls into zone 3, and 187
  // itself is held in zone 4. Below 93.5 the zone is negative and counts nowhere, so the five
  // times can add up to less than the duration.
  const secondsIn = (zone: number) => 60 * bpmList.filter((bpm) => zoneOf(bpm) === zone).length;
  return {
    warmUpTime: secondsIn(0),
    fatBurningTime: secondsIn(1),
    aerobicExerciseTime: secondsIn(2),
    anaerobicExerciseTime: secondsIn(3),
    extremeExerciseTime: secondsIn(4),
  };
}

function swimming(meters: number) {
  // Only full lengths count: 1225 m are 49 laps and 833 strokes.
  const laps = Math.floor(meters / POOL_METERS);
  return {
    avgFrequency: 26,
    avgSwolf: 48,
    swimmingStrokeCount: laps * 17,
    swimmingStrokeStyle: swimmingStrokeStyleTypes.freeStyle,
    tripsNumber: laps,
    poolSize: POOL_METERS,
  };
}

export interface Effort {
  caloriesPerMinute: number;
  stepsPerMinute: number;
}

interface Measured {
  /** One of `activityTypes`. */
  type: number;
  startDate: string;
  secondsDuration: number;
  meters: number;
  /** One value a minute. */
  bpmList: number[];
  locationEnabled: boolean;
}

/** What a watch works out from what it has measured during an exercise. */
export function exerciseFigures(
  { type, startDate, secondsDuration, meters, bpmList, locationEnabled }: Measured,
  { caloriesPerMinute, stepsPerMinute }: Effort,
) {
  // Keeps its fraction: 2000 seconds at 10.5 calories a minute make 350. Recovery takes 25 minutes
  // for each of these and 480 more, so 1480 after an exercise of 40.
  const minutes = secondsDuration / 60;
  // The factor 36 and the division by 10 turn metres per second into km/h with one decimal: 5000 m
  // in 1800 s are 10 km/h. Without a duration it is 0, not a division by zero.
  const speedKmH = secondsDuration ? Math.round((meters / secondsDuration) * 36) / 10 : 0;
  // Rounded before it is split into minutes and seconds, so that the seconds never reach 60.
  const secondsPerKm = meters ? Math.round((secondsDuration / meters) * 1000) : 0;
  const byLocation = (figure: number) => (locationEnabled ? figure : 0);
  return {
    type,
    startDate,
    secondsDuration,
    calories: Math.round(caloriesPerMinute * minutes),
    steps: Math.round(stepsPerMinute * minutes),
    averageBpm: Math.round(mean(bpmList)),
    minBpm: lowest(bpmList),
    maxBpm: highest(bpmList),
    bpmList,
    heartRateZones: heartRateZones(bpmList),
    locationEnabled,
    gpsDistanceInMeters: byLocation(meters),
    watchDistanceInMeters: meters,
    gpsSpeedKmH: byLocation(speedKmH),
    watchSpeedKmH: speedKmH,
    elevationGainInMeters: byLocation(Math.round((meters / LAP_METERS) * LAP_CLIMB_METERS)),
    minAveragePace: Math.floor(secondsPerKm / 60),
    secondsAveragePace: secondsPerKm % 60,
    aerobicTrainingEffect: Math.round(10 * Math.min(5, (minutes / 30) * (mean(bpmList) / 55))) / 10,
    recoveryTimeDate: new Date(Date.parse(startDate) + (minutes * 25 + 480) * MINUTE).toISOString(),
    ...(type === activityTypes.poolSwimming && swimming(meters)),
  };
}
