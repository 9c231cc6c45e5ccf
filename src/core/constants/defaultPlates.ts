import { ACTIVITY_NAME, ACTIVITY_TYPE_BY_PROVIDER } from './activities';
import { DEVICE_MODEL, type DeviceModel } from './deviceModels';

const platesOf = (model: DeviceModel, activities: (keyof typeof ACTIVITY_NAME)[]): readonly number[] =>
  activities.flatMap((activity) => ACTIVITY_TYPE_BY_PROVIDER[model][ACTIVITY_NAME[activity]] ?? []);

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
export const VESK_DEFAULT_ACTIVITY_TYPES = platesOf(DEVICE_MODEL.KOVA_VESK, [
  'RUNNING',
  'WALKING',
  'TREADMILL',
  ...SHARED,
  'OTHERS',
  'YOGA',
  'GYM',
]);

/** The plates of a Kova Vesk GPS, which holds no more than these. */
export const VESK_GPS_DEFAULT_ACTIVITY_TYPES = platesOf(DEVICE_MODEL.KOVA_VESK_GPS, [
  'RUNNING',
  'WALKING',
  'TREADMILL_RUNNING',
  ...SHARED,
  'YOGA',
]);

/** The exercises that each model offers until its user chooses his own. Nothing where that isn't known. */
export const DEFAULT_PLATES: Readonly<Record<DeviceModel, readonly number[]>> = {
  [DEVICE_MODEL.SELA_GPS]: [],
  [DEVICE_MODEL.SELA_SPORT]: platesOf(DEVICE_MODEL.SELA_SPORT, ['WALKING', 'RUNNING', 'BIKE']),
  [DEVICE_MODEL.KOVA]: platesOf(DEVICE_MODEL.KOVA, [
    'RUNNING',
    'WALKING',
    'BIKE',
    'HIKING',
    'CLIMBING',
    'TREADMILL',
    'SPINNING',
    'YOGA',
  ]),
  [DEVICE_MODEL.KOVA_VESK]: VESK_DEFAULT_ACTIVITY_TYPES,
  [DEVICE_MODEL.KOVA_VESK_GPS]: VESK_GPS_DEFAULT_ACTIVITY_TYPES,
  [DEVICE_MODEL.KOVA_GPS]: platesOf(DEVICE_MODEL.KOVA_GPS, [
    'RUNNING',
    'WALKING',
    'TREADMILL',
    'BIKE',
    'SPINNING',
    'BEACH_TENIS',
    'POOL_SWIMMING',
    'SUP',
  ]),
  [DEVICE_MODEL.TARN]: [],
  [DEVICE_MODEL.KOVA_VESK_PIRO]: [],
};
