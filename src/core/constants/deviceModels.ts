/** The watch models; everything that differs between them is a table with these keys. */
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
} as const;

/** The key under which a table holds what goes for no model. */
const NO_MODEL = 'null';

/** How the backend names each model. */
export const SMART_WATCH_SLUG: Readonly<Record<string, string | null>> = {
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

/** The kind of GPS assistance data that a model takes; the others take none. */
export const SMART_WATCH_AGPS_TYPE: Readonly<Record<string, 'agps' | 'epo' | null>> = {
  [DEVICE_MODEL.KOVA_VESK_GPS]: 'epo',
  [DEVICE_MODEL.KOVA_GPS]: 'agps',
  [NO_MODEL]: null,
};

/** The vendors' SDKs in the native watch module. */
export const WATCH_SDK = { IDO: 'IDO', SMA: 'SMA', CRP: 'CRP', UTERT: 'UTERT' } as const;

/** Names and models of the watches that each SDK serves. No list holds the one of `UTERT`. */
export const IDO_DEVICE_MODEL: readonly (string | null)[] = [
  DEVICE_NAME.SELA_SPORT,
  DEVICE_NAME.KOVA,
  DEVICE_NAME.KOVA_VESK,
  DEVICE_NAME.KOVA_VESK_GPS,
  DEVICE_MODEL.SELA_SPORT,
  DEVICE_NAME.KOVA_GPS,
];
export const SMA_DEVICE_MODEL: readonly (string | null)[] = [DEVICE_NAME.SELA_GPS, DEVICE_MODEL.SELA_GPS];
export const CRP_DEVICE_MODEL: readonly (string | null)[] = [DEVICE_MODEL.TARN];

/** The watches that also connect as a headset does, and take longer for it. */
export const COMMON_BT_DEVICE: readonly (string | null)[] = [
  DEVICE_MODEL.KOVA_VESK,
  DEVICE_MODEL.KOVA_VESK_GPS,
];

/** The names under which a scan takes a watch for one of ours. */
export const ALLOWED_DEVICE_NAMES: readonly string[] = Object.values(DEVICE_MODEL).filter(
  (model) => model !== null,
);
