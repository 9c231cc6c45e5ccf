import { system } from 'ui-kit/base';
import { activityTypes, type deletedCategory } from '@/bridge/codes';
import { DEVICE_MODEL, DEVICE_MODELS, type DeviceModel, WATCH_SDK } from '@/core/constants/deviceModels';
import { LANDING_PAGES } from '@/core/constants/landingPages';

export type Sdk = keyof typeof WATCH_SDK;

export type RecordKind = keyof typeof deletedCategory;

export interface Watch {
  model: DeviceModel;
  /** The vendor's SDK without which the phone doesn't hear it. */
  sdk: Sdk;
  /** Its Bluetooth address, which its QR code holds. */
  address: string;
  /** What its QR code says before the address, if it shows one. */
  qrCodeStart?: string;
  /** As it reports it, the version among other characters. */
  firmware: string;
  /** Where the phone is when it is connected. */
  place: [city: string, address: string, latitude: number, longitude: number];
  /** Milliseconds that its first connection takes. */
  pairingTime: number;
  /** Milliseconds from the phone's order to the start of an exercise. */
  startTime: number;
  /** Who asks for a kind of record that it doesn't keep gets no answer. */
  keeps: Readonly<Record<RecordKind, boolean>>;
  /** A watch that doesn't know REM sleep takes it for light sleep. */
  knowsRemSleep?: boolean;
  /** The files of the faces that it is sold with. */
  faces: readonly string[];
  /** When it is full, a new face takes the oldest one's place; the others refuse it. */
  dropsOldestFace?: boolean;
  /** The titles of the apps whose notifications it can show. */
  apps: readonly string[];
  /** The model's own code of an exercise, if it knows it. */
  exerciseCode: (type: number) => number | undefined;
  batteryUnit: '%' | '';
  /** Some vendors' SDKs send single numbers as texts. */
  numberAsSent: (value: number) => number | string;
}

const COMMON_APPS = [
  'WhatsApp / WBusiness',
  'Facebook',
  'Messenger',
  'Instagram',
  'X',
  'Telegram',
  'LinkedIn',
  'Gmail',
  'Outlook',
];

type Shared = Omit<Watch, 'model' | 'address' | 'firmware' | 'place' | 'keeps'>;

const IDO: Shared = {
  sdk: WATCH_SDK.IDO,
  pairingTime: 2500,
  startTime: 900,
  faces: [],
  apps: COMMON_APPS,
  exerciseCode: (type) => type,
  batteryUnit: '%',
  numberAsSent: Number,
};
const VESK: Shared = {
  ...IDO,
  // These watches also connect as a headset does.
  pairingTime: 7000,
  knowsRemSleep: true,
  qrCodeStart: `${LANDING_PAGES.IDO}?m=`,
  faces: ['cw1', 'cw2', 'cw3', 'cw4'],
  apps: [
    ...COMMON_APPS,
    'YouTube',
    'TikTok',
    'Netflix',
    'Uber',
    '99 Taxi',
    'iFood',
    'Rappi',
    'Mercado Livre',
    'Shopee',
    'Itaú',
    'Nubank',
    'Google Calendar',
  ],
  exerciseCode: (type) => (type === activityTypes.fitness ? activityTypes.gymWorkout : type),
};
const OTHER_VENDORS: Shared = {
  ...IDO,
  pairingTime: 3500,
  batteryUnit: '',
  numberAsSent: String,
};

/** What every watch keeps; some models keep more. */
const BASIC_RECORDS: Watch['keeps'] = {
  ACTIVITY: true,
  PEDOMETER: true,
  HEART_HERT: true,
  SPO2: true,
  STRESS: true,
  SLEEP: false,
  CALORIE: false,
  ACTIVITY_MONITOR: false,
};
const WITH_SLEEP = { ...BASIC_RECORDS, SLEEP: true };
const WITH_CALORIES = { ...WITH_SLEEP, CALORIE: true };
const WITH_MOVEMENT = { ...WITH_CALORIES, ACTIVITY_MONITOR: true };

const WATCHES: Readonly<Record<DeviceModel, Omit<Watch, 'model' | 'address'>>> = {
  [DEVICE_MODEL.SELA_GPS]: {
    ...OTHER_VENDORS,
    sdk: WATCH_SDK.SMA,
    firmware: 'V1.4.2',
    place: ['São Paulo', 'Av. Paulista, 1578 - Bela Vista', -23.5614, -46.6559],
    keeps: { ...BASIC_RECORDS, CALORIE: true },
    // The wearer confirms pairing and start on the watch.
    pairingTime: 6000,
    startTime: 4000,
    exerciseCode: (type) => ({ [activityTypes.run]: 0, [activityTypes.cycling]: 1 })[type],
  },
  [DEVICE_MODEL.SELA_SPORT]: {
    ...IDO,
    firmware: '1.0.18',
    place: ['São Paulo', 'R. Augusta, 2690 - Cerqueira César', -23.5631, -46.6687],
    keeps: WITH_CALORIES,
  },
  [DEVICE_MODEL.KOVA]: {
    ...IDO,
    firmware: '1.2.6',
    place: ['São Paulo', 'R. Vergueiro, 1000 - Paraíso', -23.5713, -46.6405],
    keeps: WITH_CALORIES,
  },
  [DEVICE_MODEL.KOVA_VESK]: {
    ...VESK,
    firmware: '2.0.4',
    place: ['São Paulo', 'Av. Pedro Álvares Cabral - Vila Mariana', -23.5874, -46.6576],
    keeps: WITH_MOVEMENT,
    dropsOldestFace: true,
  },
  [DEVICE_MODEL.KOVA_VESK_GPS]: {
    ...VESK,
    firmware: '2.1.0',
    place: ['São Paulo', 'R. Joaquim Floriano, 466 - Itaim Bibi', -23.5841, -46.6722],
    keeps: WITH_MOVEMENT,
  },
  [DEVICE_MODEL.KOVA_GPS]: {
    ...IDO,
    firmware: '1.6.9',
    place: ['São Paulo', 'R. dos Pinheiros, 870 - Pinheiros', -23.5668, -46.6857],
    keeps: WITH_MOVEMENT,
    faces: ['local_1', 'local_2', 'local_3'],
  },
  [DEVICE_MODEL.TARN]: {
    ...OTHER_VENDORS,
    sdk: WATCH_SDK.CRP,
    firmware: 'TARN-1.3.1',
    place: ['Santos', 'Av. Vicente de Carvalho, 30 - Gonzaga', -23.9693, -46.3331],
    keeps: WITH_SLEEP,
  },
  [DEVICE_MODEL.KOVA_VESK_PIRO]: {
    ...OTHER_VENDORS,
    sdk: WATCH_SDK.UTERT,
    qrCodeStart: `${LANDING_PAGES.UTERT}?MAC=`,
    firmware: 'PIRO_1.1.7_BR',
    place: ['Campinas', 'Av. José de Souza Campos, 900 - Cambuí', -22.8946, -47.0479],
    keeps: WITH_SLEEP,
    knowsRemSleep: true,
  },
};

/** One of each model. */
export const watches: readonly Watch[] = DEVICE_MODELS.map((model, index) => {
  const number = String(index + 1);
  const address = `D4:3B:0A:51:${number.padEnd(2, '0')}:${number.padStart(2, '0')}`;
  return { model, address, ...WATCHES[model] };
});

/** What a scan also finds, and the app has no use for. */
export const HEADSET = { address: 'A0:9E:1A:33:00:09', name: 'Fone de ouvido' };

/** On iOS the module reports addresses without separators. */
export const deviceIdOf = (address: string) => (system.isIos ? address.replaceAll(':', '') : address);

const bare = (address: string) => address.replaceAll(':', '').toUpperCase();

export const watchAt = (address: string | undefined) =>
  watches.find((watch) => address !== undefined && bare(watch.address) === bare(address));
