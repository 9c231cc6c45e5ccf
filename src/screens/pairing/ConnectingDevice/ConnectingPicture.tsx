/*
 * Draws the picture of a watch model while it connects.
 */
import { Image, StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { watches } from '@/assetsV2/watches';
import { looksOf } from '@/core/deviceLooks';

const styles = StyleSheet.create({
  turning: { width: pixelToDP(280), height: pixelToDP(280) },
  still: { width: pixelToDP(320), height: pixelToDP(280) },
});

export function ConnectingPicture({ model }: { model: string }) {
  // A model without a turning picture falls back to its sideways one, and the size follows the
  // same choice.
  const { turning, sideways } = looksOf(model);
  return (
    <Image
      source={watches[turning ?? sideways]}
      resizeMode="contain"
      style={turning ? styles.turning : styles.still}
    />
  );
}
