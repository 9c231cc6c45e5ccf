import { Linking } from 'react-native';

export const hasAppSettings = true;

const openSettings = async () => Linking.openSettings();

/** Shows the phone's page about this app, where its permissions are. */
export function openAppSettings() {
  openSettings().catch(() => {});
}
