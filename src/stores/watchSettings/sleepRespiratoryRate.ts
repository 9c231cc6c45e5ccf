/*
 * Joins two independent things in one store: the switch for counting breaths during sleep, and
 * whether the user has seen the tooltip about it. The switch goes through `useWatchSetting` to the
 * document and the watch, the tooltip through `useSeenHint`. They meet again in the reset, which
 * clears both.
 */
import { containerStore } from '@/core/store';
import { useSeenHint } from '@/core/useSeenHint';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

const TOOLTIP_SEEN = 'useSleepRespiratoryRateContext-hasSeenAutomaticRespiratoryRateTooltip';

type RespiratoryRateMonitoring = { enabled: boolean };

export const INITIAL_STATE: RespiratoryRateMonitoring = { enabled: true };

/** Whether the watch counts the breaths of its sleeping wearer. */
function useSleepRespiratoryRateData() {
  const tooltip = useSeenHint(TOOLTIP_SEEN);
  const setting = useWatchSetting<RespiratoryRateMonitoring>({
    name: 'sleep_respiratory_rate',
    initial: INITIAL_STATE,
    // The fallback replaces the whole object when the field is missing or null, so without a
    // stored choice the monitoring is on.
    read: ({ sleep_respiratory_rate }) => sleep_respiratory_rate ?? INITIAL_STATE,
    save: useUserSettingsContext().actions.setRespiratoryRateMonitoringFromUserSettings,
    send: Smartwatch.setAutomaticRespiratoryRateCheck,
  });

  return {
    data: {
      respiratoryRateMonitoring: setting.value,
      hasSeenAutomaticRespiratoryRateTooltip: tooltip.hasSeen,
    },
    actions: {
      setRespiratoryRateMonitoringControl: setting.set,
      setRespiratoryRateMonitoringControlFromUserSettings: setting.apply,
      restore: setting.restore,
      loadCaches: tooltip.load,
      updateHasSeenAutomaticRespiratoryRateTooltip: tooltip.update,
      // The name has to begin with `reset`, since `useSettingActions` finds it by that.
      // `loadCaches` matches none of its words and has to be called separately.
      resetStore() {
        setting.reset();
        tooltip.reset();
      },
    },
  };
}

export const [SleepRespiratoryRateStoreProvider, useSleepRespiratoryRateContext] =
  containerStore(useSleepRespiratoryRateData);

export { useSleepRespiratoryRateData as __useSleepRespiratoryRateData };
