// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';

// biome-ignore format: one picture a line
export const permissions = {
  // The key repeats the word permission at both ends. `permissions` + name + `Permission` + Dark
  // or Light works for BatteryUse, Bluetooth and Location, but not for the notification and camera
  // pictures further down.
  get permissionsBatteryUsePermissionDark(): ImageSourcePropType { return require('./permissionsBatteryUsePermissionDark.png'); },
  get permissionsBatteryUsePermissionLight(): ImageSourcePropType { return require('./permissionsBatteryUsePermissionLight.png'); },
  // Bluetooth and location each have two pairs, Enable and Permission, so a caller has to say
  // which of the two it means. Battery use has the Permission pair alone.
  get permissionsBluetoothEnableDark(): ImageSourcePropType { return require('./permissionsBluetoothEnableDark.png'); },
  get permissionsBluetoothEnableLight(): ImageSourcePropType { return require('./permissionsBluetoothEnableLight.png'); },
  get permissionsBluetoothPermissionDark(): ImageSourcePropType { return require('./permissionsBluetoothPermissionDark.png'); },
  get permissionsBluetoothPermissionLight(): ImageSourcePropType { return require('./permissionsBluetoothPermissionLight.png'); },
  get permissionsLocationEnableDark(): ImageSourcePropType { return require('./permissionsLocationEnableDark.png'); },
  get permissionsLocationEnableLight(): ImageSourcePropType { return require('./permissionsLocationEnableLight.png'); },
  get permissionsLocationPermissionDark(): ImageSourcePropType { return require('./permissionsLocationPermissionDark.png'); },
  get permissionsLocationPermissionLight(): ImageSourcePropType { return require('./permissionsLocationPermissionLight.png'); },
  // No `permissions` prefix here, and the plural `Permissions` before the ending, so a key built
  // by the pattern above is undefined for notifications.
  get notificationsPermissionsDark(): ImageSourcePropType { return require('./notificationsPermissionsDark.png'); },
  get notificationsPermissionsLight(): ImageSourcePropType { return require('./notificationsPermissionsLight.png'); },
  get permissionsStartDark(): ImageSourcePropType { return require('./permissionsStartDark.png'); },
  get permissionsStartLight(): ImageSourcePropType { return require('./permissionsStartLight.png'); },
  // Also without the prefix, but with the singular `Permission`.
  get cameraPermissionDark(): ImageSourcePropType { return require('./cameraPermissionDark.png'); },
  get cameraPermissionLight(): ImageSourcePropType { return require('./cameraPermissionLight.png'); },
};
