/*
 * Maps the name of a recording device to a small icon and a spoken description, which the icon
 * carries as its label and the card adds to its own spoken text.
 */
import { Image, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP } from '../../base';

const ORIGINS = new Map([
  ['Phone', { icon: kitAssets.activities.phoneGrey, name: 'Gravado pelo celular' }],
  ['Watch', { icon: kitAssets.activities.watchGrey, name: 'Gravado pelo relógio' }],
]);

export const describeOrigin = (origin = '') => ORIGINS.get(origin)?.name;

/** The device that recorded an exercise; an unknown one leaves its place empty. */
export function OriginIcon({ origin }: { origin: string }) {
  const known = ORIGINS.get(origin);
  // The empty box has the icon's size, so the row keeps its width.
  if (!known) return <View style={styles.icon} />;
  return <Image aria-label={known.name} source={known.icon} resizeMode="contain" style={styles.icon} />;
}

const styles = StyleSheet.create({ icon: { width: pixelToDP(16), height: pixelToDP(16) } });
