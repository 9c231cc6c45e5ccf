/*
 * Draws the scale as a row of equal cells, coloured up to the selected level. It takes no touches
 * itself: the card shows its small form, and EffortLevelSelection puts the gesture around the
 * large one. The colours follow the selected id, so the filled cells change colour together when
 * the selection enters another band.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, useTheme } from '../../base';
import { type EffortOption, effortColors } from './effortOption';

type EffortLevelBarProps = {
  effortOptions: EffortOption[];
  /** The id of the selected level. */
  effort: number;
  smallContainer?: boolean;
};

/** A bar with a cell for each level, filled up to the selected one. */
export function EffortLevelBar({ effortOptions, effort, smallContainer = false }: EffortLevelBarProps) {
  const { palette } = useTheme();
  const { fill, background } = effortColors(effort);
  return (
    <View style={[styles.bar, smallContainer && styles.smallBar, { backgroundColor: palette[background] }]}>
      {effortOptions.map(({ id }, index) => {
        // Relies on ids that rise in the order of the options. At level 3 of six, cells 1 to 3 are
        // filled and the others let the bar's darker background through.
        const isFilled = id <= effort;
        return (
          <View
            key={id}
            style={[
              styles.cell,
              isFilled && { backgroundColor: palette[fill] },
              index === 0 && styles.firstCell,
              id === effort && styles.selectedCell,
            ]}
          >
            <View
              style={[
                styles.dot,
                smallContainer && styles.smallDot,
                { backgroundColor: palette[isFilled ? 'fontIconBackgroundColor' : 'greyTextLabel'] },
              ]}
            />
          </View>
        );
      })}
    </View>
  );
}

const CORNER = pixelToDP(24);

/**
 * The bar clips what reaches over its edges, such as the outer cells' negative margins. The
 * selected cell is rounded on its right, so the filled part ends in a curve.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: pixelToDP(54), borderRadius: CORNER, overflow: 'hidden' },
  smallBar: { width: pixelToDP(152), height: pixelToDP(24) },
  // Neighbours overlap: no line of the bar shows between them.
  cell: { flex: 1, marginHorizontal: -pixelToDP(1), alignItems: 'center', justifyContent: 'center' },
  firstCell: { borderTopLeftRadius: CORNER, borderBottomLeftRadius: CORNER },
  selectedCell: { borderTopRightRadius: CORNER, borderBottomRightRadius: CORNER },
  dot: { width: pixelToDP(10), height: pixelToDP(10), borderRadius: pixelToDP(5) },
  smallDot: { transform: [{ scale: 0.44 }] },
});
