import { StyleSheet, View } from 'react-native';
import { type PaletteKey, pixelToDP, pixelToDPCeil, useTheme } from '../../base';

export type Band = {
  color: PaletteKey;
  /** Its width, against that of the others. */
  span?: number;
  isDimmed?: boolean;
};

/** A scale of coloured stretches, for a `BarMarker` to point at. */
export function Bands({ of: bands, isRound }: { of: readonly Band[]; isRound: boolean }) {
  const { palette } = useTheme();
  return (
    <View style={[styles.bands, isRound && styles.round]}>
      {bands.map(({ color, span = 1, isDimmed }) => (
        <View
          key={color}
          style={{ flex: span, backgroundColor: palette[color], opacity: isDimmed ? 0.3 : 1 }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bands: { height: pixelToDP(8), flexDirection: 'row', gap: pixelToDPCeil(1) },
  round: { borderRadius: pixelToDP(32), overflow: 'hidden' },
});
