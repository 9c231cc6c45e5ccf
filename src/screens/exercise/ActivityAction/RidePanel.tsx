/*
 * Shows the chronometer and the exercise's buttons at the foot of a ride, with the speedometer
 * above them unless the map is shown. The parent owns that choice: the panel asks for the map
 * through `showMap` and receives the new state as a prop. Once the speedometer is gone the panel
 * is lower, and that height is what `onCover` reports.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import { pixelToDP, type Theme, Touchable, useStyles, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { BrevanoNativeChronometer } from '@/bridge/views/BrevanoNativeChronometer';
import { ButtonRow } from './ButtonRow';
import { LiveSpeedometer } from './LiveSpeedometer';

type RidePanelProps = {
  /**
   * Also decides whether there is a button for the map; the way back is a pill at the top, outside
   * this panel.
   */
  isSpeedometerShown: boolean;
  showMap: () => void;
  stopAndSaveData: () => void;
  /** Told how much of the map it covers. */
  onCover: (height: number) => void;
};

/** A ride's speedometer, or a map with as little as possible over it. */
export function RidePanel({ isSpeedometerShown, showMap, stopAndSaveData, onCover }: RidePanelProps) {
  const styles = useStyles(panelStyles);
  const { palette } = useTheme();
  return (
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        // With the speedometer the panel is far higher, but the map is hidden then and has no use
        // for that height.
        if (!isSpeedometerShown) onCover(nativeEvent.layout.height);
      }}
      style={styles.panel}
      contentContainerStyle={styles.content}
    >
      {isSpeedometerShown && <LiveSpeedometer />}
      <BrevanoNativeChronometer
        chronometerStyle="orvalen"
        color={palette.fontIconColor}
        fontSize="extraLarge"
        textCenter
        style={styles.chronometer}
      />
      <ButtonRow
        stopAndSaveData={stopAndSaveData}
        right={
          isSpeedometerShown && (
            <Touchable aria-label="Mostrar mapa" onPress={showMap}>
              <Image source={general.showMap} style={styles.showMap} />
            </Touchable>
          )
        }
      />
    </ScrollView>
  );
}

/**
 * A scroll view grows to fill its parent by default, which `flexGrow: 0` prevents. The automatic
 * top margin then takes up the free space and pushes the panel to the bottom.
 */
const panelStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    // As high as its content, as far as there is room below what floats at the top.
    panel: {
      flexGrow: 0,
      marginTop: 'auto',
      borderTopLeftRadius: pixelToDP(24),
      borderTopRightRadius: pixelToDP(24),
      backgroundColor: palette.background,
    },
    content: { paddingTop: pixelToDP(8) },
    chronometer: { height: pixelToDP(64) },
    showMap: { width: pixelToDP(54), height: pixelToDP(54) },
  });
