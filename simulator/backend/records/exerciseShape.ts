/*
 * Builds the form of an exercise's upload out of the pieces from shapes. Single figures are mostly
 * lenient, while the groups that hold them are plain objects and so required. Three groups are
 * optional as a whole: `sportPlan`, `geolocation` and `swimming`, the last with a condition that
 * looks at the `exercise_type` of the body. Where `optional` is missing around a member, that is a
 * stricter rule: `distance.meters` has to be there though it may be null, and the `altitude`
 * figures allow neither.
 */
import { HAS_SWIMMING_ATTRIBUTES_TYPES } from '@/core/constants/activities';
import { figure, figureOrDigits, moment, nullable, optional, type Shape, text, watchMoment } from '../shapes';

/** A watch may leave out anything of an exercise; the groups around it are the app's, and always there. */
const ifMeasured = <const S extends Shape>(shape: S) => optional(nullable(shape));

/**
 * Shared by the many figures that a watch may not deliver. Both wrappers matter: `nullable` admits
 * an explicit null, `optional` a member that is left out.
 */
const measured = ifMeasured(figure);

/** The body of an exercise's upload. */
export const EXERCISE = {
  smart_watch_slug: text,
  registered_at: moment,
  exercise_type: ifMeasured(figureOrDigits),
  exercise_origin: text,
  records: {
    general: { aerobicTrainingEffect: measured, recoveryTimeDate: ifMeasured(watchMoment) },
    heart_rate: {
      bpm: measured,
      max: measured,
      min: measured,
      values: ifMeasured([figure]),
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
    distance: { meters: nullable(figure) },
    altitude: { meters: figure, elevationGainInMeters: figure },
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
    sportPlan: optional({
      planType: measured,
      activityBpmControl: measured,
      sportPlanActionsResume: ifMeasured([{ type: measured, time: measured, actionBpmControl: measured }]),
    }),
    geolocation: optional([
      { latitude: measured, longitude: measured, accuracy: measured, speed: measured, altitude: measured },
    ]),
    swimming: optional(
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
