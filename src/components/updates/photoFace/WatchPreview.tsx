/*
 * Lays the user's photo and the clock over the screen area of the paired model's picture. The
 * parent owns the ref to the inner view, so what it captures holds photo and clock but not the
 * watch around them, and it learns through `onPhotoShown` when the photo has loaded.
 */
import type { RefObject } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { usePairingContext } from '@/container';
import type { PhotoFace } from '@/stores/displayGallery/faces';
import { WatchPicture } from '../WatchPicture';
import { screenOf } from '../watchScreens';
import { DateHourContentSquareIDO } from './DateHourContentSquareIDO';
import { DateHourContentVeskPiro } from './DateHourContentVeskPiro';

type WatchPreviewProps = {
  customWatchFaceData: PhotoFace;
  /** Gets what the watch's screen shows, to take a picture of. */
  frame: RefObject<View | null>;
  /**
   * Comes with each load of the image, so a capture made earlier could lack the photo.
   */
  onPhotoShown: () => void;
};

/** The paired watch with the face on its screen. */
export function WatchPreview({ customWatchFaceData, frame, onPhotoShown }: WatchPreviewProps) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const { photo } = screenOf(model);
  // Nothing is mounted then, so `frame` stays empty.
  if (!photo) return null;
  // The photo's own area, not that of gallery faces: on a Kova Vesk this one starts at 58 from the
  // top, the other at 63.
  const { area, clockBox } = photo;
  return (
    <WatchPicture model={model} area={area}>
      <View ref={frame} collapsable={false} style={styles.fill}>
        <Image
          source={{ uri: customWatchFaceData.userImageUrl }}
          resizeMode="cover"
          onLoad={onPhotoShown}
          style={[StyleSheet.absoluteFill, { borderRadius: pixelToDP(area.borderRadius ?? 0) }]}
        />
        {clockBox ? (
          <DateHourContentSquareIDO customWatchFaceData={customWatchFaceData} box={clockBox} />
        ) : (
          <DateHourContentVeskPiro customWatchFaceData={customWatchFaceData} />
        )}
      </View>
    </WatchPicture>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
