import type { LiveActivitySnapshot } from '@/bridge/records';
import type { DeviceModel } from '@/core/constants/deviceModels';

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
  | 'paceByKm'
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
  exerciseOrigin?: 'Watch' | 'Phone';
  /** How hard it was, on the backend's scale; null while the user hasn't said. */
  effort?: number | null;
  distanceMeters?: number;
  speedKmH?: number;
  minutesAveragePace?: number;
  secondsAveragePace?: number;
  averageFrequency?: number;
  averageSwolf?: number;
  /** Of an exercise of a running plan; title and planned distance are known only right after it. */
  sportPlan?: LiveActivitySnapshot['sportPlan'] & { activityTitle?: string; distanceInMeters?: number };
}
