import { picture } from 'ui-kit/base';

export const permissions = {
  permissionsBatteryUsePermissionDark: picture,
  permissionsBatteryUsePermissionLight: picture,
  permissionsBluetoothEnableDark: picture,
  permissionsBluetoothEnableLight: picture,
  permissionsBluetoothPermissionDark: picture,
  permissionsBluetoothPermissionLight: picture,
  permissionsLocationEnableDark: picture,
  permissionsLocationEnableLight: picture,
  permissionsLocationPermissionDark: picture,
  permissionsLocationPermissionLight: picture,
  notificationsPermissionsDark: picture,
  notificationsPermissionsLight: picture,
  permissionsStartDark: picture,
  permissionsStartLight: picture,
  cameraPermissionDark: picture,
  cameraPermissionLight: picture,
};
