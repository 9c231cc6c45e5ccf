/*
 * Picks between the list of faces in the watch and the favourite ones, or draws nothing for a
 * model with neither.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { FavoriteDisplays } from '@/components/updates/FavoriteDisplays';
import { IntoDeviceDisplays } from '@/components/updates/IntoDeviceDisplays';
import { usePairingContext } from '@/container';
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import { useTrait } from '@/watch/useTrait';

/** The card of the watch's faces, for the models that have one here. */
export function WatchFaces() {
  const listsFaces = usePairingContext(({ data }) =>
    checkFeatureByDevice(data.lastPairedDeviceModel, DEVICE.INTO_WATCH_DISPLAYS.LABEL),
  );
  const showsFavorites = useTrait('showsFavoriteFaces');
  // Returning null also drops the card's bottom margin, so no gap is left between its neighbours.
  // Where both flags hold, the list in the watch wins over the favourites.
  if (!listsFaces && !showsFavorites) return null;
  return <View style={styles.card}>{listsFaces ? <IntoDeviceDisplays /> : <FavoriteDisplays />}</View>;
}

const styles = StyleSheet.create({ card: { marginBottom: pixelToDP(16) } });
