/*
 * Draws a row of equally wide coloured segments and marks one of them with an arrow. Each share
 * holds its own arrow, drawn but transparent unless selected, so that all segments stay at the
 * same height and the arrow needs no computed position. The colour and label together form the
 * React key, so two segments must not share both.
 */
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { addOpacityToHexColor, pixelToDP, Text, type Theme, useStyles, useTheme } from '../../base';

const { ArrowVector } = kitAssets.activities;

export type BrevanoColorBarProps = {
  /** From the left; the colours are those of the theme, not its keys. */
  segments: readonly { color: string; label?: string }[];
  /** Where the arrow stands, counted from 0. */
  selectedIndex: number;
  /** Dims the other segments. */
  changeOpacity?: boolean;
};

/** The theme's text colour can't be read on each of them. */
function legibleOn(color: string) {
  // Reads the pairs of hex digits after the '#', so colours must be written as #RRGGBB. '#2060A0'
  // gives 32, 96 and 160.
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
  // Green weighs most and blue least: 32, 96 and 160 make 83.84, which is under 90, so the label
  // turns white. Where the digits can't be parsed the sum is NaN, the comparison fails and the
  // label is black.
  return 0.3 * red + 0.59 * green + 0.11 * blue < 90 ? '#FFFFFF' : '#000000';
}

/** A scale of equal parts, with an arrow over one of them. */
export function BrevanoColorBar({ segments, selectedIndex, changeOpacity = false }: BrevanoColorBarProps) {
  const styles = useStyles(barStyles);
  const { palette } = useTheme();
  return (
    <View style={styles.bar}>
      {segments.map(({ color, label }, index) => {
        const isSelected = index === selectedIndex;
        // A dimmed segment keeps the label's own colour, as legibleOn judges the full colour and
        // not the half-transparent one.
        const isDimmed = changeOpacity && !isSelected;
        return (
          <View key={`${color} ${label}`} style={styles.share}>
            <ArrowVector
              testID="color-bar-arrow"
              width={pixelToDP(10)}
              height={pixelToDP(10)}
              color={palette.fontIconColor}
              style={{ opacity: isSelected ? 1 : 0 }}
            />
            <View
              style={[
                styles.segment,
                !!label && styles.labelled,
                index === 0 && styles.first,
                index === segments.length - 1 && styles.last,
                { backgroundColor: isDimmed ? addOpacityToHexColor(color, 0.5) : color },
              ]}
            >
              {!!label && (
                <Text style={[styles.label, !isDimmed && { color: legibleOn(color) }]}>{label}</Text>
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const RADIUS = pixelToDP(8);

const barStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    bar: { flexDirection: 'row', width: '100%' },
    share: { flex: 1, alignItems: 'center', gap: pixelToDP(4) },
    segment: { width: '95%', height: pixelToDP(8) },
    labelled: { height: pixelToDP(16) },
    first: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
    last: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
    label: { ...typography.label1, lineHeight: pixelToDP(16), textAlign: 'center' },
  });
