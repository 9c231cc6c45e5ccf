/*
 * Feeds the banners of the profile panel with the state of the phone, the network and the watch,
 * and gives each banner the way to mend what it reports. Bluetooth, location and notification
 * access go straight to the phone. A permission goes through askOn, which chooses between the
 * app's own screen and its settings. The disconnected banner leads to pairing.
 */
import { useNavigation } from '@react-navigation/native';
import { BrevanoBanners } from 'ui-kit';
import { usePairingContext, usePermissionContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import { hasAppSettings, openAppSettings } from '@/platform/permissions/openAppSettings';
import {
  activateBluetooth,
  goToLocationSettings,
  goToNotificationListenerSettings,
} from '@/platform/permissions/phoneSettings';
import { useIsOnline } from '@/platform/useIsOnline';
import { Permission } from '@/watch/PermissionChecks';
import { Smartwatch } from '@/watch/Smartwatch';
import type { PairingChecks } from './usePairingChecks';

/**
 * Limits askOn to the screens of FirstPermissionsStack that a banner here may open.
 */
type PermissionScreen =
  'BluetoothPermissions' | 'LocationPermissions' | 'DisableBatteryOptimizationPermission';

export function Banners({ checks }: { checks: PairingChecks }) {
  const navigation = useNavigation();
  const isOnline = useIsOnline();
  // An unknown state counts as disconnected. Searching and a switched off Bluetooth have states of
  // their own and don't count.
  const isDisconnected = usePairingContext(
    ({ data }) => data.pairState === PAIRSTATE.DISCONNECTED || data.pairState === PAIRSTATE.UNKNOWN,
  );
  // Each flag is bound into its handler when the banners are drawn. With hasAsked false a press
  // opens the app's screen; with true it opens the settings, unless hasAppSettings is false, which
  // leads back to the app's screen.
  const { hasAskedBluetoothPermissions, hasAskedLocationPermissions, hasAskedBatteryPermissions } =
    usePermissionContext().data;

  /** The app asks once; after that the permission is given in the phone's settings, if it has any. */
  const askOn = (screen: PermissionScreen, hasAsked: boolean) => () =>
    hasAsked && hasAppSettings
      ? openAppSettings()
      : navigation.navigate('FirstPermissionsStack', { screen, params: { isStandalone: true } });

  // The phone's checks are spread first, so the named props below win wherever both carry the same
  // key.
  return (
    <BrevanoBanners
      {...checks.phone}
      netIsConnected={isOnline}
      pairStateIsDisconnected={isDisconnected}
      isIgnoringBatteryOptimizations={Permission.isIgnoringBatteryOptimizations}
      checkIsNotificationServiceEnabled={Smartwatch.checkIsNotificationServiceEnabled}
      onPressBluetoothDisabledBanner={activateBluetooth}
      onPressBluetoothPermissionBanner={askOn('BluetoothPermissions', hasAskedBluetoothPermissions)}
      onPressLocationDisabledBanner={goToLocationSettings}
      onPressLocationPermissionBanner={askOn('LocationPermissions', hasAskedLocationPermissions)}
      onPressDisconnectedBanner={checks.goToPairing}
      onPressNotificationPermissionBanner={goToNotificationListenerSettings}
      onPressBatteryPermissionBanner={askOn(
        'DisableBatteryOptimizationPermission',
        hasAskedBatteryPermissions,
      )}
    />
  );
}
