import { flag, required } from '@/bridge/shape';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { Storage } from '@/core/storage';
import { containerStore } from '@/core/store';
import { useSeenHint } from '@/core/useSeenHint';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

const LOCAL_COPY = 'useSleepRespiratoryRateContext-respiratoryRateMonitoringEnabled';
const TOOLTIP_SEEN = 'useSleepRespiratoryRateContext-hasSeenAutomaticRespiratoryRateTooltip';

type RespiratoryRateMonitoring = { enabled: boolean };

export const INITIAL_STATE: RespiratoryRateMonitoring = { enabled: true };

/** Whether the watch counts the breaths of its sleeping wearer. */
function useSleepRespiratoryRateData() {
  const tooltip = useSeenHint(TOOLTIP_SEEN);
  const setting = useWatchSetting<RespiratoryRateMonitoring>({
    name: 'sleep_respiratory_rate',
    initial: INITIAL_STATE,
    save: useUserSettingsContext().actions.setRespiratoryRateMonitoringFromUserSettings,
    send: Smartwatch.setAutomaticRespiratoryRateCheck,
    keep: (value) => Storage.persist(LOCAL_COPY, value),
  });

  return {
    data: {
      respiratoryRateMonitoring: setting.value,
      hasSeenAutomaticRespiratoryRateTooltip: tooltip.hasSeen,
    },
    actions: {
      setRespiratoryRateMonitoringControl: setting.set,
      setRespiratoryRateMonitoringControlFromUserSettings: (settings: UserSettings, sendToWatch: boolean) =>
        setting.apply(settings.sleep_respiratory_rate ?? INITIAL_STATE, sendToWatch),
      loadCaches() {
        Storage.getJsonData(LOCAL_COPY, { enabled: required(flag) }).then(setting.restore, () => {});
        tooltip.load();
      },
      updateHasSeenAutomaticRespiratoryRateTooltip: tooltip.update,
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
