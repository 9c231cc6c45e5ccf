import type { CardOrderEntry } from '../constants/homeCards';
import { body, failedAnswer, nothing, orWhenMissing, titleOf } from './answers';
import { apiV4 } from './client';

/** What follows the user from one phone to the next, by key. Each reader knows its own default. */
export interface UserSettings {
  steps_goal?: number;
  distance_goal?: number;
  calories_goal?: number;
  sleep_goal?: number;
  exercise_time_goal?: number;
  movement_time_goal?: number;
  movement_reminder?: { movementTimeGoal?: number };
  highlights_card_order?: CardOrderEntry[];
  configurations_card_order?: CardOrderEntry[];
  [key: string]: unknown;
}

type WireValue = string | boolean | null | undefined;

function toWire(key: string, value: unknown): WireValue {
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

const decoded = (document: object): UserSettings =>
  Object.fromEntries(Object.entries(document).map(([key, value]) => [key, fromWire(value)]));

const logged = (line: string) => (error: unknown) => {
  console.log(line, titleOf(error));
  return failedAnswer(error);
};

export const WatchSettings = {
  getWatchSettings: (): Promise<UserSettings> =>
    apiV4
      .get<object>('/user/settings')
      .then(({ data }) => {
        console.log('Ws recebido');
        return decoded(data);
      }, orWhenMissing({}))
      .catch(logged('Watch settings error: ')),

  updateWatchSettings: (document: UserSettings) =>
    apiV4
      .post(
        '/user/settings',
        Object.fromEntries(Object.entries(document).map(([key, value]) => [key, toWire(key, value)])),
      )
      .then(nothing, logged('Watch settings error: ')),

  getSpeedometer: () =>
    apiV4
      .get<{ speedometer?: string[] }>('/user/speedometer')
      .then(body, orWhenMissing<{ speedometer?: string[] }>({}))
      .catch(logged('getSpeedometer error: ')),

  patchSpeedometer: (speedometer: string[]) =>
    apiV4
      .patch<unknown>('/user/speedometer', { speedometer })
      .then(body, orWhenMissing(undefined))
      .catch(logged('patchSpeedometer error: ')),
};
