import { ScrollView, StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { WatchFaceTile } from '@/components';
import { FACE_CARD_SIDES } from '@/components/updates/WatchFaceRow';
import { useDisplayGalleryContext, usePairingContext } from '@/container';
import { DEVICE_MODEL, SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import type { PhotoFace } from '@/stores/displayGallery/faces';
import { tileShapesOf } from './tileShapes';
import { TitledCard, WatchFacesSkeleton } from './WatchFacesCard';

const TITLE = 'Álbum de fotos';
const SLOTS = [0, 1, 2];

/** A face that still lacks its photo. */
const newFace = (model: string | null, slotPosition: number): PhotoFace => ({
  slotPosition,
  slug: SMART_WATCH_SLUG[String(model)] ?? '',
  timePosition: model === DEVICE_MODEL.KOVA_VESK_PIRO ? 'center' : 'top-left',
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
  const { shape, emptyShape, emptySlotShape = emptyShape } = tileShapesOf(model);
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
          const stored = photoFaces.find(({ slotPosition }) => slotPosition === slot);
          const photo = stored?.userImageUrl;
          return (
            <WatchFaceTile
              key={slot}
              aria-label={photo ? `Foto ${slot + 1}` : `Adicionar foto ${slot + 1}`}
              picture={photo}
              shape={shape}
              emptyShape={emptySlotShape}
              onPress={() => onPressCustomWatchFace(stored && photo ? stored : newFace(model, slot))}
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
