/*
 * Gathers the stores of the watch's settings in one record and derives the rest from it: the
 * providers for the container, the types of the keys and action names, and the lists of actions to
 * run. A store that is added to the record therefore joins the restore, the sync and the sign-out
 * without further wiring, provided that its actions are named to match. The order of the record is
 * also the order in which `useSettingActions` returns the actions. Calling them is left to whoever
 * uses that hook.
 */
import { actionsOf, type ContainerStore } from '@/core/store';
import { AutomaticBrightnessStoreProvider, useAutomaticBrightnessContext } from './automaticBrightness';
import { AutomaticNotDisturbStoreProvider, useAutomaticNotDisturbContext } from './automaticNotDisturb';
import {
  AutomaticSpo2MonitoringStoreProvider,
  useAutomaticSpo2MonitoringContext,
} from './automaticSpo2Monitoring';
import {
  AutomaticStressMonitoringStoreProvider,
  useAutomaticStressMonitoringContext,
} from './automaticStressMonitoring';
import { DeviceHighlightsStoreProvider, useDeviceHighlightsContext } from './deviceHighlights';
import { DistanceUnitStoreProvider, useDistanceUnitContext } from './distanceUnit';
import { FindTelephoneStoreProvider, useFindTelephoneContext } from './findTelephone';
import { GestureStoreProvider, useGestureContext } from './gesture';
import { HandWashingReminderStoreProvider, useHandWashingReminderContext } from './handWashingReminder';
import { HeartRateMonitoringStoreProvider, useHeartRateMonitoringContext } from './heartRateMonitoring';
import { MenstrualCycleStoreProvider, useMenstrualCycleContext } from './menstrualCycle';
import { MovementReminderStoreProvider, useMovementReminderContext } from './movementReminder';
import { MusicStoreProvider, useMusicContext } from './music';
import { NotDisturbStoreProvider, useNotDisturbContext } from './notDisturb';
import { NotificationStoreProvider, useNotificationContext } from './notification';
import { ReminderStoreProvider, useReminderContext } from './reminder';
import { ScreenTimeStoreProvider, useScreenTimeContext } from './screenTime';
import { SedentarismStoreProvider, useSedentarismContext } from './sedentarism';
import { SleepRespiratoryRateStoreProvider, useSleepRespiratoryRateContext } from './sleepRespiratoryRate';
import { SmartWorkoutStoreProvider, useSmartWorkoutContext } from './smartWorkout';
import { TimeFormatStoreProvider, useTimeFormatContext } from './timeFormat';
import { useWatchDisplayContext, WatchDisplayStoreProvider } from './watchDisplay';
import { useWaterReminderContext, WaterReminderStoreProvider } from './waterReminder';

/**
 * The store of every setting of the watch, under its key in the container. Their actions are found by name: `restore` at
 * the start, `…FromUserSettings` in a sync, and at the sign-out `reset…`, in this order.
 */
const SETTING_STORES = {
  notification: [NotificationStoreProvider, useNotificationContext],
  sedentarism: [SedentarismStoreProvider, useSedentarismContext],
  smartWorkout: [SmartWorkoutStoreProvider, useSmartWorkoutContext],
  reminder: [ReminderStoreProvider, useReminderContext],
  timeformat: [TimeFormatStoreProvider, useTimeFormatContext],
  gesture: [GestureStoreProvider, useGestureContext],
  watchDisplay: [WatchDisplayStoreProvider, useWatchDisplayContext],
  distanceUnit: [DistanceUnitStoreProvider, useDistanceUnitContext],
  screenTime: [ScreenTimeStoreProvider, useScreenTimeContext],
  waterReminder: [WaterReminderStoreProvider, useWaterReminderContext],
  automaticNotDisturb: [AutomaticNotDisturbStoreProvider, useAutomaticNotDisturbContext],
  movementReminder: [MovementReminderStoreProvider, useMovementReminderContext],
  notDisturb: [NotDisturbStoreProvider, useNotDisturbContext],
  screenBrightness: [AutomaticBrightnessStoreProvider, useAutomaticBrightnessContext],
  menstrualCycle: [MenstrualCycleStoreProvider, useMenstrualCycleContext],
  sleepRespiratoryRate: [SleepRespiratoryRateStoreProvider, useSleepRespiratoryRateContext],
  automaticStressMonitoring: [AutomaticStressMonitoringStoreProvider, useAutomaticStressMonitoringContext],
  automaticSpo2Monitoring: [AutomaticSpo2MonitoringStoreProvider, useAutomaticSpo2MonitoringContext],
  handWashingReminder: [HandWashingReminderStoreProvider, useHandWashingReminderContext],
  deviceHighlights: [DeviceHighlightsStoreProvider, useDeviceHighlightsContext],
  heartRateMonitoring: [HeartRateMonitoringStoreProvider, useHeartRateMonitoringContext],
  findTelephone: [FindTelephoneStoreProvider, useFindTelephoneContext],
  music: [MusicStoreProvider, useMusicContext],
} satisfies Record<string, ContainerStore>;

/** For the container's registry. */
export const settingProviders = Object.fromEntries(
  Object.entries(SETTING_STORES).map(([key, [Provider]]) => [key, Provider]),
);

/**
 * The literal keys survive because the record is checked with `satisfies`. Annotated as a
 * `Record<string, ContainerStore>` it would give plain `string` here.
 */
export type SettingStore = keyof typeof SETTING_STORES;

/**
 * Index 1 is the hook in each pair of provider and hook, so swapping the two in an entry would
 * break this type as well as the calls below.
 */
type ActionsOf<Store extends SettingStore> = ReturnType<(typeof SETTING_STORES)[Store][1]>['actions'];

/** The names of the actions by which these stores take their part of the settings document. */
export type SettingFromDocument = {
  /**
   * Each store is mapped to its matching action names, and the index at the end turns that mapping
   * into one union. Music adds 'setMusicControlFromUserSettings' but not 'setMusicControl'; a
   * store without such an action would add nothing.
   */
  [Store in SettingStore]: Extract<keyof ActionsOf<Store>, `${string}FromUserSettings`>;
}[SettingStore];

/** The actions of all these stores that are named so, each after its name. */
export function useSettingActions(word: 'restore' | 'FromUserSettings' | 'reset') {
  // The wider type lets one loop call hooks whose data and actions differ from store to store.
  const stores: ContainerStore[] = Object.values(SETTING_STORES);
  // biome-ignore lint/correctness/useHookAtTopLevel: the list never changes, so the hooks are always the same ones
  const actions = stores.map(([, useStore]) => useStore(actionsOf));
  // The result stays a list of pairs because names repeat: many stores have an action called
  // `restore`, and an object keyed by name would keep just the last of them. The document's word
  // is matched at the end of a name, the other two at its start and with their case, so 'reset'
  // finds both `resetMusicControl` and `resetStore`, while 'restore' finds neither.
  return actions
    .flatMap(Object.entries)
    .filter(([name]) => (word === 'FromUserSettings' ? name.endsWith(word) : name.startsWith(word)));
}
