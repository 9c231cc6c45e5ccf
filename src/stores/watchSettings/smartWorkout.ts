/*
 * Keeps the switches for automatic exercise recognition on top of useWatchSetting, which carries a
 * change through state, settings document and watch. Both setters replace their own fields in the
 * newest value and leave the others alone.
 */
import type { WatchAutomaticActivity } from '@/bridge/records';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

export const INITIAL_STATE: WatchAutomaticActivity = {
  walk: true,
  run: true,
  bicycle: true,
  elliptical: true,
  rowing: true,
  pause: false,
  end: false,
};

/**
 * An object without keys counts as nothing saved. One with some keys isn't merged with the
 * defaults: { run: false } stays just that.
 */
const smartWorkoutIn = ({ smart_workout }: UserSettings) =>
  smart_workout && Object.keys(smart_workout).length > 0 ? smart_workout : INITIAL_STATE;

/** Which exercises the watch recognises by itself, and whether it pauses and ends them. */
function useSmartWorkoutData() {
  const setting = useWatchSetting<WatchAutomaticActivity>({
    name: 'smart_workout',
    initial: INITIAL_STATE,
    read: smartWorkoutIn,
    save: useUserSettingsContext().actions.setSmartWorkoutAutomaticCheckInUserSettings,
    send: Smartwatch.setSmartWorkout,
  });

  return {
    data: { smartWorkout: setting.value },
    actions: {
      // Starts from get() and not from setting.value, which is as old as the last render: a second
      // call in the same turn would drop the fields of the first.
      setSmartWorkout: (run: boolean, walk: boolean, elliptical: boolean, rowing: boolean) =>
        setting.set({ ...setting.get(), run, walk, elliptical, rowing }),
      setAutomaticPauseAndEndActivity: (pause: boolean, end: boolean) =>
        setting.set({ ...setting.get(), pause, end }),
      setSmartWorkoutFromUserSettings: setting.apply,
      restore: setting.restore,
      resetSmartWorkout: setting.reset,
    },
  };
}

export const [SmartWorkoutStoreProvider, useSmartWorkoutContext] = containerStore(useSmartWorkoutData);

export { useSmartWorkoutData as __useSmartWorkoutData };
