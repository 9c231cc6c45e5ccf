import { testWatchStores } from '../../test/watchStoreTests';

const mockAsked = new Set<string>();

/** It answers nothing and only remembers what it was asked for. */
jest.mock('simulator/watch', () => ({
  simulatedWatch: new Proxy({}, { get: (_, name: string) => async () => void mockAsked.add(name) }),
}));

describe('with a bare double of the native module', testWatchStores);

it('takes no more than this to find, pair and sync a watch', () => {
  expect([...mockAsked].sort()).toEqual([
    'addListener',
    'disconnectCurrentDevice',
    'getFirmwareInfo',
    'initCRPSDK',
    'initIDOSDK',
    'initSMASDK',
    'initUTERTSDK',
    'pairDevice',
    'removeListeners',
    'scan',
    'syncDataHistory',
    'updateFirmwareV2',
  ]);
});
