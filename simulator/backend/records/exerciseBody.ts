/*
 * Describes what the upload of an exercise must look like; exercises.ts hands it to `taking`,
 * which gives the handler the body in this form. The groups inside `records` are demanded even
 * when their figures are missing, except `sportPlan`, `geolocation` and `swimming`, which are
 * wrapped in `ifGiven`. The demand for `swimming` also carries a test of `exercise_type` against
 * the swimming types. A few figures are stricter than the rest: `distance.meters` may be null but
 * is not optional, and both figures of `altitude` must be numbers.
 */
import { HAS_SWIMMING_ATTRIBUTES_TYPES } from '@/core/constants/activities';
import {
  aMoment,
  aNumber,
  aNumberOrDigits,
  aText,
  aWatchMoment,
  type Demand,
  ifGiven,
  orNull,
} from '../demands';

/** A watch may leave out anything of an exercise; the groups around it are the app's, and always there. */
const ifMeasured = <const D extends Demand>(demand: D) => ifGiven(orNull(demand));

/**
 * The usual demand for a single figure: a number, null, or no member at all. Code that reads such
 * a figure has to cope with both null and undefined.
 */
const measured = ifMeasured(aNumber);

/** The body of an exercise's upload. */
export const EXERCISE = {
  smart_watch_slug: aText,
  registered_at: aMoment,
  exercise_type: ifMeasured(aNumberOrDigits),
  exercise_origin: aText,
  records: {
    general: { aerobicTrainingEffect: measured, recoveryTimeDate: ifMeasured(aWatchMoment) },
    heart_rate: {
      bpm: measured,
      max: measured,
      min: measured,
      values: ifMeasured([aNumber]),
      heartRateZones: ifMeasured({
        warmUpTime: measured,
        fatBurningTime: measured,
        aerobicExerciseTime: measured,
        anaerobicExerciseTime: measured,
        extremeExerciseTime: measured,
      }),
    },
    steps: { total: measured },
    duration: { seconds: measured },
    distance: { meters: orNull(aNumber) },
    altitude: { meters: aNumber, elevationGainInMeters: aNumber },
    speed: { watchAvgSpeed: measured, gpsAvgSpeed: measured },
    calories: { kcal: measured },
    pace: {
      minutes: measured,
      seconds: measured,
      paceByKm: ifMeasured([
        {
          averageBpm: measured,
          distanceInKm: measured,
          minutes: measured,
          seconds: measured,
          secondsDuration: measured,
        },
      ]),
    },
    spo2: { vo2Max: measured },
    sportPlan: ifGiven({
      planType: measured,
      activityBpmControl: measured,
      sportPlanActionsResume: ifMeasured([{ type: measured, time: measured, actionBpmControl: measured }]),
    }),
    geolocation: ifGiven([
      { latitude: measured, longitude: measured, accuracy: measured, speed: measured, altitude: measured },
    ]),
    swimming: ifGiven(
      {
        avgFrequency: measured,
        avgSwolf: measured,
        swimmingStrokeCount: measured,
        swimmingStrokeStyle: measured,
        tripsNumber: measured,
        poolSize: measured,
      },
      ({ exercise_type }) => HAS_SWIMMING_ATTRIBUTES_TYPES.some((type) => type === exercise_type),
    ),
  },
} as const;
