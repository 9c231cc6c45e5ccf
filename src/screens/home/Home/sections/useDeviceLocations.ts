import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { dayjs } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import type { DeviceLocationEntry } from '@/bridge/records';
import { formatMacAddress } from '@/components/pairing/formatMacAddress';
import { usePairingContext } from '@/container';

async function readLocations() {
  const entries = await BrevanoCore.getLastDeviceLocation();
  return entries
    .map((entry) => ({ ...entry, macAddress: formatMacAddress(entry.macAddress) }))
    .sort((one, other) => dayjs(other.lastPairDate).diff(one.lastPairDate));
}

/** Where the user's watches were last seen, the newest first. After a failure they stay as they were. */
export function useDeviceLocations() {
  const [locations, setLocations] = useState<DeviceLocationEntry[]>([]);
  const isFocused = useIsFocused();
  const pairState = usePairingContext(({ data }) => data.pairState);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a watch that comes or goes leaves a new location
  useEffect(() => {
    if (!isFocused) return;
    let isNewest = true;
    readLocations().then(
      (entries) => isNewest && setLocations(entries),
      () => {},
    );
    return () => {
      isNewest = false;
    };
  }, [isFocused, pairState]);

  return locations;
}
