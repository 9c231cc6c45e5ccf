import type { UserSettings } from '@/core/backend/WatchSettings';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

export type DistanceUnit = 'km' | 'miles';

const DEFAULT_UNIT = 'km';

function useDistanceUnitData() {
  const setting = useWatchSetting<DistanceUnit>({
    name: 'distance_unit',
    initial: DEFAULT_UNIT,
    save: useUserSettingsContext().actions.setDistanceUnitInUserSettings,
    send: Smartwatch.setDistanceUnit,
  });

  return {
    data: { unit: setting.value },
    actions: {
      setDistanceUnit: setting.set,
      /** A document without a unit is given the default. */
      setUnitsFromUserSettings: ({ distance_unit: unit }: UserSettings, sendToWatch: boolean) =>
        unit ? setting.apply(unit, sendToWatch) : setting.set(DEFAULT_UNIT, true, sendToWatch),
      restore: (settings: UserSettings) => setting.restore(settings.distance_unit || DEFAULT_UNIT),
      resetDistanceUnit: setting.reset,
    },
  };
}

export const [DistanceUnitStoreProvider, useDistanceUnitContext] = containerStore(useDistanceUnitData);

export { useDistanceUnitData as __useDistanceUnitData };
