import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import emptyWatches from '@/assets';
import { watches } from '@/assetsV2/watches';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';

const BLANK_WATCHES = {
  [DEVICE_MODEL.TARN]: () => emptyWatches.tarnEmpty,
  [DEVICE_MODEL.KOVA_VESK]: () => watches.kovaVeskFrontBlank,
  [DEVICE_MODEL.KOVA_VESK_GPS]: () => watches.kovaVeskGpsFrontBlank,
  [DEVICE_MODEL.KOVA_VESK_PIRO]: () => watches.kovaVeskPiroFrontBlank,
} as Partial<Record<string, () => typeof emptyWatches.kovaGPSEmpty>>;

/** In design points, from the top left corner of a picture that is 176 wide and 260 high. */
export interface ScreenArea {
  top: number;
  left: number;
  width: number;
  height: number;
  borderRadius?: number;
}

export type WatchPictureProps = { model: DeviceModel | null; area: ScreenArea; children: ReactNode };

/** The model's watch, with something laid over its screen. */
export const WatchPicture = ({ model, area, children }: WatchPictureProps) => (
  <View style={styles.watch}>
    <Image
      source={BLANK_WATCHES[String(model)]?.() ?? emptyWatches.kovaGPSEmpty}
      resizeMode="contain"
      style={styles.picture}
    />
    <View
      style={[
        styles.screen,
        {
          top: pixelToDP(area.top),
          left: pixelToDP(area.left),
          width: pixelToDP(area.width),
          height: pixelToDP(area.height),
          borderRadius: pixelToDP(area.borderRadius ?? 0),
        },
      ]}
    >
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  watch: { alignSelf: 'center', width: pixelToDP(176), height: pixelToDP(260) },
  picture: { width: '100%', height: '100%' },
  screen: { position: 'absolute', overflow: 'hidden' },
});
