import type { ComponentProps } from 'react';
import { DEVICE_MODEL, DEVICE_MODELS, type DeviceModel } from '@/core/constants/deviceModels';
import { GenericMapWithDefault } from '@/core/GenericMapWithDefault';
import { type AlarmCard, OptionalCardContentItem } from './AlarmCard';

const { FIXED_NAME, CUSTOM_NAME, SNOOZE } = OptionalCardContentItem;

type AlarmInfo = {
  optionalContentItems: ComponentProps<typeof AlarmCard>['optionalCardItems'];
  maxAlarms: number;
};

const USUAL: AlarmInfo = { optionalContentItems: [FIXED_NAME], maxAlarms: 10 };
const PREMIUM: AlarmInfo = { optionalContentItems: [CUSTOM_NAME, SNOOZE], maxAlarms: 10 };

/** How many alarms each model holds, and what they have besides a time and days. */
const ALARMS: Readonly<Record<DeviceModel, AlarmInfo>> = {
  [DEVICE_MODEL.SELA_GPS]: USUAL,
  [DEVICE_MODEL.SELA_SPORT]: USUAL,
  [DEVICE_MODEL.KOVA]: USUAL,
  [DEVICE_MODEL.KOVA_VESK]: PREMIUM,
  [DEVICE_MODEL.KOVA_VESK_GPS]: PREMIUM,
  [DEVICE_MODEL.KOVA_GPS]: USUAL,
  [DEVICE_MODEL.TARN]: { optionalContentItems: [], maxAlarms: 8 },
  [DEVICE_MODEL.KOVA_VESK_PIRO]: USUAL,
};

export const ALARM_INFO_BY_DEVICE = new GenericMapWithDefault({
  values: DEVICE_MODELS.map((model) => ({ watches: [model], ...ALARMS[model] })),
  extractKey: ({ watches }) => watches,
});

/** The kinds of alarm on the watches that have no names of their own for them. */
export const IDO_ALARM_TYPES = [
  { type: 0, name: 'Acordar' },
  { type: 1, name: 'Dormir' },
  { type: 2, name: 'Exercitar' },
  { type: 3, name: 'Medicação' },
  { type: 4, name: 'Reunião' },
  { type: 5, name: 'Festa' },
  { type: 6, name: 'Jantar' },
];
