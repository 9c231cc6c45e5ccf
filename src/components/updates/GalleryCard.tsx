/*
 * Draws a card with a header that opens the full gallery and, below it, a skeleton, a text for an
 * empty list or a row of faces. A tap on a face puts it in local state, which opens the preview
 * dialog. That dialog is given the setter of a second state, the error type, and any value but
 * NONE opens the error dialog. Both dialogs stay mounted with the card, and each is closed by
 * putting its state back to the resting value. Taps on the header and on faces do nothing while
 * the watch isn't connected.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from 'ui-kit/base';
import { useTitleColor } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import { RightArrowVector } from '@/assetsV2/navigation/drawings';
import { ErrorModalType } from '@/core/constants/watchFaces';
import type { WatchFace } from '@/stores/displayGallery/faces';
import { useIsConnected } from '@/watch/useIsConnected';
import { useUnlessSyncing } from '../leaving/useUnlessSyncing';
import { useGalleryOnceConnected } from './useGalleryOnceConnected';
import { WatchFacePreviewErrorModal } from './WatchFacePreviewErrorModal';
import { WatchFacePreviewModal } from './WatchFacePreviewModal';
import { FACE_CARD_SIDES, WatchFaceRow, WatchFaceRowSkeleton } from './WatchFaceRow';
import type { TileShape } from './WatchFaceTile';

type GalleryCardProps = {
  /**
   * Shown in the header, and also given to the row as its accessible name.
   */
  title: string;
  faces: WatchFace[];
  emptyText: string;
  shape: TileShape;
  /** After a face came to the watch from here, or left it. */
  onSuccess?: () => void;
};

/** Some of the paired watch's faces, each with its dialog, below the way to all of them. */
export function GalleryCard({ title, faces, emptyText, shape, onSuccess }: GalleryCardProps) {
  const styles = useStyles(cardStyles);
  const { palette } = useTheme();
  const titleColor = useTitleColor('primaryColor');
  const navigation = useNavigation();
  const isConnected = useIsConnected();
  // Comes before the list: while it is true the skeleton shows even if there are faces, so the
  // empty text can't flash up during loading.
  const isLoading = useGalleryOnceConnected();
  const openGallery = useUnlessSyncing(() =>
    navigation.navigate('DeviceStack', { screen: 'DisplayGallery' }),
  );
  // Holds both which face is shown and whether the dialog is open, so the two can't disagree.
  // Losing the connection later doesn't clear it.
  const [chosenFace, setChosenFace] = useState<WatchFace>();
  // Kept apart from the chosen face, so an error can still be shown once the preview has closed
  // and its face is gone.
  const [errorType, setErrorType] = useState(ErrorModalType.NONE);

  return (
    <View style={styles.card}>
      <Touchable onPress={() => isConnected && openGallery()} style={styles.header}>
        <Image source={general.displayGalery} style={styles.icon} />
        <Text style={[styles.title, { color: titleColor }]}>{title}</Text>
        <RightArrowVector width={pixelToDP(16)} height={pixelToDP(16)} color={palette.fontIconColor} />
      </Touchable>
      {isLoading ? (
        <WatchFaceRowSkeleton />
      ) : faces.length === 0 ? (
        <Text style={styles.empty}>{emptyText}</Text>
      ) : (
        <WatchFaceRow
          name={title}
          faces={faces}
          shape={shape}
          onPressFace={(face) => isConnected && setChosenFace(face)}
        />
      )}
      <WatchFacePreviewModal
        isVisible={chosenFace !== undefined}
        watchFaceData={chosenFace}
        closeCallback={() => setChosenFace(undefined)}
        onSuccess={onSuccess}
        setErrorModalType={setErrorType}
      />
      <WatchFacePreviewErrorModal
        isVisible={errorType !== ErrorModalType.NONE}
        errorModalType={errorType}
        closeCallback={() => setErrorType(ErrorModalType.NONE)}
      />
    </View>
  );
}

/**
 * The card has no padding at its sides: the header and the row each bring FACE_CARD_SIDES, so
 * faces can scroll right up to the edge, where the hidden overflow cuts them along the rounded
 * corners.
 */
const cardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      gap: pixelToDP(8),
      paddingTop: pixelToDP(8),
      paddingBottom: pixelToDP(16),
      overflow: 'hidden',
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(4),
      paddingHorizontal: FACE_CARD_SIDES,
    },
    icon: { width: pixelToDP(18), height: pixelToDP(18) },
    title: { ...typography.h5, flex: 1 },
    // As high as the faces.
    empty: { ...typography.text3, paddingVertical: pixelToDP(33.5), textAlign: 'center' },
  });
