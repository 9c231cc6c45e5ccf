/*
 * Runs one sync at a time and tells its status. startSync notes the time and waits; then
 * requestRecords asks the watch and sets a watchdog. The watch's events move the status on, until
 * stopSync, called from outside or by the watchdog, ends it. That the watch has finished doesn't
 * end the sync: isSyncOngoingRef stays true until stopSync or resetSync, and meanwhile startSync
 * does nothing.
 */
import { useRef, useState } from 'react';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { DEBUG } from '@/core/consoleFormats';
import { MIN_INTERVAL_BETWEEN_SYNCS_MINUTES, SYNC_STATUS } from '@/core/constants/sync';
import { Logger } from '@/core/logger';
import { Storage } from '@/core/storage';
import { timeSince } from '@/core/time';
import { Smartwatch } from './Smartwatch';

const LAST_SYNC_TIME = 'useWatchInfoContext-lastSyncTime';

/** How long after a sync was asked for the watch hears of it. */
const TIME_BEFORE_REQUEST = 3000;
/** A sync that nobody has ended by then is over. */
const LONGEST_SYNC = 50000;

/** The watch's half of a sync: it gathers its records and tells how far it is. */
export function useWatchSync() {
  const [syncStatus, setSyncStatus] = useState<(typeof SYNC_STATUS)[keyof typeof SYNC_STATUS]>(
    SYNC_STATUS.NONE,
  );
  const [lastSyncTime, setLastSyncTime] = useState<Date | null>(null);
  const isSyncOngoingRef = useRef(false);
  const comingRequest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const watchdog = useRef<ReturnType<typeof setTimeout>>(undefined);

  function clearTimers() {
    clearTimeout(comingRequest.current);
    clearTimeout(watchdog.current);
    // Blanked, since sync-started takes a set watchdog as the sign that the request has gone out.
    watchdog.current = undefined;
  }

  function stopSync() {
    clearTimers();
    setSyncStatus(SYNC_STATUS.COMPLETED);
    isSyncOngoingRef.current = false;
  }

  function requestRecords() {
    Logger.log(DEBUG.BgGray, 'syncDataHistory do Core sendo chamado pelo watchInfoStore.startSync.');
    Smartwatch.syncDataHistory();
    watchdog.current = setTimeout(() => {
      Logger.log('Sync finalizado via timeout');
      stopSync();
    }, LONGEST_SYNC);
  }

  function startSync() {
    // A ref, since two calls within one render would both see the old state.
    if (isSyncOngoingRef.current) return;
    isSyncOngoingRef.current = true;
    // From here every end is a change, also that of a sync to which the watch says nothing.
    setSyncStatus(SYNC_STATUS.NONE);
    const now = new Date();
    setLastSyncTime(now);
    Storage.storeData(LAST_SYNC_TIME, String(now)).catch(() => {});
    // The watchdog is set once this fires, so a sync that nobody ends is over 3000 + 50000
    // milliseconds after startSync.
    comingRequest.current = setTimeout(requestRecords, TIME_BEFORE_REQUEST);
  }

  useNativeEvent('sync-started', () => {
    if (isSyncOngoingRef.current && watchdog.current) setSyncStatus(SYNC_STATUS.STARTED);
  });

  useNativeEvent('sync-finished', () => {
    if (isSyncOngoingRef.current) setSyncStatus(SYNC_STATUS.COMPLETE_WATCH);
    else Logger.log(DEBUG.BgYellow, 'handleSyncCompleted foi chamado com isSyncOngoingRef.current=false.');
  });

  async function loadSyncCaches() {
    const time = await Storage.getData(LAST_SYNC_TIME).catch(() => null);
    // A sync begun while storage was being read has set a newer time, which wins.
    if (time) setLastSyncTime((held) => held ?? new Date(time));
  }

  async function getTimePassedAfterLastSyncInfo() {
    const time = await Storage.getData(LAST_SYNC_TIME);
    // Without a stored time a first sync isn't held up.
    if (!time) return { minutesSinceLastSync: null, hasEnoughTimePassed: true };
    const minutesSinceLastSync = timeSince(time, 'minute');
    return {
      minutesSinceLastSync,
      hasEnoughTimePassed: minutesSinceLastSync > MIN_INTERVAL_BETWEEN_SYNCS_MINUTES,
    };
  }

  function resetSync() {
    // Or a pending request would still reach the watch after the reset, and the watchdog would set
    // COMPLETED.
    clearTimers();
    setLastSyncTime(null);
    setSyncStatus(SYNC_STATUS.NONE);
    isSyncOngoingRef.current = false;
    Storage.forget(LAST_SYNC_TIME);
  }

  return {
    syncStatus,
    lastSyncTime,
    isSyncOngoingRef,
    startSync,
    stopSync,
    loadSyncCaches,
    getTimePassedAfterLastSyncInfo,
    resetSync,
  };
}
