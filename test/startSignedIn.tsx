/*
 * Renders one hook that reads the caller's stores, the auth context and the logout helper under a
 * single `Store`, then drives sign-in and pairing through it. Each step goes back to
 * `result.current`, because every render replaces it.
 */
import 'simulator/watch';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Store, useAuthContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import type { DeviceModel } from '@/core/constants/deviceModels';

/** The app's stores, with the demonstration account signed in and the model's watch connected. */
export async function startSignedIn<Stores>(model: DeviceModel, useStores: () => Stores) {
  // The wrapper reads this at each render, so `draw` can add content under the same `Store`
  // without mounting a new one.
  let drawn: ReactNode;
  const wrapper = ({ children }: { children?: ReactNode }) => (
    <Store>
      {children}
      {drawn}
    </Store>
  );
  const { result, rerender, unmount } = renderHook(
    () => ({ stores: useStores(), auth: useAuthContext(), ...useLogoutHelper() }),
    { wrapper },
  );
  await act(async () => {
    const { auth, loginAfterLastUser } = result.current;
    const account = { email: 'demo@orvalen.example', password: 'Orvalen2026' };
    // `signIn` is given no arguments, so the credentials go into the ref beforehand.
    Object.assign(auth.data.loginFlowData.current, account);
    await loginAfterLastUser(await auth.actions.signIn());
  });
  await act(() => globalThis.simulator.watch.pair(model));
  return {
    now: () => result.current.stores,
    signOut: () =>
      act(() => result.current.auth.actions.signOut().then(result.current.clearStateAfterLogoutOrDeletion)),
    /** Draws something that reads these stores. */
    draw(content: ReactNode) {
      drawn = content;
      rerender(undefined);
    },
    close: unmount,
  };
}
