// The only place where the three forms of an exercise meet: the watch's ("core"), the backend's ("api") and the app's.

import { dayjs } from 'ui-kit/base';
import type { LiveActivitySnapshot } from '@/bridge/records';
import type { ApiActivity } from '@/core/backend/ApiActivity';
import { type DeviceModel, SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { Smartwatch } from '@/watch/Smartwatch';
import { getExerciseOrigin } from '../ActivityOrigin';
import type { AppActivity, ExerciseSportPlan } from '../AppActivity';
import { coveredMeters } from '../coveredMeters';
import { getActivityNameByProviderAndType, getDeviceModelFromSlug, hasDistance, isSwimming } from './lookups';

/** With what the app has added while it followed the exercise. */
export type FollowedActivity = LiveActivitySnapshot & {
  /** The backend's, after its upload. */
  id?: string | null;
  /** Of the watch that it was begun with: by now another one may be paired. */
  model?: DeviceModel | null;
};

const modelOf = ({ model }: FollowedActivity) => model ?? Smartwatch.getLastPairedDeviceModel();

const localDateTime = (moment?: string | null) => (moment ? dayjs(moment).format() : undefined);

/** To the millimetre, or 1.001 km would come out just short of 1001 m. */
const metersOf = (kilometers?: number | null) =>
  typeof kilometers === 'number' ? Math.round(kilometers * 1e6) / 1000 : undefined;

const appSwimmingOf = ({
  avgFrequency,
  avgSwolf,
  ...others
}: NonNullable<ApiActivity['records']['swimming']>) => ({
  averageFrequency: avgFrequency,
  averageSwolf: avgSwolf,
  swimmingStrokeCount: others.swimmingStrokeCount,
  swimmingStrokeStyle: others.swimmingStrokeStyle,
  tripsNumber: others.tripsNumber,
  poolSize: others.poolSize,
});

const planOf = ({ planType, activityBpmControl, sportPlanActionsResume }: ExerciseSportPlan) => ({
  planType,
  activityBpmControl,
  sportPlanActionsResume,
});

// From the backend to the app

export function mapApiActivityToAppActivity({ records, ...exercise }: ApiActivity): AppActivity {
  const { general, heart_rate, altitude, speed, pace } = records;
  const provider = getDeviceModelFromSlug(exercise.smart_watch_slug);
  const exerciseType = exercise.exercise_type;
  return {
    provider,
    effort: exercise.effort,
    id: exercise.id,
    startDate: localDateTime(exercise.registered_at),
    exerciseType,
    name: getActivityNameByProviderAndType(provider, exerciseType),
    exerciseOrigin: getExerciseOrigin(exercise.exercise_origin),
    customName: exercise.custom_name,
    averageBpm: heart_rate.bpm,
    minBpm: heart_rate.min,
    maxBpm: heart_rate.max,
    steps: records.steps.total,
    secondsDuration: records.duration.seconds,
    distanceMeters: metersOf(records.distance.meters),
    speedKmH: speed?.gpsAvgSpeed && speed.gpsAvgSpeed > 0 ? speed.gpsAvgSpeed : speed?.watchAvgSpeed,
    altitudeInMeters: altitude?.meters,
    elevationGainInMeters: altitude?.elevationGainInMeters,
    calories: records.calories.kcal,
    minutesAveragePace: pace.minutes,
    secondsAveragePace: pace.seconds,
    locations: records.geolocation,
    bpmList: heart_rate.values,
    heartRateZones: heart_rate.heartRateZones,
    paceByKm: pace.paceByKm?.map(({ minutes, seconds, ...split }) => ({
      ...split,
      minutesPace: minutes,
      secondsPace: seconds,
    })),
    aerobicTrainingEffect: general?.aerobicTrainingEffect,
    recoveryTimeDate: general?.recoveryTimeDate,
    vo2Max: records.spo2?.vo2Max,
    sportPlan: records.sportPlan,
    ...(isSwimming(exerciseType) && records.swimming && appSwimmingOf(records.swimming)),
  };
}

// From the watch to the app

export function mapCoreActivityToAppActivity(snapshot: FollowedActivity): AppActivity {
  const provider = modelOf(snapshot);
  return {
    provider,
    startDate: localDateTime(snapshot.startDate),
    exerciseType: snapshot.type,
    name: getActivityNameByProviderAndType(provider, snapshot.type),
    averageBpm: snapshot.averageBpm,
    steps: snapshot.steps,
    secondsDuration: snapshot.secondsDuration,
    distanceMeters: snapshot.gpsDistanceInMeters || snapshot.watchDistanceInMeters,
    speedKmH: snapshot.gpsSpeedKmH || snapshot.watchSpeedKmH,
    altitudeInMeters: snapshot.altitudeInMeters,
    elevationGainInMeters: snapshot.elevationGainInMeters,
    calories: snapshot.calories,
    minutesAveragePace: snapshot.minAveragePace,
    secondsAveragePace: snapshot.secondsAveragePace,
    locations: snapshot.locations,
    bpmList: snapshot.bpmList,
    heartRateZones: snapshot.heartRateZones,
    paceByKm: hasDistance(provider, snapshot.type) ? snapshot.paceByKm : undefined,
    aerobicTrainingEffect: snapshot.aerobicTrainingEffect,
    recoveryTimeDate: snapshot.recoveryTimeDate,
    vo2Max: snapshot.vo2Max,
    ...(isSwimming(snapshot.type) && appSwimmingOf(snapshot)),
  };
}

export const mapCoreActivityExtendedToAppActivity = (snapshot: FollowedActivity): AppActivity => ({
  ...mapCoreActivityToAppActivity(snapshot),
  id: snapshot.id ?? undefined,
  minBpm: snapshot.minBpm,
  maxBpm: snapshot.maxBpm,
});

export const mapCoreSportPlanToAppSportPlan = (
  sportPlan: LiveActivitySnapshot['sportPlan'],
  distanceInMeters?: number,
  activityTitle?: string,
): ExerciseSportPlan | undefined =>
  sportPlan ? { ...planOf(sportPlan), activityTitle, distanceInMeters } : undefined;

// From the watch to the backend

export function mapCoreActivityExtendedToApiActivity(snapshot: FollowedActivity): ApiActivity {
  const model = modelOf(snapshot);
  const meters = coveredMeters(snapshot) ?? null;
  const splits = hasDistance(model, snapshot.type) ? snapshot.paceByKm : undefined;
  return {
    smart_watch_slug: SMART_WATCH_SLUG[String(model)] ?? '',
    registered_at: dayjs(snapshot.startDate).toISOString(),
    exercise_type: snapshot.type,
    exercise_origin: snapshot.activityOrigin ?? '',
    records: {
      general: {
        aerobicTrainingEffect: snapshot.aerobicTrainingEffect,
        recoveryTimeDate: snapshot.recoveryTimeDate || undefined,
      },
      heart_rate: {
        bpm: snapshot.averageBpm,
        max: snapshot.maxBpm,
        min: snapshot.minBpm,
        values: snapshot.bpmList,
        heartRateZones: snapshot.heartRateZones,
      },
      steps: { total: snapshot.steps },
      duration: { seconds: snapshot.secondsDuration },
      distance: { meters: meters && meters / 1000 },
      altitude: {
        meters: snapshot.altitudeInMeters ?? 0,
        elevationGainInMeters: snapshot.elevationGainInMeters ?? 0,
      },
      speed: { watchAvgSpeed: snapshot.watchSpeedKmH, gpsAvgSpeed: snapshot.gpsSpeedKmH },
      calories: { kcal: snapshot.calories },
      pace: {
        minutes: snapshot.minAveragePace,
        seconds: snapshot.secondsAveragePace,
        paceByKm: splits?.map(({ averageBpm, distanceInKm, minutesPace, secondsPace, secondsDuration }) => ({
          averageBpm,
          distanceInKm,
          minutes: minutesPace,
          seconds: secondsPace,
          secondsDuration,
        })),
      },
      spo2: { vo2Max: snapshot.vo2Max },
      sportPlan: snapshot.sportPlan ? planOf(snapshot.sportPlan) : undefined,
      geolocation: snapshot.locations?.map(({ latitude, longitude, accuracy, speed, altitude }) => ({
        latitude,
        longitude,
        accuracy,
        speed,
        altitude,
      })),
      ...(isSwimming(snapshot.type) && {
        swimming: {
          avgFrequency: snapshot.avgFrequency,
          avgSwolf: snapshot.avgSwolf,
          swimmingStrokeCount: snapshot.swimmingStrokeCount,
          swimmingStrokeStyle: snapshot.swimmingStrokeStyle,
          tripsNumber: snapshot.tripsNumber,
          poolSize: snapshot.poolSize,
        },
      }),
    },
  };
}
