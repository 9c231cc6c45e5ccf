import type { LiveActivitySnapshot, RoutePoint } from '@/bridge/records';

/** Any member may be missing or null. */
type Loose<Members> = { [Name in keyof Members]?: Members[Name] | null };

type Figures<Name extends string> = Loose<Record<Name, number>>;

export type ApiRoutePoint = Loose<RoutePoint>;

/** The groups that are always there. */
interface BasicRecords {
  heart_rate: Figures<'bpm' | 'max' | 'min'> &
    Loose<{ values: number[]; heartRateZones: LiveActivitySnapshot['heartRateZones'] }>;
  steps: Figures<'total'>;
  duration: Figures<'seconds'>;
  /** Kilometres, in spite of the name. */
  distance: Figures<'meters'>;
  calories: Figures<'kcal'>;
  pace: Figures<'minutes' | 'seconds'> &
    Loose<{ paceByKm: Figures<'averageBpm' | 'distanceInKm' | 'minutes' | 'seconds' | 'secondsDuration'>[] }>;
}

interface FurtherRecords {
  general: Loose<{ aerobicTrainingEffect: number; recoveryTimeDate: string }>;
  altitude: Figures<'meters' | 'elevationGainInMeters'>;
  /** Kilometres an hour. */
  speed: Figures<'watchAvgSpeed' | 'gpsAvgSpeed'>;
  spo2: Figures<'vo2Max'>;
  sportPlan: LiveActivitySnapshot['sportPlan'];
  geolocation: ApiRoutePoint[];
  swimming: Figures<
    'avgFrequency' | 'avgSwolf' | 'swimmingStrokeCount' | 'swimmingStrokeStyle' | 'tripsNumber' | 'poolSize'
  >;
}

/** An exercise as the backend takes and answers it. */
export type ApiActivity = Loose<{
  smart_watch_slug: string;
  /** When it began, which is also what the backend knows it again by. */
  registered_at: string;
  /** The model's code of it. */
  exercise_type: number | string;
  exercise_origin: string;
  // In answers only.
  id: string;
  effort: number;
  custom_name: string;
}> & { records: BasicRecords & Loose<FurtherRecords> };
