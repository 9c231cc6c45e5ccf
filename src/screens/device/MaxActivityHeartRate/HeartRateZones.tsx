/*
 * Draws the zones as rows with a coloured bar running down between the ranges and the labels. The
 * gradient goes from red at the top to green at the bottom and is not tied to the rows, so the
 * zones have to come highest first, as zonesOf gives them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import type { zonesOf } from './zonesOf';

/**
 * The bar and the rows share these measures. Before scaling, the bar starts at 88 + 16 = 104, and
 * a row leaves 16 + 8 + 16 = 40 after its range, which puts the bar in the middle of that space.
 */
const RANGE_WIDTH = pixelToDP(88);
const BAR_WIDTH = pixelToDP(8);
const GAP = pixelToDP(16);

/** What each zone's exercise is good for, beside its heart rates. */
export function HeartRateZones({ zones }: { zones: ReturnType<typeof zonesOf> }) {
  const styles = useStyles(zoneStyles);
  return (
    <View style={styles.zones}>
      <LinearGradient colors={['#E82A1E', '#E84910', '#FACF48', '#00908C']} style={styles.bar} />
      {zones.map(({ label, range }) => (
        <View key={label} style={styles.zone}>
          <View style={styles.range}>
            <Text style={styles.rangeText}>{range}</Text>
          </View>
          <Text style={styles.label}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The bar is out of the flow, so it spans all rows and the gaps between them.
 */
const zoneStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    zones: { gap: pixelToDP(12) },
    bar: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: RANGE_WIDTH + GAP,
      width: BAR_WIDTH,
      borderRadius: BAR_WIDTH / 2,
    },
    zone: {
      minHeight: pixelToDP(48),
      flexDirection: 'row',
      alignItems: 'center',
      gap: GAP + BAR_WIDTH + GAP,
    },
    range: {
      width: RANGE_WIDTH,
      alignItems: 'center',
      paddingVertical: pixelToDP(4),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.heartRate,
    },
    rangeText: { ...typography.h4, color: palette.white },
    label: { ...typography.text3, flex: 1 },
  });
