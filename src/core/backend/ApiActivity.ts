import { heartRateZones, planResume, routePoint, swimming } from '@/bridge/records';
import { figure, measure, moment, nullable, optional, type Shaped, text } from '@/bridge/shape';

/** An exercise as the backend takes and answers it. */
export const apiActivity = {
  /** Null for an exercise without a watch. */
  smart_watch_slug: nullable(text),
  /** When it began, which is also what the backend knows it again by. */
  registered_at: optional(moment),
  /** The model's code of it. */
  exercise_type: measure,
  exercise_origin: optional(text),
  // In answers only.
  id: optional(text),
  /** Null while its user hasn't said. */
  effort: nullable(figure),
  custom_name: optional(text),
  records: {
    heart_rate: {
      bpm: measure,
      max: measure,
      min: measure,
      values: optional([figure]),
      heartRateZones: optional(heartRateZones),
    },
    steps: { total: measure },
    duration: { seconds: measure },
    /** Kilometres, in spite of the name. */
    distance: { meters: nullable(figure) },
    calories: { kcal: measure },
    pace: {
      minutes: measure,
      seconds: measure,
      paceByKm: optional([
        {
          averageBpm: measure,
          distanceInKm: measure,
          minutes: measure,
          seconds: measure,
          secondsDuration: measure,
        },
      ]),
    },
    general: optional({ aerobicTrainingEffect: measure, recoveryTimeDate: optional(moment) }),
    altitude: optional({ meters: measure, elevationGainInMeters: measure }),
    /** Kilometres an hour. */
    speed: optional({ watchAvgSpeed: measure, gpsAvgSpeed: measure }),
    spo2: optional({ vo2Max: measure }),
    sportPlan: optional(planResume),
    geolocation: optional([routePoint]),
    swimming: optional(swimming),
  },
} as const;

export type ApiActivity = Shaped<typeof apiActivity>;
