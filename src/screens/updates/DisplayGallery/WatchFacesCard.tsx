/*
 * Gives the sections of the gallery their common look. `WatchFacesCard` puts the faces in order,
 * takes the tile shapes from the paired model's screen and fills a `TitledCard` with a row of
 * them, or with a message if there are none. `TitledCard` also serves for other content. The
 * skeleton uses the same style sheet, and its height has to change along with the card's.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { SimpleSkeleton, WatchFaceRow, WatchFaceRowSkeleton } from '@/components';
import { FACE_CARD_SIDES } from '@/components/updates/WatchFaceRow';
import { screenOf } from '@/components/updates/watchScreens';
import { usePairingContext } from '@/container';
import { ascending, type WatchFace } from '@/stores/displayGallery/faces';

/**
 * What a section gets from the screen; the setter receives the whole face, not its id.
 */
export type GalleryProps = {
  isLoadingWatchFaces: boolean;
  setWatchFaceData: (face: WatchFace) => void;
};

type TitledCardProps = { title: string; children: ReactNode };

export function TitledCard({ title, children }: TitledCardProps) {
  const styles = useStyles(cardStyles);
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

type WatchFacesCardProps = {
  sectionName: string;
  watchFaces: WatchFace[];
  /**
   * Without it, an empty section shows only its title.
   */
  emptyMessage?: string;
  onPressWatchFace: (face: WatchFace) => void;
  /** Leaves the faces in the order of the list. */
  disableSort?: boolean;
};

export function WatchFacesCard({
  sectionName,
  watchFaces,
  emptyMessage,
  onPressWatchFace,
  disableSort = false,
}: WatchFacesCardProps) {
  const styles = useStyles(cardStyles);
  const { tile, emptyTile } = screenOf(usePairingContext(({ data }) => data.lastPairedDeviceModel));
  // `sort` changes the array it is called on, and this one belongs to the caller, so a copy is
  // sorted. With `disableSort` the list passes through as it is.
  const faces = disableSort
    ? watchFaces
    : [...watchFaces].sort((one, other) => ascending(one.orderWatchFace, other.orderWatchFace));
  return (
    <TitledCard title={sectionName}>
      {faces.length > 0 ? (
        <WatchFaceRow
          name={sectionName}
          faces={faces}
          shape={tile}
          emptyShape={emptyTile}
          onPressFace={onPressWatchFace}
        />
      ) : (
        <Text style={styles.emptyMessage}>{emptyMessage}</Text>
      )}
    </TitledCard>
  );
}

/** Stands where such a card is still loading. */
export function WatchFacesSkeleton() {
  const styles = useStyles(cardStyles);
  // The later style wins: the height is 132 instead of 136, and the margin of 4 makes up the
  // difference.
  return (
    <View style={[styles.card, styles.skeleton]}>
      <View style={styles.skeletonTitle}>
        <SimpleSkeleton width={72} height={16} />
      </View>
      <WatchFaceRowSkeleton />
    </View>
  );
}

const cardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      height: pixelToDP(136),
      paddingVertical: pixelToDP(8),
      overflow: 'hidden',
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    title: { ...typography.h5, marginHorizontal: FACE_CARD_SIDES, color: palette.primaryColor },
    content: { flex: 1, justifyContent: 'center' },
    emptyMessage: { ...typography.text3, textAlign: 'center' },
    skeletonTitle: { marginHorizontal: FACE_CARD_SIDES },
    // As high as a card with its margin: nothing moves when that takes its place.
    skeleton: { justifyContent: 'space-between', height: pixelToDP(132), marginBottom: pixelToDP(4) },
  });
