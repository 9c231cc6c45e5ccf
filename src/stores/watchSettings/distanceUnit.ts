/*
 * Keeps the unit of distance, kilometres unless another is stored. Its action for a settings
 * document does more than apply it: a missing unit is also written back.
 */
import { startAll } from '@/core/async';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { actionsOf, containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

export type DistanceUnit = 'km' | 'miles';

const DEFAULT_UNIT = 'km';

function useDistanceUnitData() {
  const { setDistanceUnitInUserSettings, completeUserSettings } = useUserSettingsContext(actionsOf);
  const setting = useWatchSetting<DistanceUnit>({
    name: 'distance_unit',
    initial: DEFAULT_UNIT,
    // An empty string counts as missing too, because of the || operator.
    read: ({ distance_unit }) => distance_unit || DEFAULT_UNIT,
    save: setDistanceUnitInUserSettings,
    send: Smartwatch.setDistanceUnit,
  });

  return {
    data: { unit: setting.value },
    actions: {
      setDistanceUnit: setting.set,
      /** A document without a unit is given the default. */
      async setUnitsFromUserSettings(settings: UserSettings, sendToWatch: boolean) {
        // Not awaited, so the unit is applied without waiting for the write. The settings object
        // isn't changed here, and read turns its missing unit into km by itself.
        if (!settings.distance_unit) startAll([() => completeUserSettings({ distance_unit: DEFAULT_UNIT })]);
        await setting.apply(settings, sendToWatch);
      },
      restore: setting.restore,
      resetDistanceUnit: setting.reset,
    },
  };
}

export const [DistanceUnitStoreProvider, useDistanceUnitContext] = containerStore(useDistanceUnitData);

export { useDistanceUnitData as __useDistanceUnitData };
