import { useEffect } from 'react';
import {
  useAutomaticNotDisturbContext,
  useAutomaticSpo2MonitoringContext,
  useAutomaticStressMonitoringContext,
  useDistanceUnitContext,
  useFindTelephoneContext,
  useGestureContext,
  useHandWashingReminderContext,
  useHeartRateMonitoringContext,
  useMenstrualCycleContext,
  useMovementReminderContext,
  useMusicContext,
  useNotDisturbContext,
  usePairingContext,
  useScreenTimeContext,
  useSedentarismContext,
  useSmartWorkoutContext,
  useTimeFormatContext,
  useUserContext,
  useWatchDisplayContext,
  useWaterReminderContext,
} from '@/container';
import { startAll } from '@/core/async';
import { useUserSettingsContext } from '@/stores/userSettings';
import { useDeviceHighlightsContext } from '@/stores/watchSettings/deviceHighlights';

/**
 * Gives every setting without a copy of its own what the phone remembers of the settings document. Until a sync has
 * ended they would show their defaults, and a screen would save those over the user's own.
 */
export function useRestoredWatchSettings() {
  const { getStoredUserSettings } = useUserSettingsContext().actions;
  const userId = useUserContext(({ data }) => data.loggedUser.id);
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const stores = [
    useHeartRateMonitoringContext(),
    useAutomaticStressMonitoringContext(),
    useAutomaticSpo2MonitoringContext(),
    useSedentarismContext(),
    useMovementReminderContext(),
    useAutomaticNotDisturbContext(),
    useWaterReminderContext(),
    useHandWashingReminderContext(),
    useDeviceHighlightsContext(),
    useGestureContext(),
    useFindTelephoneContext(),
    useMusicContext(),
    useNotDisturbContext(),
    useDistanceUnitContext(),
    useScreenTimeContext(),
    useTimeFormatContext(),
    useMenstrualCycleContext(),
    useWatchDisplayContext(),
    useSmartWorkoutContext(),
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
