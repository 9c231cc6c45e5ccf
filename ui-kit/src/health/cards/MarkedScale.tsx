import { StyleSheet, View } from 'react-native';
import { pixelToDP } from '../../base';
import { type Band, Bands } from '../homeCards/Bands';
import { BarMarker } from '../homeCards/BarMarker';

type MarkedScaleProps = {
  bands: readonly Band[];
  isRound: boolean;
  /** Where the marker points, in per cent of the width. */
  position: number;
};

/** A card's scale of coloured bands; its marker comes from the left. */
export const MarkedScale = ({ bands, isRound, position }: MarkedScaleProps) => (
  <View style={styles.area}>
    <BarMarker start={0} position={position} />
    <Bands of={bands} isRound={isRound} />
  </View>
);

const styles = StyleSheet.create({
  area: { width: '100%', maxWidth: pixelToDP(128), height: pixelToDP(23), justifyContent: 'space-between' },
});
