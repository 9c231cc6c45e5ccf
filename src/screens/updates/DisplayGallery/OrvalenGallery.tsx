import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { MainRow, SettingsTitle } from '@/components';
import { useDisplayGalleryContext, usePairingContext } from '@/container';
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import { type GalleryProps, WatchFacesCard, WatchFacesSkeleton } from './WatchFacesCard';

type OrvalenGalleryProps = GalleryProps & {
  /** Scrolls with it, above it. */
  children: ReactNode;
};

/** The faces that can be loaded, by their sections. Only what is seen of the many is drawn. */
export function OrvalenGallery({ isLoadingWatchFaces, setWatchFaceData, children }: OrvalenGalleryProps) {
  const sections = useDisplayGalleryContext(({ data }) => data.apiWatchFaces);
  // Models with a list of what they hold show the faces that are built into them there.
  const leavesOutFixed = usePairingContext(({ data }) =>
    checkFeatureByDevice(data.lastPairedDeviceModel, DEVICE.INTO_WATCH_DISPLAYS.LABEL),
  );
  const offered = sections.filter(({ isFixed }) => !(isFixed && leavesOutFixed));
  return (
    <FlatList
      data={isLoadingWatchFaces ? [] : offered}
      keyExtractor={({ id }) => String(id)}
      initialNumToRender={4}
      windowSize={3}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={
        <View style={styles.above}>
          {children}
          {(isLoadingWatchFaces || offered.length > 0) && <SettingsTitle>Galeria Orvalen</SettingsTitle>}
        </View>
      }
      ListEmptyComponent={isLoadingWatchFaces ? <Skeletons /> : null}
      renderItem={({ item }) => (
        <MainRow>
          <WatchFacesCard
            sectionName={item.name}
            watchFaces={item.watchFaces}
            onPressWatchFace={setWatchFaceData}
          />
        </MainRow>
      )}
    />
  );
}

const Skeletons = () =>
  [1, 2, 3, 4].map((place) => (
    <MainRow key={place}>
      <WatchFacesSkeleton />
    </MainRow>
  ));

const styles = StyleSheet.create({ above: { gap: pixelToDP(16), marginVertical: pixelToDP(16) } });
