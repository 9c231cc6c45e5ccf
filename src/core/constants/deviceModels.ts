/**
 * The watch models. Everything that differs between them is a table with these keys and none missing, so that the
 * compiler names each place that a new model needs.
 */
export const DEVICE_MODEL = {
  NONE: null,
  SELA_GPS: 'selaGPS',
  SELA_SPORT: 'selaSport',
  KOVA: 'Orvalen Kova',
  KOVA_VESK: 'Kova Vesk',
  KOVA_VESK_GPS: 'Kova Vesk GPS',
  KOVA_GPS: 'Orvalen Kova GPS',
  TARN: 'Orvalen Tarn',
  KOVA_VESK_PIRO: 'Vesk',
} as const;

export type DeviceModel = Exclude<(typeof DEVICE_MODEL)[keyof typeof DEVICE_MODEL], null>;

export const DEVICE_MODELS: readonly DeviceModel[] = Object.values(DEVICE_MODEL).filter(
  (model) => model !== null,
);

/** A watch may report another name, and the phone may have stored one. */
export const isDeviceModel = (name: unknown): name is DeviceModel =>
  DEVICE_MODELS.some((model) => model === name);

/** A table that has something for every model, and is also asked for names that are no model's. */
export type ByModel<Value> = Readonly<Record<DeviceModel, Value> & Record<string, Value>>;

/** The name that each model can report for itself. */
export const DEVICE_NAME = {
  SELA_GPS: 'Orvalen selaGPS',
  SELA_SPORT: 'Orvalen selaSport',
  KOVA: DEVICE_MODEL.KOVA,
  KOVA_VESK: DEVICE_MODEL.KOVA_VESK,
  KOVA_VESK_GPS: DEVICE_MODEL.KOVA_VESK_GPS,
  KOVA_GPS: DEVICE_MODEL.KOVA_GPS,
  TARN: DEVICE_MODEL.TARN,
  KOVA_VESK_PIRO: DEVICE_MODEL.KOVA_VESK_PIRO,
} as const satisfies Record<Exclude<keyof typeof DEVICE_MODEL, 'NONE'>, string>;

export const MODEL_KEYS = Object.keys(DEVICE_NAME) as (keyof typeof DEVICE_NAME)[];

/** The key under which a table holds what goes for no model. */
const NO_MODEL = 'null';

/** How the backend names each model. */
export const SMART_WATCH_SLUG: ByModel<string | null> = {
  [DEVICE_MODEL.SELA_GPS]: 'q7',
  [DEVICE_MODEL.SELA_SPORT]: 'oselasport',
  [DEVICE_MODEL.KOVA]: 'okova',
  [DEVICE_MODEL.KOVA_VESK]: 'kovavesk',
  [DEVICE_MODEL.KOVA_VESK_GPS]: 'kovaveskgps',
  [DEVICE_MODEL.KOVA_GPS]: 'okovagps',
  [DEVICE_MODEL.TARN]: 'otarn',
  [DEVICE_MODEL.KOVA_VESK_PIRO]: 'veskpiro',
  [NO_MODEL]: null,
};

/** The kind of GPS assistance data that each model takes. */
export const SMART_WATCH_AGPS_TYPE: ByModel<'agps' | 'epo' | null | undefined> = {
  [DEVICE_MODEL.SELA_GPS]: undefined,
  [DEVICE_MODEL.SELA_SPORT]: undefined,
  [DEVICE_MODEL.KOVA]: undefined,
  [DEVICE_MODEL.KOVA_VESK]: undefined,
  [DEVICE_MODEL.KOVA_VESK_GPS]: 'epo',
  [DEVICE_MODEL.KOVA_GPS]: 'agps',
  [DEVICE_MODEL.TARN]: undefined,
  [DEVICE_MODEL.KOVA_VESK_PIRO]: undefined,
  [NO_MODEL]: null,
};

/** The vendors' SDKs in the native watch module. */
export const WATCH_SDK = { IDO: 'IDO', SMA: 'SMA', CRP: 'CRP', UTERT: 'UTERT' } as const;
type Sdk = keyof typeof WATCH_SDK;

/** The SDK that drives each model. */
export const SDK_OF_MODEL: Readonly<Record<DeviceModel, Sdk>> = {
  [DEVICE_MODEL.SELA_GPS]: WATCH_SDK.SMA,
  [DEVICE_MODEL.SELA_SPORT]: WATCH_SDK.IDO,
  [DEVICE_MODEL.KOVA]: WATCH_SDK.IDO,
  [DEVICE_MODEL.KOVA_VESK]: WATCH_SDK.IDO,
  [DEVICE_MODEL.KOVA_VESK_GPS]: WATCH_SDK.IDO,
  [DEVICE_MODEL.KOVA_GPS]: WATCH_SDK.IDO,
  [DEVICE_MODEL.TARN]: WATCH_SDK.CRP,
  [DEVICE_MODEL.KOVA_VESK_PIRO]: WATCH_SDK.UTERT,
};

const namesServedBy = (sdk: Sdk): readonly (string | null)[] => {
  const keys = MODEL_KEYS.filter((key) => SDK_OF_MODEL[DEVICE_MODEL[key]] === sdk);
  return [...new Set(keys.flatMap((key) => [DEVICE_NAME[key], DEVICE_MODEL[key]]))];
};

/** Names and models of the watches that each SDK serves. No list holds the one of `UTERT`. */
export const IDO_DEVICE_MODEL = namesServedBy(WATCH_SDK.IDO);
export const SMA_DEVICE_MODEL = namesServedBy(WATCH_SDK.SMA);
export const CRP_DEVICE_MODEL = namesServedBy(WATCH_SDK.CRP);

/** The names under which a scan takes a watch for one of ours. */
export const ALLOWED_DEVICE_NAMES: readonly string[] = DEVICE_MODELS;
