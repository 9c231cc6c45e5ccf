import { Image, StyleSheet } from 'react-native';
import { pixelToDP, type Theme, Touchable, useStyles } from 'ui-kit/base';
import { watchFaces } from '@/assetsV2/watchFaces';

/** In design points. */
export interface TileShape {
  width: number;
  height: number;
  borderRadius?: number;
}

type WatchFaceTileProps = {
  'aria-label': string;
  /** The picture's address. Without one the tile shows that a photo can be added. */
  picture?: string | null;
  shape: TileShape;
  /** The shape of a tile without a picture, where it has another one; `null` leaves the bare icon. */
  emptyShape?: TileShape | null;
  onPress: () => void;
};

/** A watch face to tap on. */
export function WatchFaceTile({
  picture,
  shape,
  emptyShape = shape,
  onPress,
  'aria-label': name,
}: WatchFaceTileProps) {
  const styles = useStyles(tileStyles);
  const area = picture ? shape : emptyShape;
  return (
    <Touchable
      aria-label={name}
      onPress={onPress}
      style={[
        styles.tile,
        area && {
          width: pixelToDP(area.width),
          height: pixelToDP(area.height),
          borderRadius: pixelToDP(area.borderRadius ?? 0),
        },
        area && !picture && styles.empty,
      ]}
    >
      {picture ? (
        <Image source={{ uri: picture }} resizeMode="cover" style={styles.picture} />
      ) : (
        <Image source={watchFaces.addCustomImage} style={styles.icon} />
      )}
    </Touchable>
  );
}

const tileStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    tile: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
    empty: { backgroundColor: palette.surface2 },
    picture: { width: '100%', height: '100%' },
    icon: { width: pixelToDP(25), height: pixelToDP(25) },
  });
