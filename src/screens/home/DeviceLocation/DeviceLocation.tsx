/*
 * Lays a map behind a floating header and a bottom panel that shows either the list of watches or
 * the details of one. The locations come in through the route's params and from then on live in
 * useLocationList, whose `selected` decides on the panel's content, the height of the map and the
 * watch that the map marks as selected. The panel reports its measured height, from which the
 * map's padding is worked out.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pixelToDP, type Theme, useStyles } from 'ui-kit/base';
import type { DeviceLocationEntry } from '@/bridge/records';
import { mapPaddingOf, NoSafeAreaBackgroundContainer, OrvalenNativeMap } from '@/components';
import type { HomeStackParams } from '@/navigation/params';
import { FLOATING_HEADER_BOTTOM, FloatingHeader } from './FloatingHeader';
import { LocationList } from './LocationList';
import { SelectedDeviceInfo } from './SelectedDeviceInfo';
import { useLocationList } from './useLocationList';

/**
 * Also added to the panel's minimum height, so that its rounded corners overlap the map and leave
 * no gap beside them.
 */
const PANEL_RADIUS = pixelToDP(32);

/** Where the user's watches were last seen. */
export function DeviceLocation() {
  const { deviceLocationList } = useRoute<RouteProp<HomeStackParams, 'DeviceLocation'>>().params;
  // A link can bring other locations to the open screen.
  return <Locations key={JSON.stringify(deviceLocationList)} initial={deviceLocationList} />;
}

/**
 * Holds the state of one set of locations. A different set changes the key and mounts this anew,
 * which drops the earlier selection and deletions.
 */
function Locations({ initial }: { initial: DeviceLocationEntry[] }) {
  const styles = useStyles(locationStyles);
  const { locations, selected, select, deleteLocation } = useLocationList(initial);
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Zero until the first layout; the bottom padding of the map is then clamped to 0 and not
  // negative.
  const [panelHeight, setPanelHeight] = useState(0);
  // In a window 800 high the map ends 200 above the bottom with a watch selected, and 80 above it
  // with the list. A panel 300 high then covers 100 or 220 of the map, which is passed on as
  // padding.
  const belowMap = height * (selected ? 0.25 : 0.1);
  return (
    <NoSafeAreaBackgroundContainer style={styles.screen}>
      <View style={[styles.map, { bottom: belowMap }]}>
        <OrvalenNativeMap
          foundDeviceList={locations}
          selectedFoundDevice={selected}
          mapPadding={mapPaddingOf({
            top: FLOATING_HEADER_BOTTOM,
            bottom: Math.max(0, panelHeight - belowMap),
          })}
        />
      </View>
      <FloatingHeader />
      <View
        onLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}
        style={[styles.panel, { minHeight: belowMap + PANEL_RADIUS, paddingBottom: bottom }]}
      >
        {selected ? (
          <SelectedDeviceInfo
            selectedDevice={selected}
            showBackButton={locations.length > 1}
            onBackPress={() => select(undefined)}
            onDelete={() => deleteLocation(selected)}
          />
        ) : (
          <LocationList locations={locations} onSelect={select} />
        )}
      </View>
    </NoSafeAreaBackgroundContainer>
  );
}

const locationStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    screen: { justifyContent: 'flex-end', backgroundColor: palette.surface1 },
    map: StyleSheet.absoluteFill,
    panel: {
      maxHeight: pixelToDP(380),
      borderTopLeftRadius: PANEL_RADIUS,
      borderTopRightRadius: PANEL_RADIUS,
      overflow: 'hidden',
      backgroundColor: palette.surface1,
    },
  });
