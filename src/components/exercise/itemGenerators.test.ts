/*
 * Checks the value that a metric's cell shows for a given snapshot, one row per case. The rows
 * cover a missing snapshot, GPS zeros that give way to the watch's values, and rounding.
 */
import type { LiveActivitySnapshot } from '@/bridge/records';
import { ACTIVITY_INFO_TYPE as METRIC } from '@/exercise/metrics/infoTypes';
import { itemGenerators } from './itemGenerators';

// For instance, 1005 m are 1.005 km and show as 1,01, and 100 m in 130 steps are 76.9 cm, shown as
// 77.
it.each<[keyof typeof METRIC, LiveActivitySnapshot | null, string | number]>([
  ['TIME', { secondsDuration: 3725 }, '01:02:05'],
  ['DISTANCE', null, '0,00'],
  ['DISTANCE', { gpsDistanceInMeters: 0, watchDistanceInMeters: 1500 }, '1,50'],
  ['DISTANCE', { gpsDistanceInMeters: 1005, watchDistanceInMeters: 1500 }, '1,01'],
  ['ALTITUDE', null, 0],
  ['ALTITUDE', { altitudeInMeters: 760.5 }, '760.50'],
  ['STEP_SIZE', { gpsDistanceInMeters: 100, steps: 0 }, 0],
  ['STEP_SIZE', { gpsDistanceInMeters: 100, steps: 130 }, 77],
  ['AVERAGE_PACE', null, `0'00"`],
  ['AVERAGE_PACE', { minAveragePace: 7 }, `7'00"`],
  ['AVERAGE_PACE', { minAveragePace: 6, secondsAveragePace: 5 }, `6'5"`],
  ['AVERAGE_PACE', { secondsAveragePace: 45 }, `0'45"`],
  ['SPEED', { gpsSpeedKmH: 0, watchSpeedKmH: 9.5 }, '9,50'],
  ['BPM_INTERVAL', { minBpm: 0, maxBpm: 150 }, '00-00'],
  ['BPM_INTERVAL', { minBpm: 90, maxBpm: 150 }, '90-150'],
])('shows %s of %j as %j', (metric, live, value) => {
  // Strict equality, so the number 0 and the string '0' are different answers.
  expect(itemGenerators[METRIC[metric]]?.(live).value).toBe(value);
});
