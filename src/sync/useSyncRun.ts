import { useEffect, useEffectEvent, useState } from 'react';
import { markUploads } from '@/core/backend/uploads';
import { DEBUG } from '@/core/consoleFormats';
import { SYNC_STATUS, SyncStep } from '@/core/constants/sync';
import { Logger } from '@/core/logger';
import { reasonOf } from '@/core/reasonOf';
import { actionsOf } from '@/core/store';
import { useWatchStay } from '@/stores/phoneServices/useWatchStay';
import { useUserContext } from '@/stores/user';
import { useUserSettingsContext } from '@/stores/userSettings';
import { useWatchInfoContext } from '@/watch/watchInfo';
import { type Outset, useOutset } from './useOutset';
import { useSyncTasks } from './useSyncTasks';
import type { SettingsPush } from './useUserSettingsSyncHandler';

/** How long a screen may show that the sync is complete. */
const COMPLETED_FOR = 500;

interface Options {
  syncUserSettings: (push: SettingsPush) => Promise<boolean>;
  shouldRunFullSync: boolean;
  /** The watch was there for the whole push, and answered. */
  onSettingsHandedOver: () => void;
}

/**
 * Once the watch has gathered its records they go to the backend, and then the settings to the watch. A run keeps the
 * options and the user with which it began. Answers how far the sync is.
 */
export function useSyncRun({ syncUserSettings, shouldRunFullSync, onSettingsHandedOver }: Options) {
  const [syncStep, setSyncStep] = useState(SyncStep.NONE);
  const [wasSyncWhole, setWasSyncWhole] = useState(false);
  const syncStatus = useWatchInfoContext(({ data }) => data.syncStatus);
  const isSyncOngoingRef = useWatchInfoContext(({ data }) => data.isSyncOngoingRef);
  const userId = useUserContext(({ data }) => data.loggedUser.id);
  const { stopSync } = useWatchInfoContext(actionsOf);
  const { renewUserSettings } = useUserSettingsContext(actionsOf);
  const tasks = useSyncTasks();
  const takeOutset = useOutset();

  /** Answers whether the watch got them all, and the account the movement. */
  async function handOverSettings({ model, isAbandoned, reporting }: Outset) {
    Logger.log(DEBUG.BgCyan, 'Recuperando UserSettings do usuário');
    const userSettings = await renewUserSettings();
    if (isAbandoned()) return false;
    const [areHandedOver, isMovementSent] = await Promise.all([
      syncUserSettings({ userSettings, shouldRunFullSync }).then((isWhole) => {
        if (isWhole) onSettingsHandedOver();
        if (!isAbandoned()) tasks.sendProfile();
        return isWhole;
      }),
      tasks
        .bringMovement(model, userSettings)
        .then(() => true)
        .catch(reporting('Falha ao sincroinzar activityMonitorStore: ')),
    ]);
    return areHandedOver && isMovementSent;
  }

  /** Answers whether all of it was done. */
  async function work(onRecordsSent: () => void) {
    const outset = takeOutset();
    if (!outset || !userId) return false;
    const hasUploadFailed = markUploads();
    tasks.sendWeatherAndGps(outset.model);
    const areRecordsSent = await tasks
      .bringRecords(outset.model, userId)
      .then(() => !hasUploadFailed())
      .catch(outset.reporting('Erro ao sincronizar históricos com o backend: '));
    if (outset.isAbandoned()) return false;
    Logger.log(DEBUG.BgYellow, 'Fim da sincronização dos históricos com o backend!');
    onRecordsSent();
    return outset.wasConnected && (await handOverSettings(outset)) && areRecordsSent;
  }

  /** Past the watchdog it still does its work, or a slow line would never get to the settings; but it tells no more. */
  async function run(sync: AbortSignal) {
    // The signal comes only with the next drawing.
    const isCurrent = () => !sync.aborted && isSyncOngoingRef.current;
    setSyncStep(SyncStep.WATCH_SYNCED);
    const isWhole = await work(() => isCurrent() && setSyncStep(SyncStep.SENT_API)).catch((failure) =>
      Logger.log('WatchSettings Error', reasonOf(failure)),
    );
    if (!isCurrent()) return;
    setWasSyncWhole(Boolean(isWhole));
    stopSync();
    Logger.log(DEBUG.BgGreen, 'Sync finalizado');
  }

  /** Answers what ends the reaction when the next status comes. */
  const reactTo = useEffectEvent((status: typeof syncStatus) => {
    switch (status) {
      case SYNC_STATUS.NONE:
        setWasSyncWhole(false);
        return setSyncStep(SyncStep.NONE);
      case SYNC_STATUS.STARTED:
        Logger.log(DEBUG.BgGreen, 'Sync iniciado');
        return setSyncStep(SyncStep.STARTED);
      case SYNC_STATUS.COMPLETE_WATCH: {
        const sync = new AbortController();
        run(sync.signal).catch(() => {});
        return () => sync.abort();
      }
      case SYNC_STATUS.COMPLETED: {
        setSyncStep(SyncStep.COMPLETED);
        const timer = setTimeout(() => setSyncStep(SyncStep.NONE), COMPLETED_FOR);
        return () => clearTimeout(timer);
      }
    }
  });

  useEffect(() => reactTo(syncStatus), [syncStatus]);

  // A sync that waits for a watch that is gone would keep the next one's from starting.
  useWatchStay(() => isSyncOngoingRef.current && stopSync());

  return { syncStep, wasSyncWhole };
}
