import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScannedDevice } from '@/bridge/records';
import { useGiveWay } from '@/components';
import { usePairingContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { PairingStackParams } from '@/navigation/params';
import { formatMacAddress } from '@/watch/formatMacAddress';
import { isWatchFound } from '@/watch/isWatchFound';

/** Milliseconds until an attempt has failed. */
export const PATIENCE = { USUAL: 9000, LONG: 30000 };

const WRONG_WATCH_SHOWS = 1000;

/**
 * Connects the watch, in one attempt after another: the screen stays below the failure screen, from which its user comes
 * back to the next one. A connection that is late still counts. Answers how often he has tried again.
 */
export function useConnecting(
  { deviceId, deviceName, connectingMode }: PairingStackParams['ConnectingDevice'],
  patience: number,
) {
  const navigation = useNavigation<NativeStackNavigationProp<PairingStackParams>>();
  const giveWay = useGiveWay();
  const isFocused = useIsFocused();
  const { scanDevice, pairDevice } = usePairingContext(actionsOf);
  // A watch that was just forgotten is still connected for a moment, but has no model any more.
  const isPaired = usePairingContext(
    ({ data }) => isWatchFound(data.pairState) && data.lastPairedDeviceModel === deviceName,
  );
  // A QR code tells only the address: the watch has to be found before it can be paired.
  const isByCode = connectingMode === 'qrCode';
  const scanned = useScanned(deviceId);
  const [retries, setRetries] = useState(0);
  const hasTried = useRef(false);
  /** What ends the attempt that is under way. */
  const timeout = useRef<ReturnType<typeof setTimeout>>(undefined);

  function endAttemptIn(milliseconds: number, end: () => void) {
    clearTimeout(timeout.current);
    timeout.current = setTimeout(() => {
      timeout.current = undefined;
      end();
    }, milliseconds);
  }

  const attempt = useEffectEvent(() => {
    // While he was in the help centre the attempt went on.
    if (timeout.current) return;
    if (hasTried.current) setRetries(retries + 1);
    hasTried.current = true;
    // `navigate` would close the help centre, if he reads there.
    endAttemptIn(patience, () => navigation.push('FailedConnectDevice', { deviceName }));
    if (isByCode) scanDevice();
    else pairDevice(deviceId, deviceName);
  });
  useEffect(() => {
    if (isFocused) attempt();
  }, [isFocused]);

  const connect = useEffectEvent(({ deviceId: scannedId, name }: ScannedDevice) => {
    if (name === deviceName) pairDevice(scannedId, name);
    else
      endAttemptIn(WRONG_WATCH_SHOWS, () =>
        giveWay('QrCodePairing', { error: 'wrongDeviceName', wrongDevice: name }),
      );
  });
  useEffect(() => {
    if (isByCode && scanned) connect(scanned);
  }, [isByCode, scanned]);

  const succeed = useEffectEvent(() => giveWay('DeviceConnectedSuccessfully'));
  useEffect(() => {
    if (isPaired) succeed();
  }, [isPaired]);

  useEffect(() => () => clearTimeout(timeout.current), []);

  return retries;
}

/** The watch with the address, anew with each scan that finds it; what a scan before this screen found doesn't count. */
function useScanned(address: string) {
  const scanned = usePairingContext(({ data }) =>
    data.deviceList.find(({ deviceId }) => formatMacAddress(deviceId) === formatMacAddress(address)),
  );
  const [earlier] = useState(scanned);
  return scanned === earlier ? undefined : scanned;
}
