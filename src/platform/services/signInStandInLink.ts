import { DeviceEventEmitter } from 'react-native';

/** Comes back into the app as from a page that ends with a link. */
export const followLink = (path: string) =>
  DeviceEventEmitter.emit('url', { url: `orvalensmartwatches://${path}` });

/** On a phone the router hears links by itself. */
export function onLink(_follow: (path: string) => void) {}
