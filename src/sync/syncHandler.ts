import { actionsOf, standAloneStore } from '@/core/store';
import { useWatchInfoContext } from '@/watch/watchInfo';
import { useAutomaticSyncRunner } from './useAutomaticSyncRunner';
import { useFullSyncFlags } from './useFullSyncFlags';
import { useSyncOnceConnected } from './useSyncOnceConnected';
import { useSyncRun } from './useSyncRun';
import { useUserSettingsSyncHandler } from './useUserSettingsSyncHandler';

/** The app's half of a sync, and where screens start one. */
export function useSyncHandlerData() {
  const { startSync } = useWatchInfoContext(actionsOf);
  const flags = useFullSyncFlags();
  const { syncUserSettings } = useUserSettingsSyncHandler({ onFullSync: flags.noteFullSyncDate });
  const { syncStep, wasSyncWhole } = useSyncRun({
    syncUserSettings,
    shouldRunFullSync: flags.always || !flags.hasDone,
    onSettingsHandedOver: flags.noteFirstFullSync,
  });
  const blocks = useAutomaticSyncRunner({ startSync });
  const syncOnceConnected = useSyncOnceConnected(startSync);

  return {
    data: {
      syncStep,
      /** Whether the sync that has ended did all of its work: the last step is also reached by one that broke off. */
      wasSyncWhole,
      /** Whether every sync sends every setting to the watch, and not only the first after a pairing. */
      alwaysSyncFullUserSettings: flags.always,
      /** When the watch last got every setting, in milliseconds. */
      lastDateSyncFullUserSettings: flags.lastDate,
    },
    actions: {
      ...blocks,
      startSync,
      syncOnceConnected,
      syncUserSettings,
      loadCache: flags.load,
      updateAlwaysSyncFullUserSettings: flags.updateAlways,
    },
  };
}

export type SyncHandlerStore = ReturnType<typeof useSyncHandlerData>;

export const [SyncHandlerStoreContext, SyncHandlerStoreProvider, useSyncHandlerContext] =
  standAloneStore(useSyncHandlerData);
