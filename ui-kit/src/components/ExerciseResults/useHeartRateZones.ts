import type { PaletteKey } from '../../base';

type ZoneKey = 'warmUp' | 'fatBurning' | 'aerobic' | 'anaerobic' | 'extreme';

/** From the easiest to the hardest. The fractions are of what lies between the resting and the highest heart rate. */
export const ZONES: readonly { key: ZoneKey; from: number; to: number; color: PaletteKey }[] = [
  { key: 'warmUp', from: 0.5, to: 0.6, color: 'primaryColor' },
  { key: 'fatBurning', from: 0.6, to: 0.7, color: 'tertiaryColor' },
  { key: 'aerobic', from: 0.7, to: 0.8, color: 'heartRateZone' },
  { key: 'anaerobic', from: 0.8, to: 0.9, color: 'secondaryColor' },
  { key: 'extreme', from: 0.9, to: 1, color: 'heartRate' },
];

type HeartRateZone = {
  /** In beats per minute. */
  min: number;
  max: number;
  /** In minutes. */
  duration: number;
  /** Of the time in all zones. */
  percentage: number;
  /** How many samples lie in the zone, where they are counted. */
  bpmCountWithinRange: number;
};

export type HeartRateZones = Record<ZoneKey, HeartRateZone>;

/** The samples, which stand for equal parts of the exercise. */
export type BpmSamples = { useBpmList?: boolean; bpmList?: readonly number[]; secondsDuration?: number };

type HeartRateZonesInput = BpmSamples & {
  userMaxBpm: number;
  userRestingBpm?: number;
  warmUpTime: number;
  fatBurningTime: number;
  aerobicExerciseTime: number;
  anaerobicExerciseTime: number;
  extremeExerciseTime: number;
};

/** How long the heart beat in each zone: by the given minutes, or counted from the samples. */
export function useHeartRateZones({
  userMaxBpm,
  userRestingBpm = 0,
  useBpmList = false,
  bpmList = [],
  secondsDuration = 0,
  ...times
}: HeartRateZonesInput): HeartRateZones {
  const countsSamples = useBpmList && bpmList.length > 0 && secondsDuration > 0;
  const minutesOfSample = secondsDuration / 60 / bpmList.length;
  const minutesOf = {
    warmUp: times.warmUpTime,
    fatBurning: times.fatBurningTime,
    aerobic: times.aerobicExerciseTime,
    anaerobic: times.anaerobicExerciseTime,
    extreme: times.extremeExerciseTime,
  };
  const bpmAt = (fraction: number) => Math.round((userMaxBpm - userRestingBpm) * fraction + userRestingBpm);

  const zones = ZONES.map(({ key, from, to }) => {
    const [min, max] = [bpmAt(from), bpmAt(to)];
    const count = countsSamples ? bpmList.filter((bpm) => min <= bpm && bpm <= max).length : 0;
    const duration = countsSamples ? count * minutesOfSample : minutesOf[key] || 0;
    return { key, min, max, duration, bpmCountWithinRange: count };
  });
  const whole = zones.reduce((sum, { duration }) => sum + duration, 0);
  return Object.fromEntries(
    zones.map(({ key, ...zone }) => [key, { ...zone, percentage: whole && (100 * zone.duration) / whole }]),
  ) as HeartRateZones;
}
