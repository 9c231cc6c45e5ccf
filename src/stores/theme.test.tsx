/*
 * Starts the app's stores and checks which theme comes out and who is told of the light one. A
 * second `start` within a test plays a restart: it mounts new stores, which learn of the first
 * ones through `Storage`.
 */
import { act, renderHook } from '@testing-library/react-native';
import * as ReactNative from 'react-native';
import { useTheme } from 'ui-kit/base';
import { Store } from '@/container';
import { Storage } from '@/core/storage';
import { THEME_MODE, useOrvalenThemeContext } from './theme';

const { SYSTEM, LIGHT, DARK } = THEME_MODE;

/** The app's theme after a start, as its stores have it. */
async function start() {
  const { result } = renderHook(() => ({ store: useOrvalenThemeContext(), theme: useTheme().type }), {
    wrapper: Store,
  });
  // `loadCache` returns no promise, so the async `act` is what gives its reads time to finish.
  await act(async () => result.current.store.actions.loadCache());
  return result;
}

beforeEach(() => Storage.clearStorage());

describe('theme', () => {
  it.each([
    [SYSTEM, 'dark', 'dark'],
    [SYSTEM, 'light', 'light'],
    [SYSTEM, 'unspecified', 'light'],
    [LIGHT, 'dark', 'light'],
    [DARK, 'light', 'dark'],
  ] as const)('with the mode %p on a %p phone is %p, also after a restart', async (mode, phone, expected) => {
    jest.spyOn(ReactNative, 'useColorScheme').mockReturnValue(phone);
    const first = await start();
    await act(async () => first.current.store.actions.updateThemeMode(mode));
    expect(first.current.theme).toBe(expected);
    const second = await start();
    expect(second.current.theme).toBe(expected);
  });

  it('is announced once, and only to those who were signed in before it came', async () => {
    // Each call is a start of its own, and a start also stores its answer.
    const owed = async () => (await start()).current.store.data.shouldShowLightModeFeatureAnnouncement;
    expect(await owed()).toBe(false);

    // The start above has stored `false`, which would settle the question for good. Without the
    // key, the signed-in user counts again.
    await Storage.removeData('useOrvalenThemeData-setShouldShowThemeArrivedModal');
    await Promise.all([Storage.storeData('loggedUser', '{}'), Storage.storeData('accessToken', 'token')]);
    expect(await owed()).toBe(true);
    const { store } = (await start()).current;
    await act(async () => store.actions.disableLightModeFeatureAnnouncement());
    expect(await owed()).toBe(false);
  });
});
