/*
 * Tells the alarm screen, for each watch model, how many alarms fit and which optional parts a
 * card shows. The parts are listed here, while the limits come from a shared constant; both are
 * joined into one map looked up by model.
 */
import type { ComponentProps } from 'react';
import { DEVICE_MODEL, DEVICE_MODELS, type DeviceModel } from '@/core/constants/deviceModels';
import { MOST_ALARMS } from '@/core/constants/mostAlarms';
import { GenericMapWithDefault } from '@/core/GenericMapWithDefault';
import { type AlarmCard, OptionalCardContentItem } from './AlarmCard';

const { FIXED_NAME, CUSTOM_NAME, SNOOZE } = OptionalCardContentItem;

/**
 * Derived from the card's own prop, so the lists below can't name a part it doesn't accept.
 */
type OptionalItems = ComponentProps<typeof AlarmCard>['optionalCardItems'];

const USUAL: OptionalItems = [FIXED_NAME];
/**
 * These models take a name typed by the user in place of a kind from the fixed list, and can
 * snooze.
 */
const PREMIUM: OptionalItems = [CUSTOM_NAME, SNOOZE];

/** What each model's alarms have besides a time and days. */
const OPTIONAL_ITEMS: Readonly<Record<DeviceModel, OptionalItems>> = {
  [DEVICE_MODEL.SELA_GPS]: USUAL,
  [DEVICE_MODEL.SELA_SPORT]: USUAL,
  [DEVICE_MODEL.KOVA]: USUAL,
  [DEVICE_MODEL.KOVA_VESK]: PREMIUM,
  [DEVICE_MODEL.KOVA_VESK_GPS]: PREMIUM,
  [DEVICE_MODEL.KOVA_GPS]: USUAL,
  [DEVICE_MODEL.TARN]: [],
  [DEVICE_MODEL.KOVA_VESK_PIRO]: USUAL,
};

export const ALARM_INFO_BY_DEVICE = new GenericMapWithDefault({
  values: DEVICE_MODELS.map((model) => ({
    watches: [model],
    optionalContentItems: OPTIONAL_ITEMS[model],
    maxAlarms: MOST_ALARMS[model],
  })),
  // An entry may stand for several watches, hence the list of keys; here each has just one.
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
