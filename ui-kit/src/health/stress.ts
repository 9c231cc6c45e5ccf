import type { PaletteKey } from '../base';

export enum STRESS_LEVEL {
  RELAXED = 0,
  LOW = 1,
  MEDIUM = 2,
  HIGH = 3,
}

/** In the order in which they are shown. */
export const STRESS_LEVELS = [
  STRESS_LEVEL.RELAXED,
  STRESS_LEVEL.LOW,
  STRESS_LEVEL.MEDIUM,
  STRESS_LEVEL.HIGH,
] as const;

/** Each of these is looked up by a level. */
export const STRESS_LABEL = ['Relaxado', 'Baixo', 'Médio', 'Alto'] as const;
export const STRESS_RANGE_LABEL = ['1-29', '30-59', '60-79', '80-99'] as const;
export const STRESS_COLOR = [
  'stressRelaxed',
  'stressLow',
  'stressMedium',
  'stressHigh',
] as const satisfies PaletteKey[];
export const STRESS_SHARE = [
  'relaxedPercentage',
  'lowStressPercentage',
  'mediumStressPercentage',
  'highStressPercentage',
] as const;

/** How much of a period was spent at each level. */
export type StressShares = Record<(typeof STRESS_SHARE)[number], number>;

export function getStressLevel(value: number): STRESS_LEVEL {
  if (value < 30) return STRESS_LEVEL.RELAXED;
  if (value < 60) return STRESS_LEVEL.LOW;
  if (value < 80) return STRESS_LEVEL.MEDIUM;
  return STRESS_LEVEL.HIGH;
}

const wholePercent = (fraction: number) => Math.floor(fraction * 100) || 0;

/** Fractions of 1 as whole percentages. What rounding down leaves of 100 goes to the highest level that has a share. */
export function convertFloatPercentageToInteger(relaxed = 0, low = 0, medium = 0, high = 0): StressShares {
  const shares = {
    relaxedPercentage: wholePercent(relaxed),
    lowStressPercentage: wholePercent(low),
    mediumStressPercentage: wholePercent(medium),
    highStressPercentage: wholePercent(high),
  };
  const sum = STRESS_SHARE.reduce((total, share) => total + shares[share], 0);
  const highest = STRESS_SHARE.findLast((share) => shares[share] > 0);
  if (highest && sum < 100) shares[highest] += 100 - sum;
  return shares;
}
