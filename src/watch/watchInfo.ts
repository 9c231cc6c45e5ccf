/*
 * Joins the hooks for today's figures, firmware, syncing and phone finding with the battery level
 * into one store of data and actions. Native events feed the live data: getBatteryStatus and
 * getFirmwareInfo ask the watch, and what it tells arrives in data through such an event.
 */
import { useState } from 'react';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { containerStore } from '@/core/store';
import { Smartwatch } from './Smartwatch';
import { useFirmware } from './useFirmware';
import { useFoundPhone } from './useFoundPhone';
import { useTodayOnWatch } from './useTodayOnWatch';
import { useWatchSync } from './useWatchSync';

function useWatchInfoData() {
  const [batteryStatus, setBatteryStatus] = useState('');
  const { steps, sleep } = useTodayOnWatch();
  // Both resets are kept out of the spread actions: callers clear everything together through
  // resetWatchInfo.
  const {
    firmwareVersion,
    firmware,
    hasNewFirmwareVersion,
    showNewFirmwareModal,
    updateStatus,
    resetFirmware,
    ...firmwareActions
  } = useFirmware();
  const { syncStatus, lastSyncTime, isSyncOngoingRef, resetSync, ...syncActions } = useWatchSync();
  useFoundPhone();

  // A report of '85%' is kept as '85'.
  useNativeEvent('battery-status', ({ battery }) => setBatteryStatus(battery.replace('%', '')));

  return {
    data: {
      /** Percent, as text; empty until the watch has told it. */
      batteryStatus,
      firmwareVersion,
      firmware,
      hasNewFirmwareVersion,
      showNewFirmwareModal,
      updateStatus,
      pedometerData: steps.today,
      sleepData: sleep.today,
      syncStatus,
      isSyncOngoingRef,
      lastSyncTime,
    },
    actions: {
      ...firmwareActions,
      ...syncActions,
      getBatteryStatus: () => Smartwatch.getBatteryStatus(),
      getFirmwareInfo: () => Smartwatch.getFirmwareInfo(),
      async loadLiveDataCaches() {
        // Firmware and sync have loaders of their own among the spread actions.
        await Promise.all([steps.load(), sleep.load()]);
      },
      resetWatchInfo() {
        setBatteryStatus('');
        steps.reset();
        sleep.reset();
        resetFirmware();
        resetSync();
      },
    },
  };
}

export const [WatchInfoStoreProvider, useWatchInfoContext] = containerStore(useWatchInfoData);

export { useWatchInfoData as __useWatchInfoData };
