import { Linking } from 'react-native';

/** Opens an address with whatever the phone has for it; nothing happens when it has nothing. */
export async function redirectApp(address: string) {
  if (await Linking.canOpenURL(address)) await Linking.openURL(address);
}
