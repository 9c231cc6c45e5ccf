import { useEffect } from 'react';
import {
  useDistanceUnitContext,
  useFindTelephoneContext,
  useGestureContext,
  useMusicContext,
  useNotDisturbContext,
  usePairingContext,
  useScreenTimeContext,
  useTimeFormatContext,
  useUserContext,
} from '@/container';
import { startAll } from '@/core/async';
import { useUserSettingsContext } from '@/stores/userSettings';

/**
 * Gives every setting without a copy of its own what the phone remembers of the settings document. Until a sync has
 * ended they would show their defaults, and a screen would save those over the user's own.
 */
export function useRestoredWatchSettings() {
  const { getStoredUserSettings } = useUserSettingsContext().actions;
  const userId = useUserContext(({ data }) => data.loggedUser.id);
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const stores = [
    useGestureContext(),
    useFindTelephoneContext(),
    useMusicContext(),
    useNotDisturbContext(),
    useDistanceUnitContext(),
    useScreenTimeContext(),
    useTimeFormatContext(),
  ];

  // biome-ignore lint/correctness/useExhaustiveDependencies: some settings can be read only once the model is known
  useEffect(() => {
    if (!userId) return;
    getStoredUserSettings().then(
      (settings) => settings && startAll(stores.map(({ actions }) => actions.restore.bind(null, settings))),
      () => {},
    );
  }, [userId, model]);
}
