import type {
  RepeatDays,
  WatchAutomaticActivity,
  WatchAutomaticBrightness,
  WatchHandWashingReminder,
  WatchMenstrualCycle,
  WatchNotificationSwitches,
  WatchSpo2Monitoring,
  WatchStressMonitoring,
  WatchWaterReminder,
} from '@/bridge/records';
import { optional, required, type Shaped, text } from '@/bridge/shape';
import type { Alarm } from '../alarm';
import type { CardOrderEntry } from '../constants/homeCards';
import type { MovementReminder } from '../constants/movementReminder';
import type { AvailableIntervalsEnum } from '../constants/sedentarism';
import type { ShortcutTile } from '../constants/shortcutTiles';
import { body, bodyAs, failedAnswer, nothing, orWhenMissing, record, titleOf } from './answers';
import { apiV4 } from './client';

/** A list may come as a record keyed by its positions; `Object.values` reads both. */
type ListOrRecord<Entry> = Entry[] | Record<number, Entry>;

/** What follows the user from one phone to the next, by key. Each reader knows its own default. */
export interface UserSettings {
  steps_goal?: number;
  distance_goal?: number;
  calories_goal?: number;
  sleep_goal?: number;
  exercise_time_goal?: number;
  movement_time_goal?: number;
  /** Older ones lack `interval` and `movementTimeGoal`. */
  movement_reminder?: Omit<MovementReminder, 'interval' | 'movementTimeGoal'> & Partial<MovementReminder>;
  highlights_card_order?: ListOrRecord<CardOrderEntry>;
  configurations_card_order?: ListOrRecord<CardOrderEntry>;

  /** `interval` is in minutes. */
  heart_beat?: { enabled: boolean; startHour: string; endHour: string; interval: number };
  maximum_heart_rate?: { enabled?: boolean; frequency?: number };
  stress_monitoring?: WatchStressMonitoring;
  automatic_oxygenation?: WatchSpo2Monitoring;
  sleep_respiratory_rate?: { enabled: boolean };
  /** The days begin on Sunday, be they a record, a list or a text. */
  sedentarism_alert?: {
    selectedItem?: AvailableIntervalsEnum;
    selectedDays?: RepeatDays | unknown[] | string;
  };
  automatic_not_disturb?: {
    onOff?: boolean;
    startHour?: string;
    endHour?: string;
    repeat?: RepeatDays | null;
  };
  automatic_screen_brightness?: WatchAutomaticBrightness;
  water_reminder?: Partial<WatchWaterReminder>;
  hand_washing_reminder?: Partial<WatchHandWashingReminder>;
  smartwatch_shortcuts?: ListOrRecord<ShortcutTile>;

  gesture_action?: boolean;
  find_phone?: boolean;
  music_control?: boolean;
  do_not_disturb?: boolean;
  distance_unit?: 'km' | 'miles';
  /** Seconds. */
  screen_time?: number | null;
  is_am_pm?: 'celular' | 12 | 24 | null;
  quick_start_activity?: string | null;

  reminders?: ListOrRecord<Alarm> | null;
  /** With the months 1 to 12. */
  menstrual_cycle?: WatchMenstrualCycle | null;
  exercise_change?: { plates: ListOrRecord<number | null>; paired_model: string | null } | null;
  smart_workout?: WatchAutomaticActivity | null;
  watch_notifications?: WatchNotificationSwitches | null;

  [key: string]: unknown;
}

/** The document as the backend holds it: most values are texts. */
export type WireSettings = Record<string, unknown>;

function toWire(key: string, value: unknown) {
  if (typeof value === 'boolean') return value;
  // "Whatever the phone does" is an answer of its own here.
  if (value === null && key === 'is_am_pm') return null;
  if (value === null || value === undefined) return undefined;
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}

function fromWire(value: unknown): unknown {
  if (typeof value === 'string') {
    try {
      return JSON.parse(value);
    } catch {
      return value;
    }
  }
  return value !== null && typeof value === 'object' ? decoded(value) : value;
}

export const decoded = (document: object): UserSettings =>
  Object.fromEntries(Object.entries(document).map(([key, value]) => [key, fromWire(value)]));

/** Reading loses things ("1.10" becomes 1.1, a long id is cut): a value that nobody changed goes back as it came. */
const encoded = (document: UserSettings, received: WireSettings): WireSettings =>
  Object.fromEntries(
    Object.entries(document).map(([key, value]) => {
      const isUnchanged = JSON.stringify(value) === JSON.stringify(fromWire(received[key]));
      return [key, isUnchanged ? received[key] : toWire(key, value)];
    }),
  );

const logged = (line: string) => (error: unknown) => {
  console.log(line, titleOf(error));
  return failedAnswer(error);
};

const getWireSettings = (): Promise<WireSettings> =>
  apiV4
    .get<WireSettings>('/user/settings')
    .then((answer) => {
      console.log('Ws recebido');
      return record(answer);
    }, orWhenMissing({}))
    .catch(logged('Watch settings error: '));

const speedometerAnswer = { speedometer: optional([required(text)]) } as const;

export const WatchSettings = {
  getWireSettings,

  getWatchSettings: () => getWireSettings().then(decoded),

  /** `received` is what the document was once read from. */
  updateWatchSettings: (document: UserSettings, received: WireSettings = {}) =>
    apiV4.post('/user/settings', encoded(document, received)).then(nothing, logged('Watch settings error: ')),

  getSpeedometer: () =>
    apiV4
      .get('/user/speedometer')
      .then(bodyAs(speedometerAnswer), orWhenMissing<Shaped<typeof speedometerAnswer>>({}))
      .catch(logged('getSpeedometer error: ')),

  patchSpeedometer: (speedometer: string[]) =>
    apiV4
      .patch<unknown>('/user/speedometer', { speedometer })
      .then(body, orWhenMissing(undefined))
      .catch(logged('patchSpeedometer error: ')),
};
