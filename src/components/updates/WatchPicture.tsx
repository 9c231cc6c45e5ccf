/*
 * Draws a model's watch in a box of fixed size and lays the children over it, cut to the rounded
 * corners of the given area.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { type ScreenArea, screenOf } from './watchScreens';

/**
 * The area counts in design points from the top left of the box; without a radius its corners are
 * square.
 */
type WatchPictureProps = { model: DeviceModel | null; area: ScreenArea; children: ReactNode };

/** The model's watch, with something laid over its screen. */
export const WatchPicture = ({ model, area, children }: WatchPictureProps) => (
  <View style={styles.watch}>
    <Image source={screenOf(model).picture()} resizeMode="contain" style={styles.picture} />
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

/**
 * Areas are measured against these 176 by 260 points and don't scale with them, so another size
 * here would need other areas.
 */
const styles = StyleSheet.create({
  watch: { alignSelf: 'center', width: pixelToDP(176), height: pixelToDP(260) },
  picture: { width: '100%', height: '100%' },
  screen: { position: 'absolute', overflow: 'hidden' },
});
