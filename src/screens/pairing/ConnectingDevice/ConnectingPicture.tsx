import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { watches } from '@/assetsV2/watches';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';

const styles = StyleSheet.create({
  turning: { width: pixelToDP(280), height: pixelToDP(280) },
  still: { width: pixelToDP(320), height: pixelToDP(280) },
});

const turning = (source: ImageSourcePropType) => ({ source, style: styles.turning });
const still = (source: ImageSourcePropType) => ({ source, style: styles.still });

const USUAL = turning(watches.kovaGps3dRotation);

const PICTURES: Record<string, typeof USUAL> = {
  [DEVICE_MODEL.SELA_GPS]: still(watches.selaGpsSideways),
  [DEVICE_MODEL.SELA_SPORT]: turning(watches.selaSport3dRotation),
  [DEVICE_MODEL.KOVA]: turning(watches.kova3dRotation),
  [DEVICE_MODEL.KOVA_VESK]: turning(watches.kovaVesk3dRotation),
  [DEVICE_MODEL.KOVA_VESK_GPS]: still(watches.kovaVeskGpsSideways),
  [DEVICE_MODEL.KOVA_VESK_PIRO]: still(watches.kovaVeskPiroSideways),
  [DEVICE_MODEL.TARN]: turning(watches.tarn3dRotation),
};

export const ConnectingPicture = ({ model }: { model: string }) => (
  <Image resizeMode="contain" {...(PICTURES[model] ?? USUAL)} />
);
