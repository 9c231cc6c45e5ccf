import { ACTIVITY_NAME, KOVA_VESK_ACTIVITY_TYPE } from './activities';

const platesOf = (activities: (keyof typeof ACTIVITY_NAME)[]): readonly number[] =>
  activities.flatMap((activity) => KOVA_VESK_ACTIVITY_TYPE[ACTIVITY_NAME[activity]] ?? []);

const SHARED = [
  'BIKE',
  'SPINNING',
  'POOL_SWIMMING_VESK',
  'ELLIPTICAL_MACHINE',
  'HIKING',
  'FUTVOLEI',
  'ZIDA_VESK',
  'SUP',
] as const;

/** The exercises that a Kova Vesk offers, in their order, until its user chooses his own. */
export const VESK_DEFAULT_ACTIVITY_TYPES = platesOf([
  'RUNNING',
  'WALKING',
  'TREADMILL',
  ...SHARED,
  'OTHERS',
  'YOGA',
  'GYM',
]);

/** The plates of a Kova Vesk GPS, which holds no more than these. */
export const VESK_GPS_DEFAULT_ACTIVITY_TYPES = platesOf([
  'RUNNING',
  'WALKING',
  'TREADMILL_RUNNING',
  ...SHARED,
  'YOGA',
]);
