/*
 * Shows the preview of an exercise's route and, after a press, the same route in a large modal.
 * The parent passes in the locations and their loading state; the only state kept here is whether
 * the modal is open. Whether there is a section at all depends first on the kind of exercise and
 * then on the locations, so it can stand with a loader for a while and vanish when the answer
 * turns out empty.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { formatKilometers } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import { navigation } from '@/assetsV2/navigation';
import { ActivityInfo, BaseModal, LoaderIcon, OrvalenNativeMap, PressableShadowing } from '@/components';
import { useModelOf } from '@/components/exercise/useActivityData';
import type { AppActivity, AppLocation } from '@/exercise/AppActivity';
import { getActivitiesWithMap } from '@/exercise/getActivitiesWithMap';
import { Section } from '../shared/Section';

const { RightArrowVector } = navigation;

type RouteSectionProps = { activity: AppActivity; locations: AppLocation[]; isLoadingLocations: boolean };

/** The route, for an exercise that has one. A press opens the large map. */
export function RouteSection({ activity, locations, isLoadingLocations }: RouteSectionProps) {
  const { palette } = useTheme();
  const { height } = useWindowDimensions();
  const model = useModelOf(activity.provider);
  const [isOpen, setIsOpen] = useState(false);
  // An exercise of a plan passes whatever its name; another has to be in the model's list of
  // activities with a map. A missing name is looked up as an empty one.
  const mayHaveRoute = activity.sportPlan || getActivitiesWithMap(model).includes(activity.name ?? '');
  // Nothing is decided about an empty list while it is still loading. This return has to stay
  // below the hooks, which must run in the same order on each render.
  if (!mayHaveRoute || (!isLoadingLocations && locations.length === 0)) return null;

  // One element serves both places, so preview and modal get the same pins. The preview's wrapper
  // takes no touches, which leaves the press to the card around it.
  const map = <OrvalenNativeMap locationData={{ locations, showPinsWithKmDistance: 1 }} />;
  return (
    <Section title="Mapa">
      <PressableShadowing
        aria-label="Abrir o mapa"
        disabled={isLoadingLocations}
        onPress={() => setIsOpen(true)}
        style={[styles.preview, { backgroundColor: palette.surface1 }]}
      >
        {isLoadingLocations ? (
          <LoaderIcon />
        ) : (
          <>
            <View style={styles.map}>{map}</View>
            <RightArrowVector width={pixelToDP(16)} height={pixelToDP(16)} color={palette.fontIconColor} />
          </>
        )}
      </PressableShadowing>
      <BaseModal
        isVisible={isOpen}
        closeCallback={() => setIsOpen(false)}
        aria-label="Mapa"
        title={
          <ActivityInfo
            iconSource={general.yellowMarker}
            value={formatKilometers(activity.distanceMeters ?? 0)}
            name="Distância"
            sideLabel="km"
          />
        }
        headerAlignment="center"
        headerVerticalSpacing="small"
        contentSpacing="none"
        hasOwnScrolling
        hideBottomPadding
      >
        <View style={{ height: 0.7 * height }}>{map}</View>
      </BaseModal>
    </Section>
  );
}

const styles = StyleSheet.create({
  preview: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pixelToDP(8),
    height: pixelToDP(124),
    paddingRight: pixelToDP(8),
    borderRadius: pixelToDP(16),
    overflow: 'hidden',
  },
  map: { flex: 1, height: '100%', pointerEvents: 'none' },
});
