import type { ComponentProps } from 'react';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { GenericMapWithDefault } from '@/core/GenericMapWithDefault';
import { type AlarmCard, OptionalCardContentItem } from './AlarmCard';

const { SELA_GPS, SELA_SPORT, KOVA, KOVA_GPS, KOVA_VESK, KOVA_VESK_GPS, KOVA_VESK_PIRO, TARN } = DEVICE_MODEL;
const { FIXED_NAME, CUSTOM_NAME, SNOOZE } = OptionalCardContentItem;

type AlarmInfo = {
  watches: readonly string[];
  optionalContentItems: ComponentProps<typeof AlarmCard>['optionalCardItems'];
  maxAlarms: number;
};

/** How many alarms each model holds, and what they have besides a time and days. */
export const ALARM_INFO_BY_DEVICE = new GenericMapWithDefault<string, AlarmInfo>({
  values: [
    { watches: [KOVA_VESK, KOVA_VESK_GPS], optionalContentItems: [CUSTOM_NAME, SNOOZE], maxAlarms: 10 },
    {
      watches: [SELA_GPS, SELA_SPORT, KOVA, KOVA_GPS, KOVA_VESK_PIRO],
      optionalContentItems: [FIXED_NAME],
      maxAlarms: 10,
    },
    { watches: [TARN], optionalContentItems: [], maxAlarms: 8 },
  ],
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
