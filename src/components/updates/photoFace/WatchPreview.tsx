import type { RefObject } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { usePairingContext } from '@/container';
import type { PhotoFace } from '@/stores/displayGallery/faces';
import { WatchPicture } from '../WatchPicture';
import { DateHourContentSquareIDO } from './DateHourContentSquareIDO';
import { DateHourContentVeskPiro } from './DateHourContentVeskPiro';
import { PHOTO_LAYOUTS } from './photoLayouts';

export type WatchPreviewProps = {
  customWatchFaceData: PhotoFace;
  /** Gets what the watch's screen shows, to take a picture of. */
  frame: RefObject<View | null>;
  onPhotoShown: () => void;
};

/** The paired watch with the face on its screen. */
export function WatchPreview({ customWatchFaceData, frame, onPhotoShown }: WatchPreviewProps) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const layout = PHOTO_LAYOUTS[String(model)];
  if (!layout) return null;
  const { screen, clockBox } = layout;
  return (
    <WatchPicture model={model} area={screen}>
      <View ref={frame} collapsable={false} style={styles.fill}>
        <Image
          source={{ uri: customWatchFaceData.userImageUrl }}
          resizeMode="cover"
          onLoad={onPhotoShown}
          style={[StyleSheet.absoluteFill, { borderRadius: pixelToDP(screen.borderRadius ?? 0) }]}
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
