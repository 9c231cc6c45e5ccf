import { useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { usePairingContext } from '@/watch/pairing';

/** Does for `simulator.watch.pair` what the pairing screens do, or the app's start for the paired one; it draws nothing. */
export function OfferPairing() {
  const { getCachePairedDeviceModel, getLastDevice, pairDevice, reconectDevice } =
    usePairingContext().actions;

  useEffect(() => {
    async function pair({ deviceId, name }: { deviceId: string; name: DeviceModel }) {
      // In line behind the app's own start, which may still be looking for the last watch.
      await getCachePairedDeviceModel();
      const last = await getLastDevice();
      if (last?.deviceId === deviceId) reconectDevice();
      else pairDevice(deviceId, name);
    }
    const subscription = DeviceEventEmitter.addListener('simulator-pair', pair);
    return () => subscription.remove();
  }, [getCachePairedDeviceModel, getLastDevice, pairDevice, reconectDevice]);

  return null;
}
