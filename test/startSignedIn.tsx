import { controls as backend } from 'simulator/backend/faults';
import 'simulator/watch';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { Store, useAuthContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import type { DeviceModel } from '@/core/constants/deviceModels';

export const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Gives the watch the time that it takes to answer; ends as the operation does. */
export async function answered<Result>(operation: () => Result, milliseconds = 1000) {
  let outcome: Promise<Result> | undefined;
  await act(async () => {
    outcome = (async () => operation())();
    outcome.catch(() => {});
    await jest.advanceTimersByTimeAsync(milliseconds);
  });
  return outcome;
}

/** For `beforeEach`: a phone that nobody has used, on which time passes only when it is told to. */
export async function freshPhone() {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await AsyncStorage.clear();
  globalThis.simulator.watch.reset();
  globalThis.simulator.phone = undefined;
  backend.recover();
}

/** The app's stores, with the demonstration account signed in and the model's watch connected. */
export async function startSignedIn<Stores>(model: DeviceModel, useStores: () => Stores) {
  const { result, unmount } = renderHook(
    () => ({ stores: useStores(), auth: useAuthContext(), ...useLogoutHelper() }),
    { wrapper: Store },
  );
  await act(async () => {
    const { auth, loginAfterLastUser } = result.current;
    const account = { email: 'demo@orvalen.example', password: 'Orvalen2026' };
    Object.assign(auth.data.loginFlowData.current, account);
    await loginAfterLastUser(await auth.actions.signIn());
  });
  await act(() => globalThis.simulator.watch.pair(model));
  return {
    now: () => result.current.stores,
    signOut: () =>
      act(() => result.current.auth.actions.signOut().then(result.current.clearStateAfterLogoutOrDeletion)),
    close: unmount,
  };
}
