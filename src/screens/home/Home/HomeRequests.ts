import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { usePairingContext, useSyncHandlerContext, useWatchInfoContext } from '@/container';
import { IDO_DEVICE_MODEL } from '@/core/constants/deviceModels';
import { AutomaticSyncBlocker } from '@/core/constants/sync';
import { actionsOf } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useIsConnected } from '@/watch/useIsConnected';

const TIME_BETWEEN_LIVE_VALUES = 5000;

/** What the home screen asks of the watch. A component, so that what it follows redraws nothing else. */
export function HomeRequests() {
  const isFocused = useIsFocused();
  const isConnected = useIsConnected();
  const hasLiveValues = usePairingContext(({ data }) =>
    IDO_DEVICE_MODEL.includes(data.lastPairedDeviceModel),
  );
  const { removeAutomaticSyncBlock } = useSyncHandlerContext(actionsOf);
  const { getFirmwareInfo } = useWatchInfoContext(actionsOf);
  const mayAskWatch = isFocused && isConnected;

  // At each focus: the screen may have stayed mounted below the pairing.
  useEffect(() => {
    if (isFocused) removeAutomaticSyncBlock(AutomaticSyncBlocker.PAIRING);
  }, [isFocused, removeAutomaticSyncBlock]);

  useEffect(() => {
    if (mayAskWatch) getFirmwareInfo();
  }, [mayAskWatch, getFirmwareInfo]);

  useEffect(() => {
    if (!mayAskWatch || !hasLiveValues) return;
    const timer = setInterval(() => Smartwatch.getLiveData(), TIME_BETWEEN_LIVE_VALUES);
    return () => clearInterval(timer);
  }, [mayAskWatch, hasLiveValues]);

  return null;
}
