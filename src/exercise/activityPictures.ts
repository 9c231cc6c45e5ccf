/*
 * Finds the pictures of an exercise for a given watch model: one for its card, one for its quick
 * button. The name is looked up in the model's own table, then in the common one, and ends at
 * "others" if neither has it. The tables hold only keys of the assets, and a picture is taken from
 * the assets when one of the two exported functions is called.
 */
import { assets } from '@/assetsV2';
import { ACTIVITY_NAME as NAME } from '@/core/constants/activities';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';

const { exercise, quickExercise } = assets;

/**
 * Taking the keys from the assets makes a misspelt picture in the tables a type error. The entries
 * derived from `NAME` are cast, so for them the compiler checks nothing.
 */
type Card = keyof typeof exercise;
type QuickButton = keyof typeof quickExercise;

/** One name for card and quick button, or one for each; the button can also keep its own picture. */
type Pictures = (Card & QuickButton) | readonly [Card, QuickButton?];
/**
 * Keyed by the exercise's name as the user reads it, not by its key in `NAME`; a changed name
 * still matches, because the tables are written with `NAME`.
 */
type PicturesByActivity = Readonly<Record<string, Pictures>>;

/** Most are called as the key of their exercise. */
const PICTURES: PicturesByActivity = {
  ...Object.fromEntries(Object.entries(NAME).map(([key, name]) => [name, key.toLowerCase() as Pictures])),
  [NAME.RUNNING]: 'run',
  [NAME.BASQUETBALL]: 'basketball',
  [NAME.WALKING]: 'walk',
  [NAME.DANCING]: 'dance',
  [NAME.FOOTBALL]: 'soccer',
  [NAME.BEACH_TENIS]: 'beachTennis',
  [NAME.FUTVOLEI]: 'footVolley',
  [NAME.VOLEI]: 'volleyball',
  [NAME.GYM]: 'training',
  [NAME.POOL_SWIMMING]: 'swimming',
  [NAME.POOL_SWIMMING_VESK]: 'swimming',
  [NAME.ZIDA_VESK]: 'zida',
  [NAME.ELLIPTICAL_MACHINE]: 'ellipticalMachine',
  [NAME.BASEBALL]: 'baseball2',
  [NAME.ROWING_VESK]: 'veskRemo',
  [NAME.STRETCHING]: 'stretching2',
  [NAME.ROWING]: 'rowingMachine',
  [NAME.TREINO_LIVRE]: 'treinoLivre',
  [NAME.HIP_HOP]: 'hiphop',
  [NAME.SPEED_SKATING]: 'speedSkating',
  [NAME.POLO]: 'horse_riding',
  [NAME.SKIN_BOARD]: 'skinboard',
  [NAME.STRENGTH_TRAINNING]: 'strengthTraining',
  [NAME.KEEPY_UPPIE]: 'embaixadinha',
  [NAME.SAND_SOCCER]: 'sandSoccer',
  [NAME.DOWN_HILL]: 'bike',
  [NAME.CALISTHENICS]: 'pull_up',
  [NAME.MMA]: 'muay_thai',
  [NAME.ARTISTIC_GYMNASTICS]: 'artisticGymnastics',
  [NAME.HAWAII_CANOE]: 'hawaiiCanoe',
};

/** Where the watch has a GPS, the cards tell which exercises use it. */
const GPS_PICTURES: PicturesByActivity = {
  [NAME.RUNNING]: ['runGps', 'run'],
  [NAME.BIKE]: ['bikeGps', 'bike'],
  [NAME.WALKING]: ['walkGps', 'walk'],
  [NAME.HIKING]: ['hikingGps', 'hiking'],
  [NAME.CLIMBING]: ['climbingGps', 'climbing'],
  [NAME.OTHERS]: ['othersGps', 'others'],
};

/**
 * Pictures are chosen by asset key, which need not resemble the exercise: here yoga shows
 * "stretching" and dancing shows "yoga". One model spreads this table before `GPS_PICTURES`, which
 * would win for a name in both.
 */
const PREMIUM_PICTURES: PicturesByActivity = {
  [NAME.GYM_WORKOUT]: 'gym_workout',
  [NAME.PILATES]: 'veskPilates',
  [NAME.ELLIPTICAL_MACHINE]: 'ellipticalMachine_vesk',
  [NAME.HANDBALL]: 'handball2',
  [NAME.WINDSURFING]: 'windsurfing2',
  [NAME.SKATEBOARDING]: 'skateboarding2',
  [NAME.YOGA]: 'stretching',
  [NAME.DANCING]: 'yoga',
};

/** What differs from `PICTURES`. */
const PICTURES_BY_PROVIDER: Readonly<Record<DeviceModel, PicturesByActivity>> = {
  [DEVICE_MODEL.SELA_GPS]: { [NAME.RUNNING]: ['run'] },
  [DEVICE_MODEL.SELA_SPORT]: {},
  [DEVICE_MODEL.KOVA]: {},
  [DEVICE_MODEL.KOVA_GPS]: GPS_PICTURES,
  [DEVICE_MODEL.KOVA_VESK]: PREMIUM_PICTURES,
  [DEVICE_MODEL.KOVA_VESK_GPS]: { ...PREMIUM_PICTURES, ...GPS_PICTURES },
  [DEVICE_MODEL.TARN]: {
    [NAME.STAIR_CLIMBER]: 'stairClimber',
    [NAME.YOGA]: 'stretching',
    [NAME.DANCING]: 'yoga',
  },
  [DEVICE_MODEL.KOVA_VESK_PIRO]: {
    [NAME.GYM]: 'gym_workout',
    [NAME.POOL_SWIMMING]: 'pool_swimming_plus',
    [NAME.WINDSURFING]: ['windsurfing', 'windSurfing'],
  },
};

function picturesOf(model: DeviceModel, activity: string) {
  // For running, KOVA_GPS finds `['runGps', 'run']` in its own table, while KOVA has no entry
  // there and falls back to the common "run".
  const pictures = PICTURES_BY_PROVIDER[model][activity] ?? PICTURES[activity] ?? 'others';
  // A single name is doubled so that both callers can take their place from a pair.
  return typeof pictures === 'string' ? ([pictures, pictures] as const) : pictures;
}

export function cardPictureOf(model: DeviceModel, activity: string) {
  const [card] = picturesOf(model, activity);
  return exercise[card];
}

/** Nothing where the button keeps its own. */
export function quickButtonPictureOf(model: DeviceModel, activity: string) {
  // For running on SELA_GPS the pair is `['run']`, so there is no second name and the result is
  // undefined.
  const [, quickButton] = picturesOf(model, activity);
  return quickButton && quickExercise[quickButton];
}
