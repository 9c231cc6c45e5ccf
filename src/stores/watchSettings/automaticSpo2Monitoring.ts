/*
 * Keeps the watch's blood oxygen setting as one record of three values, next to a flag for a
 * tooltip that was seen. useWatchSetting holds the record and is told here how to read it from the
 * settings document, where to save it and how to send it. The flag lives apart in useSeenHint, so
 * loading the cached data concerns the tooltip and not the record.
 */
import type { WatchSpo2Monitoring } from '@/bridge/records';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { completed } from '@/core/completed';
import { containerStore } from '@/core/store';
import { useSeenHint } from '@/core/useSeenHint';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

const TOOLTIP_SEEN = 'useSpo2Context-hasSeenSpo2SettingsTooltip';

export const INITIAL_STATE: WatchSpo2Monitoring = {
  automaticSpo2Enabled: true,
  spo2AlertEnabled: true,
  spo2Value: 75,
};

function monitoringIn(settings: UserSettings): WatchSpo2Monitoring {
  // INITIAL_STATE is the base, so a document without automatic_oxygenation still gives a record.
  const { automaticSpo2Enabled, spo2AlertEnabled, spo2Value } = completed(
    INITIAL_STATE,
    settings.automatic_oxygenation,
  );
  // Built anew from three named fields, so that anything else stored beside them doesn't travel on
  // to the watch.
  return { automaticSpo2Enabled, spo2AlertEnabled, spo2Value };
}

/** Whether the watch measures blood oxygen by itself, and below what it warns. */
function useAutomaticSpo2MonitoringData() {
  const tooltip = useSeenHint(TOOLTIP_SEEN);
  const setting = useWatchSetting<WatchSpo2Monitoring>({
    name: 'automatic_oxygenation',
    initial: INITIAL_STATE,
    read: monitoringIn,
    save: useUserSettingsContext().actions.setAutomaticSpo2InUserSettings,
    send: Smartwatch.setAutomaticSpo2,
  });

  return {
    data: { automaticSpo2Monitoring: setting.value, hasSeenSpo2SettingsTooltip: tooltip.hasSeen },
    actions: {
      // Callers pass the values by position, and they are packed into one record here. Both
      // switches default to true, so a plain call asks for saving and sending.
      setAutomaticSpo2Monitoring: (
        automaticSpo2Enabled: boolean,
        spo2AlertEnabled: boolean,
        spo2Value: number,
        saveToSettings = true,
        sendToWatch = true,
      ) => setting.set({ automaticSpo2Enabled, spo2AlertEnabled, spo2Value }, saveToSettings, sendToWatch),
      setAutomaticSpo2MonitoringFromUserSettings: setting.apply,
      restore: setting.restore,
      loadCachedData: tooltip.load,
      updateHasSeenSpo2SettingsTooltip: tooltip.update,
      // Two separate holders have to be reset, the record and the flag.
      resetAutomaticSpo2Monitoring() {
        setting.reset();
        tooltip.reset();
      },
    },
  };
}

export const [AutomaticSpo2MonitoringStoreProvider, useAutomaticSpo2MonitoringContext] = containerStore(
  useAutomaticSpo2MonitoringData,
);

export { useAutomaticSpo2MonitoringData as __useAutomaticSpo2MonitoringData };
