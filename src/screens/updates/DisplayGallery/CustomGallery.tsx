/*
 * Draws a row of three places for photos and hands the face of the pressed one to the caller. The
 * model and the stored faces come from the contexts, the shapes from `screenOf`. A model without a
 * photo layout gets nothing, not even the skeleton. A stored face with a photo is passed on as it
 * is; any other place yields a new face with that place's number.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { WatchFaceTile } from '@/components';
import { FACE_CARD_SIDES } from '@/components/updates/WatchFaceRow';
import { screenOf } from '@/components/updates/watchScreens';
import { useDisplayGalleryContext, usePairingContext } from '@/container';
import { SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import type { PhotoFace } from '@/stores/displayGallery/faces';
import { TitledCard, WatchFacesSkeleton } from './WatchFacesCard';

const TITLE = 'Álbum de fotos';
/**
 * Counted from 0 like `slotPosition`, while the labels add 1: slot 2 reads "Adicionar foto 3".
 */
const SLOTS = [0, 1, 2];

/** A face that still lacks its photo. */
const newFace = (model: string | null, slotPosition: number, timePosition: string): PhotoFace => ({
  slotPosition,
  slug: SMART_WATCH_SLUG[String(model)] ?? '',
  timePosition,
  timeColor: '#FFFFFF',
});

type CustomGalleryProps = {
  isLoadingWatchFaces: boolean;
  onPressCustomWatchFace: (face: PhotoFace) => void;
};

/** The faces made of the user's photos, and places for more. */
export function CustomGallery({ isLoadingWatchFaces, onPressCustomWatchFace }: CustomGalleryProps) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const photoFaces = useDisplayGalleryContext(({ data }) => data.customWatchFaceList);
  const { tile, photo: layout } = screenOf(model);
  if (!layout) return null;
  if (isLoadingWatchFaces) return <WatchFacesSkeleton />;
  return (
    <TitledCard title={TITLE}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        role="group"
        aria-label={TITLE}
        contentContainerStyle={styles.slots}
      >
        {SLOTS.map((slot) => {
          // Matched by place, not by index: a single photo in slot 1 fills the second tile.
          const stored = photoFaces.find(({ slotPosition }) => slotPosition === slot);
          // A stored face without a picture counts as empty, and a press on it starts from
          // `newFace`.
          const photo = stored?.userImageUrl;
          return (
            <WatchFaceTile
              key={slot}
              aria-label={photo ? `Foto ${slot + 1}` : `Adicionar foto ${slot + 1}`}
              picture={photo}
              shape={tile}
              emptyShape={layout.emptyTile}
              onPress={() =>
                onPressCustomWatchFace(stored && photo ? stored : newFace(model, slot, layout.firstPosition))
              }
            />
          );
        })}
      </ScrollView>
    </TitledCard>
  );
}

const styles = StyleSheet.create({
  slots: { alignItems: 'center', gap: pixelToDP(8), paddingHorizontal: FACE_CARD_SIDES },
});
