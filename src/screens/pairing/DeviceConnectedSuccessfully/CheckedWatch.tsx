/*
 * Draws a watch from the side and lays a round badge with a check mark over one corner of it. The
 * picture and the badge's distances from the bottom and right edges both come from looksOf, so the
 * badge sits where it suits the shape of that model. The badge is painted from back to front: the
 * background colour, a tint, the mark.
 */
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, type Theme, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { watches } from '@/assetsV2/watches';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { looksOf } from '@/core/deviceLooks';

/** The watch from the side, with a check mark. */
export function CheckedWatch({ model }: { model: DeviceModel | null }) {
  const styles = useStyles(watchStyles);
  // The model may be null, so looksOf has to yield a picture and badge offsets for that case too.
  const { sideways, badge } = looksOf(model);
  return (
    <View>
      <Image source={watches[sideways]} resizeMode="contain" style={styles.watch} />
      <View style={[styles.badge, { bottom: pixelToDP(badge.bottom), right: pixelToDP(badge.right) }]}>
        <View style={styles.tint} />
        <Image source={general.checkGreen} resizeMode="contain" style={styles.check} />
      </View>
    </View>
  );
}

/**
 * The radius of 41 is half of 82, which makes the badge a circle; overflow clips the square tint
 * to it.
 */
const watchStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    watch: { width: pixelToDP(280), height: pixelToDP(320) },
    badge: {
      position: 'absolute',
      width: pixelToDP(82),
      height: pixelToDP(82),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: pixelToDP(41),
      overflow: 'hidden',
      // With the strap shining through, the mark could hardly be seen.
      backgroundColor: palette.background,
    },
    tint: { ...StyleSheet.absoluteFill, backgroundColor: palette.primaryColor, opacity: 0.3 },
    check: { width: pixelToDP(41), height: pixelToDP(28) },
  });
