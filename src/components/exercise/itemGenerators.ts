/*
 * Maps each metric to a function that makes its cell from a live snapshot: icon, name, unit and
 * formatted value. The functions keep no state and accept a missing snapshot, for which they show
 * zeros, so a grid can be drawn before the first data arrive.
 */
import { formatKilometers } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { formatSecondsToHourMinuteSecond } from '@/core/time';
import { ACTIVITY_INFO_TYPE as METRIC } from '@/exercise/metrics/infoTypes';
import type { ActivityInfoProps } from './ActivityInfo';
import { formatActivityPace } from './formatActivityPace';

type Snapshot = Omit<LiveActivitySnapshot, 'paceByKm'> | null | undefined;

/**
 * With || a GPS distance of 0 counts as missing too, so 0 m by GPS and 1500 m by the watch give
 * 1500.
 */
const distanceOf = (live: Snapshot) => live?.gpsDistanceInMeters || live?.watchDistanceInMeters || 0;

/** What a live exercise shows of each metric. Those that are missing are only known when it is over. */
export const itemGenerators: { [Metric in METRIC]?: (live: Snapshot) => ActivityInfoProps } = {
  [METRIC.TIME]: (live) => ({
    iconSource: general.greenWatch,
    value: formatSecondsToHourMinuteSecond(live?.secondsDuration ?? 0),
    name: 'Tempo',
  }),
  [METRIC.DISTANCE]: (live) => ({
    iconSource: general.yellowMarker,
    value: formatKilometers(distanceOf(live)),
    name: 'Distância',
    sideLabel: 'km',
  }),
  [METRIC.CALORIES]: (live) => ({
    iconSource: general.calorie,
    value: live?.calories ?? 0,
    name: 'Calorias ativas',
    iconSize: 'big',
  }),
  [METRIC.AVERAGE_BPM]: (live) => ({
    iconSource: general.heartRate,
    value: live?.averageBpm ?? 0,
    name: 'Batimentos',
    sideLabel: 'bpm',
    iconSize: 'big',
  }),
  [METRIC.STEPS]: (live) => ({
    iconSource: general.steps,
    value: live?.steps ?? 0,
    name: 'Passos',
    iconSize: 'big',
  }),
  // A known altitude becomes a string, 760.5 giving '760.50'; an unknown one is the number 0.
  [METRIC.ALTITUDE]: (live) => ({
    iconSource: general.altitude,
    value: live?.altitudeInMeters?.toFixed(2) ?? 0,
    name: 'Altitude',
    sideLabel: 'm',
    iconSize: 'big',
  }),
  // Metres times 100 over steps, in whole centimetres. Zero or unknown steps show 0 and are never
  // divided by.
  [METRIC.STEP_SIZE]: (live) => ({
    iconSource: general.stepSize,
    value: live?.steps ? Math.round((distanceOf(live) * 100) / live.steps) : 0,
    name: 'Tamanho do passo',
    sideLabel: 'cm',
    iconSize: 'small',
  }),
  [METRIC.AVERAGE_PACE]: (live) => ({
    iconSource: general.averagePace,
    value: formatActivityPace(live?.minAveragePace, live?.secondsAveragePace),
    name: 'Ritmo médio',
  }),
  // A GPS speed of 0 gives way to the watch's: 0 and 9.5 show as 9,50.
  [METRIC.SPEED]: (live) => ({
    iconSource: general.speed,
    value: (live?.gpsSpeedKmH || live?.watchSpeedKmH || 0).toFixed(2).replace('.', ','),
    name: 'Velocidade média',
    sideLabel: 'km/h',
    iconSize: 'small',
  }),
  // Both ends must be above zero, so 0 and 150 still show as 00-00.
  [METRIC.BPM_INTERVAL]: (live) => ({
    iconSource: general.heartRate,
    value: live?.minBpm && live.maxBpm ? `${live.minBpm}-${live.maxBpm}` : '00-00',
    name: 'Intervalo bpm',
  }),
};
