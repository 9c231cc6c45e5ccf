/*
 * Lays out dots with their labels in a centred row that wraps when it runs out of width.
 */
import { StyleSheet, View } from 'react-native';
import { type PaletteKey, pixelToDP, Text, type Theme, useStyles } from '../base';
import { Ball } from './Ball';

/**
 * The colour is also the React key of an entry, so no two entries of one legend may share a
 * colour.
 */
type ColorLegendProps = { of: readonly { color: PaletteKey; label: string }[]; testID?: string };

/** Which colour stands for what. */
export function ColorLegend({ of: entries, testID }: ColorLegendProps) {
  const styles = useStyles(legendStyles);
  return (
    <View testID={testID} style={styles.legend}>
      {entries.map(({ color, label }) => (
        <View key={color} style={styles.entry}>
          <Ball backgroundColor={color} />
          <Text style={styles.label}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Only the gap between columns is set: entries that wrap stand directly below the line before,
 * without extra space.
 */
const legendStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: pixelToDP(8) },
    entry: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(4) },
    label: { ...typography.label1, color: palette.greyTextLabel },
  });
