import { Linking } from 'react-native';

const openSettings = async () => Linking.openSettings();

/** Shows the phone's page about this app, where its permissions are. A browser has none. */
export function openAppSettings() {
  openSettings().catch(() => {});
}
