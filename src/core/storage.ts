import AsyncStorage from '@react-native-async-storage/async-storage';
import { system } from 'ui-kit/base';
import { readAs, type Shape, type Shaped, unread } from '@/bridge/shape';
import { safe } from '@/platform/files/safe';
import { crashReporting } from '@/platform/services/crashReporting';
import { newQueue } from './async';
import { buildSettings } from './buildSettings';

const LOGGED_USER = 'loggedUser';

/** The key of the watch models that were set up once on this phone. */
export const FIRST_SETTINGS_FLAGS = 'useFirstTimeSettingsStore-hasBeenThroughFirstSettingsFlags';

/** The key of who has had each watch, and since when: nobody else gets what it measured for him. */
export const WATCH_OWNERS = 'watchOwners';

/** The keys of what watches have told and the account doesn't hold yet, by user: it waits for his next sync. */
export const HEARD_STEPS = 'heardSteps';
export const HEARD_NIGHTS = 'heardNights';

/** How the keys begin of what the phone has seen of each user's exercises: his account may not have it yet. */
export const CUT_EXERCISES = 'useExerciseContext-cutExercises-';

/** How the keys begin of what belongs to the phone rather than to its user, or waits for him, and outlives a sign-out. */
const KEPT_KEYS = [
  'betaModalAlreadyDisplayed',
  FIRST_SETTINGS_FLAGS,
  WATCH_OWNERS,
  HEARD_STEPS,
  HEARD_NIGHTS,
  CUT_EXERCISES,
  'usePermissionContext-hasAskedBluetoothPermissions',
  'usePermissionContext-hasAskedLocationPermissions',
  'usePermissionContext-hasBeenThroughFirstPermissionsOnce',
  'lastEvaluationTime',
  'useOrvalenThemeData-setShouldShowThemeArrivedModal',
  'useOrvalenThemeData-themeMode',
];

/** How this build's keys end: one with a new code-version limit starts from empty storage. */
function keyEnding() {
  const { IOS_LIMIT_CODE_VERSION, ANDROID_LIMIT_CODE_VERSION } = buildSettings;
  const limit = system.isIos ? IOS_LIMIT_CODE_VERSION : ANDROID_LIMIT_CODE_VERSION;
  return `v${Number.parseInt(limit ?? '', 10)}`;
}

const storedKey = (key: string) => `@${key}${keyEnding()}`;

async function reported<Result>(operation: Promise<Result>): Promise<Result> {
  try {
    return await operation;
  } catch (error) {
    if (error instanceof Error) crashReporting.recordError(error);
    throw error;
  }
}

/** How often each key was written. */
const writes = new Map<string, number>();

/** What can't be written leaves nothing: an older text would later be taken for the newest one. */
async function write(place: typeof safe, key: string, text: string) {
  const stored = storedKey(key);
  const turn = (writes.get(stored) ?? 0) + 1;
  writes.set(stored, turn);
  try {
    await reported(place.setItem(stored, text));
  } catch (error) {
    const left = await place.getItem(stored).catch(() => null);
    // A newer text may be there by now, or on its way.
    if (left !== text && turn === writes.get(stored))
      await reported(place.removeItem(stored)).catch(() => {});
    throw error;
  }
}

const storeData = (key: string, text: string) => write(AsyncStorage, key, text);

/** The stored text, or null. */
async function getData(key: string) {
  return reported(AsyncStorage.getItem(storedKey(key)));
}

async function removeData(key: string) {
  await reported(AsyncStorage.removeItem(storedKey(key)));
}

/** For what nobody else may read. */
const storeSecret = (key: string, text: string) => write(safe, key, text);

/** The secret, or null. What earlier builds left among the rest is moved to the safe. */
async function getSecret(key: string) {
  const secret = await reported(safe.getItem(storedKey(key)));
  if (secret !== null) return secret;
  const left = await getData(key);
  if (left !== null)
    await storeSecret(key, left)
      .then(() => removeData(key))
      .catch(() => {});
  return left;
}

/** Removes a secret while nobody waits. */
function forgetSecret(key: string) {
  reported(safe.removeItem(storedKey(key))).catch(() => {});
  forget(key);
}

async function storeJsonData(key: string, value: unknown) {
  await storeData(key, JSON.stringify(value));
}

/** No JSON begins like this: the value lies in so many pieces, of the one set or the other. */
const PIECES_MARK = /^#(\d+)([ab]?)$/;

function pieceKeys(key: string, text: string | null) {
  const [, count = 0, set = ''] = text?.match(PIECES_MARK) ?? [];
  return Array.from({ length: Number(count) }, (_, index) => `${key}-${set}${index}`);
}

async function getJson(key: string): Promise<unknown> {
  const text = await getData(key);
  const keys = pieceKeys(key, text);
  if (keys.length > 0) return JSON.parse((await Promise.all(keys.map(getData))).join(''));
  return text === null ? null : JSON.parse(text);
}

/**
 * The stored value as its shape reads it, or null. It fails when something else is stored, as an older build or a
 * damaged phone may have left it. What is read without a shape can be anything.
 */
async function getJsonData(key: string): Promise<unknown>;
async function getJsonData<const S extends Shape>(key: string, shape: S): Promise<Shaped<S> | null>;
async function getJsonData(key: string, shape: Shape = unread) {
  const value = await getJson(key);
  return value === null ? null : readAs(shape, value);
}

/** Writes while nobody waits: what can't be written has been reported, and the app goes on. */
function persist(key: string, value: unknown) {
  storeJsonData(key, value).catch(() => {});
}

/** Android reads back nothing of more than 2 MB: so many characters take less, whichever they are. */
const LONGEST_PIECE = 500_000;

function inPieces(text: string) {
  const pieces: string[] = [];
  for (let start = 0, end: number; start < text.length; start = end) {
    end = start + LONGEST_PIECE;
    // The two halves of an emoji can only be stored together.
    if (/[\uD800-\uDBFF]/.test(text.charAt(end - 1))) end += 1;
    pieces.push(text.slice(start, end));
  }
  return pieces;
}

/** An older value could come last otherwise. */
const inTurn = newQueue();

/**
 * `persist` for a value that can grow long, such as a route. When it can't be written whole, the older one stays: it
 * is most of the same route.
 */
function persistLong(key: string, value: unknown) {
  const pieces = inPieces(JSON.stringify(value));

  async function writePieces() {
    const last = await getData(key).catch(() => null);
    const set = last?.endsWith('a') ? 'b' : 'a';
    const head = pieces.length === 1 ? String(pieces[0]) : `#${pieces.length}${set}`;
    const keys = pieceKeys(key, head);
    const entries = keys.map((name, index): [string, string] => [storedKey(name), String(pieces[index])]);
    await reported(AsyncStorage.multiSet(entries))
      .then(() => reported(AsyncStorage.setItem(storedKey(key), head)))
      .catch(() => {});
    const held = pieceKeys(key, await getData(key));
    const others = [...pieceKeys(key, last), ...keys].filter((name) => !held.includes(name));
    await AsyncStorage.multiRemove(others.map(storedKey));
  }
  inTurn(writePieces).catch(() => {});
}

/** Removes while nobody waits. */
function forget(key: string) {
  removeData(key).catch(() => {});
}

async function storeLoggedUser(user: object) {
  await storeJsonData(LOGGED_USER, user).catch(() => {});
}

async function removeLoggedUser() {
  await removeData(LOGGED_USER).catch(() => {});
}

/** Removes everything but this build's kept keys, also what builds with another limit left. */
async function clearStorage(alsoKept: string[] = []) {
  try {
    const kept = [...KEPT_KEYS, ...alsoKept];
    const isKept = (name: string) =>
      name.endsWith(keyEnding()) && kept.some((key) => name.startsWith(`@${key}`));
    const names = await AsyncStorage.getAllKeys();
    await AsyncStorage.multiRemove(names.filter((name) => !isKept(name)));
  } catch (error) {
    console.log('Erro ao limpar o armazenamento:', error);
  }
}

/** The app's only way to what it keeps across restarts. */
export const Storage = {
  storeData,
  getData,
  removeData,
  storeSecret,
  getSecret,
  forgetSecret,
  storeJsonData,
  getJsonData,
  persist,
  persistLong,
  forget,
  storeLoggedUser,
  removeLoggedUser,
  clearStorage,
};
