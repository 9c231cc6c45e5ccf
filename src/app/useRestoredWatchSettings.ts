import { useEffect } from 'react';
import {
  useAutomaticNotDisturbContext,
  useAutomaticSpo2MonitoringContext,
  useAutomaticStressMonitoringContext,
  useDeviceHighlightsContext,
  useDistanceUnitContext,
  useFindTelephoneContext,
  useGestureContext,
  useHandWashingReminderContext,
  useHeartRateMonitoringContext,
  useMenstrualCycleContext,
  useMovementReminderContext,
  useMusicContext,
  useNotDisturbContext,
  useScreenTimeContext,
  useSedentarismContext,
  useSmartWorkoutContext,
  useTimeFormatContext,
  useUserContext,
  useUserSettingsContext,
  useWatchDisplayContext,
  useWaterReminderContext,
} from '@/container';
import { startAll } from '@/core/async';

/**
 * Gives every setting without a copy of its own its part of the settings document: the phone's, or else the backend's.
 * Until a sync has ended they would show their defaults, and a screen would save those over the user's own.
 */
export function useRestoredWatchSettings() {
  const { getStoredUserSettings, renewUserSettings } = useUserSettingsContext().actions;
  const userId = useUserContext(({ data }) => data.loggedUser.id);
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each user
  useEffect(() => {
    if (!userId) return;
    const stay = new AbortController();
    async function restore() {
      const settings = (await getStoredUserSettings()) ?? (await renewUserSettings());
      if (!stay.signal.aborted) startAll(stores.map(({ actions }) => actions.restore.bind(null, settings)));
    }
    restore().catch(() => {});
    return () => stay.abort();
  }, [userId]);
}
