import type { LiveActivitySnapshot, RoutePoint } from '@/bridge/records';
import type { DeviceModel } from '@/core/constants/deviceModels';
import type { ActivityOrigin } from './ActivityOrigin';

export type AppLocation = RoutePoint;

/** Title and planned distance are known only right after the exercise. */
export type ExerciseSportPlan = NonNullable<LiveActivitySnapshot['sportPlan']> & {
  activityTitle?: string;
  distanceInMeters?: number;
};

/** What stays as the watch has reported it. */
type Reported = Pick<
  LiveActivitySnapshot,
  | 'startDate'
  | 'secondsDuration'
  | 'calories'
  | 'steps'
  | 'averageBpm'
  | 'minBpm'
  | 'maxBpm'
  | 'bpmList'
  | 'heartRateZones'
  | 'altitudeInMeters'
  | 'elevationGainInMeters'
  | 'locations'
  | 'vo2Max'
  | 'aerobicTrainingEffect'
  | 'recoveryTimeDate'
  | 'swimmingStrokeCount'
  | 'swimmingStrokeStyle'
  | 'tripsNumber'
  | 'poolSize'
>;

/** An exercise as the app shows it, whether the watch or the backend has told of it. */
export interface AppActivity extends Reported {
  /** The backend's; missing while it is only on the watch. */
  id?: string;
  /** The model that recorded it. */
  provider?: DeviceModel | null;
  /** That model's code of it. */
  exerciseType?: number;
  name?: string;
  /** What the user calls it. */
  customName?: string;
  exerciseOrigin?: ActivityOrigin;
  /** How hard it was, on the backend's scale; null while the user hasn't said. */
  effort?: number | null;
  distanceMeters?: number;
  speedKmH?: number;
  minutesAveragePace?: number;
  secondsAveragePace?: number;
  paceByKm?: Partial<NonNullable<LiveActivitySnapshot['paceByKm']>[number]>[];
  averageFrequency?: number;
  averageSwolf?: number;
  /** Of an exercise of a running plan. */
  sportPlan?: ExerciseSportPlan;
}
