import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { DeviceLocationEntry } from '@/bridge/records';
import { usePairingContext } from '@/container';
import { onLocationDeleted, readLocations } from '../../shared/deviceLocations';

/** Where the user's watches were last seen, the newest first. After a failure they stay as they were. */
export function useDeviceLocations() {
  const [locations, setLocations] = useState<DeviceLocationEntry[]>([]);
  const isFocused = useIsFocused();
  const pairState = usePairingContext(({ data }) => data.pairState);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a watch that comes or goes leaves a new location
  useEffect(() => {
    if (!isFocused) return;
    let isNewest = true;
    function read() {
      readLocations().then(
        (entries) => isNewest && setLocations(entries),
        () => {},
      );
    }
    read();
    const deletions = onLocationDeleted(read);
    return () => {
      isNewest = false;
      deletions.remove();
    };
  }, [isFocused, pairState]);

  return locations;
}
