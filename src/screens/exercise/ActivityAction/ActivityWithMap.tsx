/*
 * Stacks a full-screen map, a row of pills, the location warning and a panel at the bottom.
 * `isMapShown` decides for a ride whether the map or the speedometer is seen, and both the pill at
 * the top and the panel can change it. The panel reports its height through `onCover`, which comes
 * back as the map's bottom padding.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { mapPaddingOf, NoSafeAreaBackgroundContainer, OrvalenNativeMap } from '@/components';
import { OUT_OF_REACH } from '@/components/controls/outOfReach';
import { LocationWarning } from './LocationWarning';
import { BackToSpeedometer, GpsPill, TitlePill, TopRow } from './mapTop';
import { RidePanel } from './RidePanel';
import { ValuePanel } from './ValuePanel';

type ActivityWithMapProps = {
  activityTypeName: string;
  /** Opens on the speedometer, from which the user can switch to the map. */
  activityWithSpeedometer: boolean;
  stopAndSaveData: () => void;
};

/** A live exercise whose route is recorded. */
export function ActivityWithMap({
  activityTypeName,
  activityWithSpeedometer,
  stopAndSaveData,
}: ActivityWithMapProps) {
  // Without a speedometer this starts as true and stays so, since both controls that change it
  // belong to the ride.
  const [isMapShown, setIsMapShown] = useState(!activityWithSpeedometer);
  // Zero until the panel has been laid out for the first time; from then on the padding keeps the
  // map's content clear of it.
  const [coveredHeight, setCoveredHeight] = useState(0);
  return (
    <NoSafeAreaBackgroundContainer>
      {/* Hidden it stays, or it would be loaded anew at each switch. */}
      <View {...(!isMapShown && OUT_OF_REACH)} style={StyleSheet.absoluteFill}>
        <OrvalenNativeMap
          mapPadding={mapPaddingOf({ bottom: coveredHeight })}
          style={{ opacity: isMapShown ? 1 : 0 }}
        />
      </View>
      <TopRow
        left={
          activityWithSpeedometer ? (
            isMapShown && <BackToSpeedometer onPress={() => setIsMapShown(false)} />
          ) : (
            <GpsPill />
          )
        }
        right={activityWithSpeedometer && <GpsPill />}
      >
        <TitlePill>{activityTypeName}</TitlePill>
      </TopRow>
      <LocationWarning />
      {activityWithSpeedometer ? (
        <RidePanel
          isSpeedometerShown={!isMapShown}
          showMap={() => setIsMapShown(true)}
          stopAndSaveData={stopAndSaveData}
          onCover={setCoveredHeight}
        />
      ) : (
        <ValuePanel
          activityTypeName={activityTypeName}
          stopAndSaveData={stopAndSaveData}
          onCover={setCoveredHeight}
        />
      )}
    </NoSafeAreaBackgroundContainer>
  );
}
