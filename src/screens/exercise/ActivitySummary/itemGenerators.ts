/*
 * Turns each metric into the props of one summary cell. Many cells reuse the generator of the live
 * exercise screen, called through an adapter that renames fields; the rest are built here from the
 * finished activity. The record's type demands an entry for every metric, so the list of cells can
 * call any of them without a check. Missing numbers fall back to 0, since a plan's cells are shown
 * without a look at their values.
 */
import { general } from '@/assetsV2/general';
import { sportPlan } from '@/assetsV2/sportsPlan';
import type { ActivityInfoProps } from '@/components/exercise/ActivityInfo';
import { itemGenerators as liveItems } from '@/components/exercise/itemGenerators';
import type { AppActivity } from '@/exercise/AppActivity';
import { ACTIVITY_INFO_TYPE as METRIC } from '@/exercise/metrics/infoTypes';

/**
 * The position in this list is the stroke's code, so the order must not change.
 */
const STROKE_STYLES = ['Outros', 'Estilo Livre', 'Nado de Peito', 'Nado de Costas', 'Borboleta'];

/** Halves go up: `toFixed` alone makes 1.00 of 1.005. */
const withTwoDecimals = (value: number) =>
  (Math.round(Number((100 * value).toPrecision(12))) / 100).toFixed(2);

type Generator = (activity: AppActivity) => ActivityInfoProps;

/**
 * The live generators are given distance and pace minutes under their own field names. For a
 * metric that has no live generator the spread of undefined leaves an empty object.
 */
const asLive =
  (metric: METRIC): Generator =>
  (activity) => ({
    ...liveItems[metric]?.({
      ...activity,
      watchDistanceInMeters: activity.distanceMeters,
      minAveragePace: activity.minutesAveragePace,
    }),
  });

/** What the summary shows of each metric: many look as they did during the exercise. */
export const itemGenerators: Record<METRIC, Generator> = {
  [METRIC.TIME]: asLive(METRIC.TIME),
  [METRIC.DISTANCE]: asLive(METRIC.DISTANCE),
  [METRIC.CALORIES]: asLive(METRIC.CALORIES),
  [METRIC.AVERAGE_BPM]: asLive(METRIC.AVERAGE_BPM),
  [METRIC.STEPS]: asLive(METRIC.STEPS),
  // The value stands after the spread, and so replaces the live one.
  [METRIC.ALTITUDE]: (activity) => ({
    ...asLive(METRIC.ALTITUDE)(activity),
    value: activity.altitudeInMeters === undefined ? '0' : withTwoDecimals(activity.altitudeInMeters),
  }),
  [METRIC.STEP_SIZE]: asLive(METRIC.STEP_SIZE),
  [METRIC.AVERAGE_PACE]: asLive(METRIC.AVERAGE_PACE),
  // A speed of 1.005 becomes 100.5 before rounding, then 101, and is shown as "1,01"; a missing
  // one is "0,00".
  [METRIC.SPEED]: (activity) => ({
    ...asLive(METRIC.SPEED)(activity),
    value: withTwoDecimals(activity.speedKmH ?? 0).replace('.', ','),
  }),
  [METRIC.BPM_INTERVAL]: asLive(METRIC.BPM_INTERVAL),
  // A missing style counts as code 0, "Outros"; a code beyond the list gives an empty text.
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
  // Outside a plan there is no control value, and the cell would show 0.
  [METRIC.BPM_CONTROL]: (activity) => ({
    iconSource: sportPlan.hrControl,
    value: activity.sportPlan?.activityBpmControl ?? 0,
    sideLabel: '%',
    name: 'Controle de batimentos',
    iconSize: 'big',
  }),
  // Whole metres: 1.4 shows as 1. Gains below 1 m are dropped earlier for exercises outside a
  // plan.
  [METRIC.ELEVATION_GAIN]: ({ elevationGainInMeters = 0 }) => ({
    iconSource: general.elevationGain,
    value: Math.round(elevationGainInMeters),
    sideLabel: 'm',
    name: 'Ganho de elevação',
    iconSize: 'normal',
  }),
  // Steps a minute: 6000 in 3730 seconds give 96.5, shown as 97. The check of the duration avoids
  // a division by 0 for a plan's exercise, which nothing has filtered before.
  [METRIC.STEPS_FREQUENCY]: ({ steps = 0, secondsDuration = 0 }) => ({
    iconSource: general.running,
    value: secondsDuration > 0 ? Math.round((60 * steps) / secondsDuration) : 0,
    name: 'Frequência média de passos',
    iconSize: 'big',
  }),
};
