import type { ImageSourcePropType } from 'react-native';
import { assets } from '@/assetsV2';
import { PlanType } from '@/bridge/codes';
import { ACTIVITY_TYPE_BY_PROVIDER, ACTIVITY_NAME as NAME } from '@/core/constants/activities';
import { type ByModel, DEVICE_MODEL, DEVICE_MODELS, type DeviceModel } from '@/core/constants/deviceModels';
import { cardPictureOf, quickButtonPictureOf } from './activityPictures';

const { km3, km5, km10 } = assets.sportPlan;

export type ActivityListEntry = {
  /** What the user reads, which is also the exercise's identity. */
  NAME: string;
  /** The watch's code of it. */
  TYPE: number;
  ICON: ImageSourcePropType;
  /** The button that starts it from anywhere has a picture of its own for where this is missing. */
  QUICK_ACTIVITY_ICON?: ImageSourcePropType;
};

type ActivityLists = ByModel<readonly ActivityListEntry[]>;

const NOT_OF_SPORT_MODELS: readonly string[] = [
  NAME.OTHERS,
  NAME.GYM,
  NAME.VOLEI,
  NAME.POOL_SWIMMING,
  NAME.SUP,
  NAME.CROSSFIT,
  NAME.BEACH_TENIS,
  NAME.ZIDA,
  NAME.FUTVOLEI,
  NAME.ELLIPTICAL_MACHINE,
];
const NOT_OF_PREMIUM_MODELS: readonly string[] = [NAME.TREADMILL, NAME.OTHERS];

/** Exercises that a model has a code for but doesn't offer. */
const NOT_OFFERED: Readonly<Record<DeviceModel, readonly string[]>> = {
  [DEVICE_MODEL.SELA_GPS]: [],
  [DEVICE_MODEL.SELA_SPORT]: NOT_OF_SPORT_MODELS,
  [DEVICE_MODEL.KOVA]: NOT_OF_SPORT_MODELS,
  [DEVICE_MODEL.KOVA_VESK]: NOT_OF_PREMIUM_MODELS,
  [DEVICE_MODEL.KOVA_VESK_GPS]: NOT_OF_PREMIUM_MODELS,
  [DEVICE_MODEL.KOVA_GPS]: [],
  [DEVICE_MODEL.TARN]: [],
  [DEVICE_MODEL.KOVA_VESK_PIRO]: [],
};

/** A picture is loaded when it is first read. */
const entryOf = (model: DeviceModel, name: string, code: number): ActivityListEntry => ({
  NAME: name,
  TYPE: code,
  get ICON() {
    return cardPictureOf(model, name);
  },
  get QUICK_ACTIVITY_ICON() {
    return quickButtonPictureOf(model, name);
  },
});

const offeredBy = (model: DeviceModel): readonly ActivityListEntry[] =>
  Object.entries(ACTIVITY_TYPE_BY_PROVIDER[model])
    .filter(([name]) => !NOT_OFFERED[model].includes(name))
    .map(([name, code]) => entryOf(model, name, code));

const listsOf = (listOf: (model: DeviceModel) => readonly ActivityListEntry[]) =>
  Object.fromEntries(DEVICE_MODELS.map((model) => [model, listOf(model)])) as ActivityLists;

/** The exercises that the app offers for each model, in no order that means anything. */
export const ACTIVITY_BY_PROVIDER = listsOf(offeredBy);

/** Exercises that the app offers, and the watch's own menu can't hold. */
const NOT_IN_MENU: Readonly<Record<DeviceModel, readonly string[]>> = {
  [DEVICE_MODEL.SELA_GPS]: [],
  [DEVICE_MODEL.SELA_SPORT]: [],
  [DEVICE_MODEL.KOVA]: [NAME.BASQUETBALL, NAME.DANCING, NAME.FOOTBALL, NAME.TENNIS],
  [DEVICE_MODEL.KOVA_VESK]: [],
  [DEVICE_MODEL.KOVA_VESK_GPS]: [],
  [DEVICE_MODEL.KOVA_GPS]: [],
  [DEVICE_MODEL.TARN]: [],
  [DEVICE_MODEL.KOVA_VESK_PIRO]: [],
};

/** The exercises that each model can keep in its own menu. */
export const ACTIVITY_ON_WATCH_BY_PROVIDER = listsOf((model) =>
  ACTIVITY_BY_PROVIDER[model].filter((entry) => !NOT_IN_MENU[model].includes(entry.NAME)),
);

/** How many exercises the watch's menu holds at most; "none" counts for a model without an entry. */
export const ACTIVITY_NUMBER_ON_WATCH = {
  [DEVICE_MODEL.SELA_GPS]: 8,
  [DEVICE_MODEL.SELA_SPORT]: 3,
  [DEVICE_MODEL.KOVA]: 8,
  [DEVICE_MODEL.KOVA_GPS]: 8,
  [DEVICE_MODEL.KOVA_VESK]: 20,
  [DEVICE_MODEL.KOVA_VESK_GPS]: 12,
  [DEVICE_MODEL.TARN]: 8,
  [DEVICE_MODEL.KOVA_VESK_PIRO]: undefined,
  none: 8,
} satisfies Record<DeviceModel | 'none', number | undefined>;

/** What stands for the exercise in those of a running plan. */
export const AVAILABLE_SPORT_PLANS: Readonly<Record<PlanType, Pick<ActivityListEntry, 'NAME' | 'ICON'>>> = {
  [PlanType.Run3Km]: { NAME: 'Corrida básica de 3 km', ICON: km3 },
  [PlanType.Run5Km]: { NAME: 'Treino de 5 km', ICON: km5 },
  [PlanType.Run10Km]: { NAME: 'Treino de 10 km', ICON: km10 },
  [PlanType.HalfMarathonTrainingPhase2]: { NAME: 'Meia maratona', ICON: km10 },
  [PlanType.MarathonTrainingPhase2]: { NAME: 'Maratona', ICON: km10 },
};
