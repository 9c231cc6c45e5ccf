import { formatKilometers } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import { sportPlan } from '@/assetsV2/sportsPlan';
import type { ActivityInfoProps } from '@/components/exercise/ActivityInfo';
import { formatActivityPace } from '@/components/exercise/formatActivityPace';
import { itemGenerators as liveItems } from '@/components/exercise/itemGenerators';
import { formatSecondsToHourMinuteSecond } from '@/core/time';
import type { AppActivity } from '@/exercise/AppActivity';
import { ACTIVITY_INFO_TYPE as METRIC } from '@/exercise/metrics/infoTypes';

const STROKE_STYLES = ['Outros', 'Estilo Livre', 'Nado de Peito', 'Nado de Costas', 'Borboleta'];

/** Halves go up: `toFixed` alone makes 1.00 of 1.005. */
const withTwoDecimals = (value: number) =>
  (Math.round(Number((100 * value).toPrecision(12))) / 100).toFixed(2);

type Generator = (activity: AppActivity) => ActivityInfoProps;

/** A metric that looks as it did during the exercise. */
const asLive =
  (metric: METRIC, read: (activity: AppActivity) => string | number): Generator =>
  (activity) => ({ ...liveItems[metric]?.(null), value: read(activity) });

/** What the summary shows of each metric. */
export const itemGenerators: Record<METRIC, Generator> = {
  [METRIC.TIME]: asLive(METRIC.TIME, ({ secondsDuration = 0 }) =>
    formatSecondsToHourMinuteSecond(secondsDuration),
  ),
  [METRIC.DISTANCE]: asLive(METRIC.DISTANCE, ({ distanceMeters = 0 }) => formatKilometers(distanceMeters)),
  [METRIC.CALORIES]: asLive(METRIC.CALORIES, ({ calories = 0 }) => calories),
  [METRIC.AVERAGE_BPM]: asLive(METRIC.AVERAGE_BPM, ({ averageBpm = 0 }) => averageBpm),
  [METRIC.STEPS]: asLive(METRIC.STEPS, ({ steps = 0 }) => steps),
  [METRIC.ALTITUDE]: asLive(METRIC.ALTITUDE, ({ altitudeInMeters }) =>
    altitudeInMeters === undefined ? '0' : withTwoDecimals(altitudeInMeters),
  ),
  [METRIC.STEP_SIZE]: asLive(METRIC.STEP_SIZE, ({ distanceMeters = 0, steps }) =>
    steps ? Math.round((100 * distanceMeters) / steps) : 0,
  ),
  [METRIC.AVERAGE_PACE]: asLive(METRIC.AVERAGE_PACE, ({ minutesAveragePace, secondsAveragePace }) =>
    formatActivityPace(minutesAveragePace, secondsAveragePace),
  ),
  [METRIC.SPEED]: asLive(METRIC.SPEED, ({ speedKmH = 0 }) => withTwoDecimals(speedKmH).replace('.', ',')),
  [METRIC.BPM_INTERVAL]: asLive(METRIC.BPM_INTERVAL, ({ minBpm, maxBpm }) =>
    minBpm && maxBpm ? `${minBpm}-${maxBpm}` : '00-00',
  ),
  [METRIC.SWIMMING_STROKE_STYLE]: ({ swimmingStrokeStyle = 0 }) => ({
    iconSource: general.swimmingStroke,
    value: STROKE_STYLES[swimmingStrokeStyle] ?? '',
    name: 'Estilo de braçada',
    iconSize: 'big',
    fontSize: 'small',
  }),
  [METRIC.SWIMMING_TRIPS]: ({ tripsNumber = 0 }) => ({
    iconSource: general.swimmingLaps,
    value: tripsNumber,
    name: 'Voltas',
    iconSize: 'big',
  }),
  [METRIC.POOL_SIZE]: ({ poolSize = 0 }) => ({
    iconSource: general.poolSize,
    value: poolSize,
    name: 'Comprimento da piscina',
    iconSize: 'big',
  }),
  [METRIC.BPM_CONTROL]: (activity) => ({
    iconSource: sportPlan.hrControl,
    value: activity.sportPlan?.activityBpmControl ?? 0,
    sideLabel: '%',
    name: 'Controle de batimentos',
    iconSize: 'big',
  }),
  [METRIC.ELEVATION_GAIN]: ({ elevationGainInMeters = 0 }) => ({
    iconSource: general.elevationGain,
    value: Math.round(elevationGainInMeters),
    sideLabel: 'm',
    name: 'Ganho de elevação',
    iconSize: 'normal',
  }),
  [METRIC.STEPS_FREQUENCY]: ({ steps = 0, secondsDuration = 0 }) => ({
    iconSource: general.running,
    value: secondsDuration > 0 ? Math.round((60 * steps) / secondsDuration) : 0,
    name: 'Frequência média de passos',
    iconSize: 'big',
  }),
};
