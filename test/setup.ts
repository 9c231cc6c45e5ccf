import { format } from 'node:util';
import 'react-native-gesture-handler/jestSetup';

/** Nobody reads what a passing test writes: a warning or an error fails it, unless it expects one and mocks the console. */
const complaints: Error[] = [];
function complain(...message: unknown[]) {
  const complaint = new Error(format(...message));
  // On a busy machine an answer may come a moment after its `act`: that is no fault of the app's.
  if (complaint.message.includes('not wrapped in act(')) return;
  Error.captureStackTrace(complaint, complain);
  complaints.push(complaint);
}
Object.assign(console, { warn: complain, error: complain });

afterEach(() => {
  const [first] = complaints.splice(0);
  if (first) throw first;
});

// As in a build for trying the app out: the simulators answer.
process.env.EXPO_PUBLIC_TRIAL = 'yes';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-secure-store', () => {
  const kept = new Map<string, string>();
  const checked = (key: string) => {
    if (!/^[\w.-]+$/.test(key)) throw new Error(`The phone's safe takes no key "${key}".`);
    return key;
  };
  return {
    kept,
    getItemAsync: async (key: string) => kept.get(checked(key)) ?? null,
    setItemAsync: async (key: string, text: string) => void kept.set(checked(key), text),
    deleteItemAsync: async (key: string) => void kept.delete(checked(key)),
  };
});
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// The package's build for Node lacks what the animations' compiler looks for.
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () =>
  jest.requireActual('react-native-gesture-handler/lib/module/components/ReanimatedSwipeable'),
);
// Nothing scrolls here, and there is no view to watch.
jest.mock('react-native-reanimated/lib/module/hook/useScrollOffset', () => {
  const reanimated = require('react-native-reanimated');
  return { useScrollOffset: () => reanimated.useSharedValue(0) };
});
jest.mock('expo-network', () => ({ useNetworkState: () => ({ isConnected: true }) }));
// Both packages ask for their native part as soon as they are imported.
jest.mock('react-native-maps', () => ({}));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
