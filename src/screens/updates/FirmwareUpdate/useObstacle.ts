import { useEffect } from 'react';
import { usePairingContext, useWatchInfoContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf } from '@/core/store';
import { useBluetoothStatus } from '@/platform/permissions/useBluetoothStatus';
import { phoneCondition } from '@/platform/phoneCondition';
import { ErrorType } from './ErrorModal';

/** Answers what finds the first thing that stands in the way of an update. */
export function useObstacle() {
  const bluetooth = useBluetoothStatus();
  const pairState = usePairingContext(({ data }) => data.pairState);
  const watchBattery = useWatchInfoContext(({ data }) => data.batteryStatus);
  const { getBatteryStatus } = useWatchInfoContext(actionsOf);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a watch that was away has told nothing
  useEffect(() => {
    getBatteryStatus();
  }, [pairState, getBatteryStatus]);

  return async () => {
    if (bluetooth !== 'on') return ErrorType.Bluetooth;
    if (!(await phoneCondition.isOnWifi())) return ErrorType.Network;
    // The watch waits for its firmware, and can do nothing else, however full its battery is.
    if (pairState === PAIRSTATE.DFU) return undefined;
    if (pairState !== PAIRSTATE.CONNECTED) return ErrorType.Connection;
    if (Number(watchBattery) < 50) return ErrorType.WatchBattery;
    if ((await phoneCondition.batteryLevel()) < 0.5) return ErrorType.PhoneBattery;
    return undefined;
  };
}
