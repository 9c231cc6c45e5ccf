import { useEffect, useEffectEvent, useState } from 'react';
import { system } from '../../base';
import type { BannerType } from './banners';

/** Milliseconds that the network must be away, or back, before it counts. */
const NETWORK_DELAY = 1000;

export type PhoneState = {
  /** Whether the app is in the foreground. */
  appStateVisible: boolean;
  /** Whether the screen that shows the banners is the focused one. */
  isFocused: boolean;
  /** The adapter's state: "on", "off", "unauthorized", or something else while it isn't known yet. */
  bluetoothStatus?: string;
  netIsConnected?: boolean | null;
  pairStateIsDisconnected: boolean;
  hasBluetoothPermissions: boolean;
  hasLocationPermissions: boolean;
  isLocationEnabled: boolean;
  isIgnoringBatteryOptimizations: () => Promise<boolean>;
  checkIsNotificationServiceEnabled: () => Promise<boolean>;
};

/** Which banners there is a cause for. */
export function useActiveBanners(phone: PhoneState): Partial<Record<BannerType, boolean>> {
  const { bluetoothStatus, hasBluetoothPermissions, hasLocationPermissions, isLocationEnabled } = phone;
  const isBluetoothOn = bluetoothStatus === 'on';

  const [wasBluetoothOff, setWasBluetoothOff] = useState(false);
  const isSwitchKnown = isBluetoothOn || bluetoothStatus === 'off';
  if (isSwitchKnown && wasBluetoothOff === isBluetoothOn) setWasBluetoothOff(!isBluetoothOn);

  return {
    Internet: useIsOffline(phone.netIsConnected),
    BluetoothDisabled: wasBluetoothOff,
    BluetoothPermission: bluetoothStatus === 'unauthorized' || (isBluetoothOn && !hasBluetoothPermissions),
    LocationDisabled: !isLocationEnabled,
    LocationPermission: isLocationEnabled && !hasLocationPermissions,
    // Only when nothing else stands in the way of connecting.
    Disconnected:
      phone.pairStateIsDisconnected &&
      isBluetoothOn &&
      hasBluetoothPermissions &&
      hasLocationPermissions &&
      isLocationEnabled,
    NotificationPermission: useIsRefused(phone.checkIsNotificationServiceEnabled, phone),
    BatteryPermission: useIsRefused(phone.isIgnoringBatteryOptimizations, phone),
  };
}

function useIsOffline(isConnected?: boolean | null) {
  const [isOffline, setIsOffline] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOffline(!isConnected), NETWORK_DELAY);
    return () => clearTimeout(timer);
  }, [isConnected]);
  return isOffline;
}

/** Asks again whenever the user may come back from the phone's settings. On iOS there is nothing to ask. */
function useIsRefused(check: () => Promise<boolean>, { isFocused, appStateVisible }: PhoneState) {
  const [isRefused, setIsRefused] = useState(false);
  const ask = useEffectEvent(check);
  // biome-ignore lint/correctness/useExhaustiveDependencies: these changes are the moments to ask
  useEffect(() => {
    if (system.isIos) return;
    let isNewest = true;
    ask().then(
      (isGranted) => {
        if (isNewest) setIsRefused(!isGranted);
      },
      // What isn't known changes nothing.
      () => {},
    );
    return () => {
      isNewest = false;
    };
  }, [isFocused, appStateVisible]);
  return isRefused;
}
