import { FlatList, StyleSheet, View } from 'react-native';
import { BrevanoSimpleSkeleton } from 'ui-kit';
import { pixelToDP } from 'ui-kit/base';
import type { WatchFace } from '@/stores/displayGallery/faces';
import { type TileShape, WatchFaceTile } from './WatchFaceTile';

type WatchFaceRowProps = {
  /** The title above it, by which a screen reader calls it. */
  name: string;
  faces: WatchFace[];
  shape: TileShape;
  emptyShape?: TileShape | null;
  onPressFace: (face: WatchFace) => void;
};

/**
 * Faces side by side, in the order of the list, up to the edges of their card. Only those that are seen, or nearly, are
 * drawn and loaded.
 */
export const WatchFaceRow = ({ name, faces, shape, emptyShape, onPressFace }: WatchFaceRowProps) => (
  <View role="group" aria-label={name}>
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={faces}
      windowSize={3}
      // Two files on the watch may hold the same face.
      keyExtractor={({ id, name }) => `${id} ${name}`}
      renderItem={({ item, index }) => (
        <WatchFaceTile
          aria-label={`Mostrador ${index + 1}`}
          picture={item.preview}
          shape={shape}
          emptyShape={emptyShape}
          onPress={() => onPressFace(item)}
        />
      )}
      ItemSeparatorComponent={Space}
      contentContainerStyle={styles.faces}
    />
  </View>
);

// The list knows how wide it is, unlike a gap: the faces keep their places when those that are out of sight go.
const Space = () => <View style={styles.space} />;

/** Stands where such a row is still loading. */
export const WatchFaceRowSkeleton = () => (
  <View
    accessible
    testID="watch-face-row-skeleton"
    role="progressbar"
    aria-label="Carregando mostradores"
    style={[styles.row, styles.cut]}
  >
    {[1, 2, 3, 4].map((place) => (
      <BrevanoSimpleSkeleton key={place} width={88} height={88} />
    ))}
  </View>
);

const GAP = pixelToDP(8);
/** From the card's edge to the first face, and to the title above it. */
export const FACE_CARD_SIDES = pixelToDP(12);

const styles = StyleSheet.create({
  faces: { alignItems: 'center', paddingHorizontal: FACE_CARD_SIDES },
  space: { width: GAP },
  row: { flexDirection: 'row', alignItems: 'center', gap: GAP, paddingHorizontal: FACE_CARD_SIDES },
  cut: { overflow: 'hidden' },
});
