import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, type Theme, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { watches } from '@/assetsV2/watches';
import { DEVICE_MODEL_INFO_MAP } from '@/core/constants/deviceModelInfo';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';

const USUAL_PLACE = { bottom: 8, right: 44 };

/** How far the badge is from the picture's edges, so that it touches the watch. */
const BADGE_PLACES: Record<string, typeof USUAL_PLACE> = {
  [DEVICE_MODEL.SELA_GPS]: { bottom: 28, right: 56 },
  [DEVICE_MODEL.SELA_SPORT]: { bottom: 22, right: 80 },
  [DEVICE_MODEL.KOVA]: { bottom: 40, right: 44 },
  [DEVICE_MODEL.TARN]: { bottom: 32, right: 44 },
};

/** The watch from the side, with a check mark. */
export function CheckedWatch({ model }: { model: DeviceModel | null }) {
  const styles = useStyles(watchStyles);
  const picture = DEVICE_MODEL_INFO_MAP.get(model)?.imageFront ?? watches.kovaGpsSideways;
  const { bottom, right } = BADGE_PLACES[String(model)] ?? USUAL_PLACE;
  return (
    <View>
      <Image source={picture} resizeMode="contain" style={styles.watch} />
      <View style={[styles.badge, { bottom: pixelToDP(bottom), right: pixelToDP(right) }]}>
        <View style={styles.tint} />
        <Image source={general.checkGreen} resizeMode="contain" style={styles.check} />
      </View>
    </View>
  );
}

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
