/*
 * Defines two sets of cards, one for health values and one for the watch's settings, and says
 * which of them each model offers. A card's enum number is its identity: the tables by model hold
 * it, the names are looked up by it, and the default orders carry it as `id`. Lookups by model
 * fall back to the `none` row for null and for unknown names. The default orders come from the
 * enums alone, once on load, so they also hold cards that a given model doesn't offer.
 */
import { hasTrait } from '../capabilities';
import { DEVICE_MODEL, type DeviceModel, isDeviceModel } from './deviceModels';

/** The cards with today's health values. */
export enum HIGHLIGHTS {
  /** Daily movement: calories, exercise time, hours with movement. */
  ACTIVITIES = 0,
  STEPS = 1,
  BPM = 2,
  SLEEP = 3,
  SLEEP_RESPIRATORY_RATE = 4,
  EXERCISES = 5,
  SPO2 = 6,
  TOTAL_CALORIES = 7,
  STRESS = 8,
}

export const HIGHLIGHTS_NAMES: Record<HIGHLIGHTS, string> = {
  [HIGHLIGHTS.ACTIVITIES]: 'Atividades',
  [HIGHLIGHTS.STEPS]: 'Passos',
  [HIGHLIGHTS.BPM]: 'Batimentos',
  [HIGHLIGHTS.SLEEP]: 'Sono',
  [HIGHLIGHTS.SLEEP_RESPIRATORY_RATE]: 'Frequência respiratória',
  [HIGHLIGHTS.EXERCISES]: 'Exercícios',
  [HIGHLIGHTS.SPO2]: 'Oxigenação no sangue',
  [HIGHLIGHTS.TOTAL_CALORIES]: 'Calorias totais',
  [HIGHLIGHTS.STRESS]: 'Estresse',
};

/** The cards that lead to the watch's settings. */
export enum CONFIGURATIONS {
  NOTIFICATIONS = 0,
  FAVORITE_WATCH_FACES = 1,
  ON_DEVICE_WATCH_FACES = 2,
}

export const CONFIGURATION_NAMES: Record<CONFIGURATIONS, string> = {
  [CONFIGURATIONS.NOTIFICATIONS]: 'Notificações',
  [CONFIGURATIONS.FAVORITE_WATCH_FACES]: 'Mostradores favoritos',
  [CONFIGURATIONS.ON_DEVICE_WATCH_FACES]: 'Mostradores do relógio',
};

const { ACTIVITIES, STEPS, BPM, SLEEP, SLEEP_RESPIRATORY_RATE, EXERCISES, SPO2, TOTAL_CALORIES, STRESS } =
  HIGHLIGHTS;

/**
 * The rows of `SELA_SPORT`, `KOVA` and `none` are this very array, while the rows that add cards
 * spread it into a new one. `SELA_GPS` has no `SLEEP`, so it spells out its own list.
 */
const BASIC = [STEPS, BPM, SLEEP, EXERCISES];

/** The cards that each model offers, in no order. */
export const HIGHLIGHT_BY_PROVIDER: Readonly<Record<DeviceModel | 'none', HIGHLIGHTS[]>> = {
  [DEVICE_MODEL.SELA_GPS]: [STEPS, BPM, EXERCISES],
  [DEVICE_MODEL.SELA_SPORT]: BASIC,
  [DEVICE_MODEL.KOVA]: BASIC,
  [DEVICE_MODEL.KOVA_GPS]: [...BASIC, ACTIVITIES, TOTAL_CALORIES],
  [DEVICE_MODEL.TARN]: [...BASIC, SPO2],
  [DEVICE_MODEL.KOVA_VESK]: [...BASIC, ACTIVITIES, SPO2, TOTAL_CALORIES, STRESS],
  [DEVICE_MODEL.KOVA_VESK_GPS]: [...BASIC, ACTIVITIES, SLEEP_RESPIRATORY_RATE, TOTAL_CALORIES, STRESS],
  [DEVICE_MODEL.KOVA_VESK_PIRO]: [...BASIC, STRESS],
  none: BASIC,
};

const { NOTIFICATIONS, FAVORITE_WATCH_FACES, ON_DEVICE_WATCH_FACES } = CONFIGURATIONS;

export const CONFIGURATIONS_BY_PROVIDER: Readonly<Record<DeviceModel | 'none', CONFIGURATIONS[]>> = {
  [DEVICE_MODEL.SELA_GPS]: [NOTIFICATIONS],
  [DEVICE_MODEL.SELA_SPORT]: [NOTIFICATIONS],
  [DEVICE_MODEL.KOVA]: [NOTIFICATIONS],
  [DEVICE_MODEL.KOVA_GPS]: [NOTIFICATIONS, FAVORITE_WATCH_FACES],
  [DEVICE_MODEL.TARN]: [NOTIFICATIONS, FAVORITE_WATCH_FACES],
  [DEVICE_MODEL.KOVA_VESK]: [NOTIFICATIONS, ON_DEVICE_WATCH_FACES],
  [DEVICE_MODEL.KOVA_VESK_GPS]: [NOTIFICATIONS, ON_DEVICE_WATCH_FACES],
  [DEVICE_MODEL.KOVA_VESK_PIRO]: [NOTIFICATIONS, FAVORITE_WATCH_FACES],
  none: [NOTIFICATIONS],
};

/**
 * Returns the table's own array, so a caller that wants to sort or extend it must copy it first: a
 * change made in place for `KOVA` would also reach `SELA_SPORT` and `none`.
 */
export const getIncludedHighlights = (model: DeviceModel | null): number[] =>
  HIGHLIGHT_BY_PROVIDER[isDeviceModel(model) ? model : 'none'];

export const getIncludedConfigurations = (model: DeviceModel | null): number[] =>
  CONFIGURATIONS_BY_PROVIDER[isDeviceModel(model) ? model : 'none'];

export const canShowEditConfigurations = (model: DeviceModel | null) =>
  hasTrait(model, 'ordersSettingsCards');

/** A card in its place, and whether the user wants to see it. */
export interface CardOrderEntry {
  /**
   * A number from `HIGHLIGHTS` or `CONFIGURATIONS`. The two ranges overlap, 1 being `STEPS` in one
   * and `FAVORITE_WATCH_FACES` in the other, so an entry means nothing without knowing its list.
   */
  id: number;
  isEnabled: boolean;
}

/** The numbers of a numeric enumeration, in its order. */
export const getEnumNumberValues = (enumeration: object): number[] =>
  Object.values(enumeration).filter((value) => typeof value === 'number');

/**
 * The object of a numeric enum also maps numbers back to names. For `CONFIGURATIONS` its values
 * are three names and three numbers, of which the filter leaves 0, 1, 2, in order of declaration.
 */
const allEnabled = (cards: object): CardOrderEntry[] =>
  getEnumNumberValues(cards).map((id) => ({ id, isEnabled: true }));

export const defaultHighlightsCardOrder = allEnabled(HIGHLIGHTS);
export const defaultConfigurationsCardOrder = allEnabled(CONFIGURATIONS);
