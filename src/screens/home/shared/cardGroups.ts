/*
 * Ties the ids of the home cards to their components, names and store keys, once for the
 * highlights and once for the configurations. The screens take a group as a parameter, so the same
 * sorting, hiding and drawing code serves both. useCardOrder reads the order and what the watch
 * offers, Cards picks the components, and CardEditor uses the names and the saving action.
 */
import type { ComponentType } from 'react';
import {
  ActivityMonitorHomeCard,
  CaloriesHomeCard,
  ExercisesHomeCard,
  HeartRateHomeCard,
  SleepHomeCard,
  SleepRespiratoryRateHomeCard,
  Spo2HomeCard,
  StepsHomeCard,
  StressHomeCard,
} from '@/components';
import { FavoriteDisplays } from '@/components/updates/FavoriteDisplays';
import { IntoDeviceDisplays } from '@/components/updates/IntoDeviceDisplays';
import type { DeviceModel } from '@/core/constants/deviceModels';
import {
  CONFIGURATION_NAMES,
  CONFIGURATIONS,
  getIncludedConfigurations,
  getIncludedHighlights,
  HIGHLIGHTS,
  HIGHLIGHTS_NAMES,
} from '@/core/constants/homeCards';
import { NotificationHomeCard } from './NotificationHomeCard';

/** Cards that the user puts in his own order. */
export interface CardGroup {
  /**
   * Looked up by any stored number; Cards draws nothing for an id that has no component.
   */
  cards: Record<number, ComponentType>;
  names: Record<number, string>;
  /**
   * Only membership and count matter, not the sequence. The count is compared with the number of
   * shown cards, so an id given twice would look like a hidden card.
   */
  offeredBy: (model: DeviceModel | null) => number[];
  /** What the home store calls the group's order, and the action that saves it. */
  order: 'highlightCardOrder' | 'configurationCardOrder';
  /**
   * Has to belong to the same list as order, else an edit would be read from one group and saved
   * to the other.
   */
  setOrder: 'setHighlightCardOrder' | 'setConfigurationCardOrder';
}

/**
 * The satisfies clause makes a highlight without a component a type error, which the wide
 * Record<number, …> of the interface would let through.
 */
export const HIGHLIGHT_CARDS: CardGroup = {
  cards: {
    [HIGHLIGHTS.ACTIVITIES]: ActivityMonitorHomeCard,
    [HIGHLIGHTS.STEPS]: StepsHomeCard,
    [HIGHLIGHTS.BPM]: HeartRateHomeCard,
    [HIGHLIGHTS.SLEEP]: SleepHomeCard,
    [HIGHLIGHTS.SLEEP_RESPIRATORY_RATE]: SleepRespiratoryRateHomeCard,
    [HIGHLIGHTS.EXERCISES]: ExercisesHomeCard,
    [HIGHLIGHTS.SPO2]: Spo2HomeCard,
    [HIGHLIGHTS.TOTAL_CALORIES]: CaloriesHomeCard,
    [HIGHLIGHTS.STRESS]: StressHomeCard,
  } satisfies Record<HIGHLIGHTS, ComponentType>,
  names: HIGHLIGHTS_NAMES,
  offeredBy: getIncludedHighlights,
  order: 'highlightCardOrder',
  setOrder: 'setHighlightCardOrder',
};

/**
 * Checked for completeness in the same way, against CONFIGURATIONS.
 */
export const CONFIGURATION_CARDS: CardGroup = {
  cards: {
    [CONFIGURATIONS.NOTIFICATIONS]: NotificationHomeCard,
    [CONFIGURATIONS.FAVORITE_WATCH_FACES]: FavoriteDisplays,
    [CONFIGURATIONS.ON_DEVICE_WATCH_FACES]: IntoDeviceDisplays,
  } satisfies Record<CONFIGURATIONS, ComponentType>,
  names: CONFIGURATION_NAMES,
  offeredBy: getIncludedConfigurations,
  order: 'configurationCardOrder',
  setOrder: 'setConfigurationCardOrder',
};
