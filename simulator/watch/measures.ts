import { activityTypes } from '@/bridge/codes';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { LAP_CLIMB_METERS, LAP_METERS, placeInPark } from '../life/parkRoute';

interface Effort {
  /** None for an exercise on the spot. */
  secondsPerKm?: number;
  bpm: number;
  caloriesPerMinute: number;
  stepsPerMinute: number;
}

const WALK: Effort = { secondsPerKm: 660, bpm: 108, caloriesPerMinute: 4.6, stepsPerMinute: 112 };
const RUN: Effort = { secondsPerKm: 348, bpm: 152, caloriesPerMinute: 10.5, stepsPerMinute: 164 };

/** By `activityTypes`. */
const EFFORTS: Partial<Record<number, Effort>> = {
  [activityTypes.walk]: WALK,
  [activityTypes.treadmillWalk]: WALK,
  [activityTypes.hiking]: { secondsPerKm: 900, bpm: 122, caloriesPerMinute: 6.4, stepsPerMinute: 104 },
  [activityTypes.run]: RUN,
  [activityTypes.treadmill]: RUN,
  [activityTypes.treadmillRunning]: RUN,
  [activityTypes.cycling]: { secondsPerKm: 178, bpm: 134, caloriesPerMinute: 7.8, stepsPerMinute: 0 },
};
const ON_THE_SPOT: Effort = { bpm: 121, caloriesPerMinute: 6.2, stepsPerMinute: 18 };

const RESTING_BPM = 78;
const HIGHEST_BPM = 187;
const SECONDS_BETWEEN_PLACES = 4;

const whole = (length: number) => Array.from({ length: Math.floor(length) }, (_, index) => index);

const bpmAt = (second: number, { bpm }: Effort) =>
  Math.round(bpm - (bpm - RESTING_BPM) * Math.exp(-second / 80) + 3 * Math.sin(second / 11));

/** The kilometres that somebody has done in so many seconds; the last one is under way. */
function kilometresAfter(seconds: number, secondsPerKm?: number) {
  const kilometres = [];
  for (let start = 0, pace: number; secondsPerKm && start < seconds; start += pace) {
    pace = Math.round(secondsPerKm * (1 + 0.05 * Math.sin(kilometres.length * 2.3)));
    const duration = Math.min(pace, seconds - start);
    kilometres.push({ start, duration, pace, share: duration / pace });
  }
  return kilometres;
}

const metersAfter = (seconds: number, secondsPerKm?: number) =>
  kilometresAfter(seconds, secondsPerKm).reduce((meters, { share }) => meters + share * 1000, 0);

function heartRateZones(bpmList: number[]) {
  const secondsAt = (zone: number) =>
    60 * bpmList.filter((bpm) => Math.floor((bpm / HIGHEST_BPM - 0.5) * 10) === zone).length;
  return {
    warmUpTime: secondsAt(0),
    fatBurningTime: secondsAt(1),
    aerobicExerciseTime: secondsAt(2),
    anaerobicExerciseTime: secondsAt(3),
    extremeExerciseTime: secondsAt(4),
  };
}

/** What a watch has measured so many seconds into an exercise; `type` is one of `activityTypes`. */
export function measuredAfter(seconds: number, type: number, locationEnabled: boolean): LiveActivitySnapshot {
  const effort = EFFORTS[type] ?? ON_THE_SPOT;
  const meters = metersAfter(seconds, effort.secondsPerKm);
  const speedKmH = seconds ? Math.round((meters / seconds) * 36) / 10 : 0;
  const secondsPerKm = meters ? Math.round((seconds / meters) * 1000) : 0;
  const bpmList = whole(seconds / 60 + 1).map((minute) => bpmAt(minute * 60, effort));
  const locations = locationEnabled
    ? whole(seconds / SECONDS_BETWEEN_PLACES + 1).map((index) => ({
        ...placeInPark(metersAfter(index * SECONDS_BETWEEN_PLACES, effort.secondsPerKm)),
        accuracy: 5,
        speed: speedKmH / 3.6,
      }))
    : [];
  return {
    secondsDuration: seconds,
    calories: Math.round((seconds / 60) * effort.caloriesPerMinute),
    steps: Math.round((seconds / 60) * effort.stepsPerMinute),
    averageBpm: bpmAt(seconds, effort),
    minBpm: Math.min(...bpmList),
    maxBpm: Math.max(...bpmList),
    bpmList,
    heartRateZones: heartRateZones(bpmList),
    locationEnabled,
    gpsDistanceInMeters: locationEnabled ? Math.round(meters) : 0,
    watchDistanceInMeters: Math.round(meters),
    gpsSpeedKmH: locationEnabled ? speedKmH : 0,
    watchSpeedKmH: speedKmH,
    altitudeInMeters: Math.round(locations.at(-1)?.altitude ?? 0),
    elevationGainInMeters: locationEnabled ? Math.round((meters / LAP_METERS) * LAP_CLIMB_METERS) : 0,
    minAveragePace: Math.floor(secondsPerKm / 60),
    secondsAveragePace: secondsPerKm % 60,
    paceByKm: kilometresAfter(seconds, effort.secondsPerKm).map(({ start, duration, pace, share }) => ({
      averageBpm: bpmAt(start + duration / 2, effort),
      distanceInKm: Math.round(share * 100) / 100,
      minutesPace: Math.floor(pace / 60),
      secondsPace: pace % 60,
      secondsDuration: duration,
    })),
    vo2Max: 43,
    aerobicTrainingEffect: Math.min(5, Math.round(seconds / 90) / 10),
    locations,
  };
}
