import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { phonePermissions } from '@/platform/permissions/phonePermissions';
import { useBluetoothStatus } from '@/platform/permissions/useBluetoothStatus';
import { useAppStateVisible } from '@/platform/window/useAppStateVisible';
import { Permission } from '@/watch/PermissionChecks';
import { useIsConnected } from '@/watch/useIsConnected';

const { GRANTED, DENIED, BLOCKED } = PermissionResult;

type Answers = { bluetooth: PermissionResult; location: PermissionResult; isLocationOn: boolean };

/** What isn't known stands in nobody's way. */
const UNKNOWN: Answers = { bluetooth: GRANTED, location: GRANTED, isLocationOn: true };

async function askPhone(): Promise<Answers> {
  const [bluetooth, location, isLocationOn] = await Promise.all([
    Permission.checkBluetoothPermissions().catch(() => UNKNOWN.bluetooth),
    Permission.checkLocationPermission().catch(() => UNKNOWN.location),
    phonePermissions.isLocationOn().catch(() => UNKNOWN.isLocationOn),
  ]);
  return { bluetooth, location, isLocationOn };
}

/** What the phone must allow before a watch can be paired, and the way to the pairing. */
export function usePairingChecks() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isConnected = useIsConnected();
  const { appStateVisible } = useAppStateVisible();
  const bluetoothStatus = useBluetoothStatus() ?? undefined;
  const [answers, setAnswers] = useState(UNKNOWN);

  // biome-ignore lint/correctness/useExhaustiveDependencies: at these moments the user may have changed a setting
  useEffect(() => {
    let isNewest = true;
    void askPhone().then((next) => isNewest && setAnswers(next));
    return () => {
      isNewest = false;
    };
  }, [isFocused, appStateVisible, isConnected]);

  return {
    phone: {
      isFocused,
      appStateVisible,
      bluetoothStatus,
      hasBluetoothPermissions: answers.bluetooth !== DENIED,
      hasLocationPermissions: answers.location !== DENIED && answers.location !== BLOCKED,
      isLocationEnabled: answers.isLocationOn,
    },

    /** Asks afresh, so that the banners then say what is missing. Not for a user who has left meanwhile. */
    async canStartPairing() {
      const now = await askPhone();
      setAnswers(now);
      const isAllowed = now.bluetooth !== DENIED && now.location !== DENIED && now.isLocationOn;
      return isAllowed && bluetoothStatus === 'on' && navigation.isFocused();
    },

    goToPairing: () => navigation.dispatch(StackActions.replace('PairingStack', { screen: 'SelectDevice' })),
  };
}

export type PairingChecks = ReturnType<typeof usePairingChecks>;
