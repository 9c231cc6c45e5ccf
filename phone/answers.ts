/*
 * Answers in place of a phone's native modules. Each call of makeAnswers returns two tables, one
 * for React Native's modules and one for Expo's, in which a member is either a plain value or a
 * function that works its answer out. Three maps hold what the app stores, keeps in the secure
 * store and writes to files. They belong to one call, so each phone starts empty and shares no
 * storage with another.
 */
import type { Platform } from './definitions';
import { API_LEVEL } from './permissions';
import { SIZE } from './screen';

type Callback = (...values: unknown[]) => void;

const REACT_NATIVE = { major: 0, minor: 0, patch: 0, prerelease: null };
const PLACE = { latitude: -23.55, longitude: -46.63, accuracy: 12, altitude: 760, heading: 0, speed: 0 };
const GRANTED = { granted: true, canAskAgain: true, status: 'granted', expires: 'never' };

/** What the phone's modules answer beyond a plain value: a phone in Brazil whose user allows everything. */
export function makeAnswers(platform: Platform) {
  const isAndroid = platform === 'android';
  const stored = new Map<string, string>();
  const safe = new Map<string, string>();
  const files = new Map<string, string | Uint8Array>();

  /** As on a phone, an answer comes in a later turn. */
  const answer = (callback: Callback, ...values: unknown[]) => setTimeout(callback, 2, ...values);

  // Android tells its sizes in physical pixels, which React Native divides by the scale: a width
  // of 400 is told as 1100. iOS tells points, so nothing is multiplied there and the scale of 3 is
  // only reported.
  const scale = isAndroid ? 2.75 : 1;
  const window = {
    width: SIZE.width * scale,
    height: SIZE.height * scale,
    scale: isAndroid ? scale : 3,
    fontScale: 1,
  };

  /** Another app takes a moment to come up. */
  const links = {
    canOpenURL: async () => true,
    openURL: () => new Promise((opened) => setTimeout(opened, 300, true)),
  };

  // React Native's Linking asks IntentAndroid on Android and LinkingManager on iOS, so both names
  // lead to the same answers.
  const nativeModules = {
    IntentAndroid: links,
    LinkingManager: links,
    PlatformConstants: {
      // Platform.Version comes from Version on Android and from osVersion on iOS.
      getConstants: () => ({
        reactNativeVersion: REACT_NATIVE,
        ...(isAndroid
          ? { Version: API_LEVEL, Release: '15', Brand: 'Maker', Manufacturer: 'Maker', Model: 'Phone' }
          : { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone' }),
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: isAndroid
          ? { windowPhysicalPixels: window, screenPhysicalPixels: window }
          : { window, screen: window },
      }),
    },
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    Appearance: { getColorScheme: () => 'light' },
    RNCAsyncStorage: {
      multiGet(keys: string[], done: Callback) {
        const pairs = keys.map((key) => [key, stored.get(key) ?? null]);
        // One value of more than 2,000,000 characters fails the whole read on Android, though
        // multiSet took it without complaint. A missing key gives NaN here, which is not greater,
        // and so passes as null.
        const isTooLong = isAndroid && pairs.some(([, value]) => Number(value?.length) > 2e6);
        answer(done, isTooLong ? [{ message: 'Row too big to fit into CursorWindow' }] : null, pairs);
      },
      multiSet(pairs: [string, string][], done: Callback) {
        // The values are in place before the callback runs, so a read that follows at once already
        // sees them.
        for (const [key, value] of pairs) stored.set(key, value);
        answer(done, null);
      },
      multiRemove(keys: string[], done: Callback) {
        for (const key of keys) stored.delete(key);
        answer(done, null);
      },
      getAllKeys: (done: Callback) => answer(done, null, [...stored.keys()]),
    },
    NativeIdleCallbacksCxx: {
      // The handle is that of setTimeout, which is why clearTimeout can cancel it.
      requestIdleCallback: (callback: Callback) =>
        setTimeout(callback, 5, { didTimeout: false, timeRemaining: () => 40 }),
      cancelIdleCallback: clearTimeout,
    },
    NativePerformanceCxx: { now: () => Date.now() },
  };

  type File = { given: (string | File)[]; uri: string };
  // These members work on this, an object whose given holds the parts of its path. They read uri
  // as a plain property, so it has to be offered as a getter.
  const file = {
    uri(this: File): string {
      return this.given.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    },
    // Folders and files share one map by uri, so a folder exists only once it was created, but a
    // write does not need it.
    exists(this: File) {
      return files.has(this.uri);
    },
    create(this: File) {
      files.set(this.uri, '');
    },
    write(this: File, content: string | Uint8Array) {
      files.set(this.uri, content);
    },
    text(this: File) {
      return files.get(this.uri);
    },
    bytes(this: File) {
      return files.get(this.uri);
    },
    delete(this: File) {
      files.delete(this.uri);
    },
  };

  const readSafe = (key: string) => safe.get(key) ?? null;
  // The value comes before the key, as expo-secure-store passes them. Map.set returns the map, so
  // the answer is always true.
  const writeSafe = (value: string, key: string) => Boolean(safe.set(key, value));

  const expoModules = {
    ExpoLocalization: {
      getLocales: [{ languageTag: 'pt-BR', languageCode: 'pt', regionCode: 'BR', decimalSeparator: ',' }],
      getCalendars: [{ calendar: 'gregory', uses24hourClock: true, timeZone: 'America/Sao_Paulo' }],
    },
    ExpoNetwork: { getNetworkStateAsync: { type: 'WIFI', isConnected: true, isInternetReachable: true } },
    ExpoBattery: { getBatteryLevelAsync: 0.9 },
    ExpoFontLoader: { getLoadedFonts: ['Roboto-Regular', 'Roboto-Bold'] },
    ExpoLocation: {
      hasServicesEnabledAsync: true,
      getForegroundPermissionsAsync: GRANTED,
      requestForegroundPermissionsAsync: GRANTED,
      // A function, so that the timestamp is that of the call and not of the moment when the table
      // was built.
      getCurrentPositionAsync: () => ({ coords: PLACE, timestamp: Date.now() }),
    },
    ExponentImagePicker: {
      getCameraPermissionsAsync: GRANTED,
      requestCameraPermissionsAsync: GRANTED,
      getMediaLibraryPermissionsAsync: GRANTED,
      requestMediaLibraryPermissionsAsync: GRANTED,
    },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: GRANTED,
      requestPermissionsAsync: GRANTED,
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: readSafe,
      getValueWithKeySync: readSafe,
      setValueWithKeyAsync: writeSafe,
      setValueWithKeySync: writeSafe,
      deleteValueWithKeyAsync: (key: string) => safe.delete(key),
    },
    FileSystem: { documentDirectory: 'file:///documents', cacheDirectory: 'file:///cache' },
    'FileSystem.FileSystemFile': file,
    'FileSystem.FileSystemDirectory': file,
  };

  return { nativeModules, expoModules };
}
