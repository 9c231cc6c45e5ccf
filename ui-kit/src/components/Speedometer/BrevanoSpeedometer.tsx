/*
 * Draws a speed as a half ring with the number in its middle and the ends of the scale at both
 * sides. Two rings lie on one another: a faint one that is always full, as the track, and one
 * filled to the share of `speed` in `max`. Ring and number move to a new speed independently, each
 * with its own timing.
 */
import { StyleSheet, View } from 'react-native';
import { APP, pixelToDP, Text, type Theme, useBrevanoAppContext, useStyles, useTheme } from '../../base';
import { BrevanoAnimatedKmH } from './BrevanoAnimatedKmH';
import { BrevanoPieChart } from './BrevanoPieChart';

type BrevanoSpeedometerProps = {
  /** In km/h, as the rest. */
  speed?: number;
  /**
   * Must be above 0, as both rings divide by it. A speed beyond it fills the ring, while the
   * number still shows the true speed.
   */
  max?: number;
  /** Written at the scale's beginning, which is 0 all the same. */
  min?: number;
};

export function BrevanoSpeedometer({ speed = 0, max = 180, min = 0 }: BrevanoSpeedometerProps) {
  const styles = useStyles(speedometerStyles);
  const { palette } = useTheme();
  const isBrevano = useBrevanoAppContext() === APP.BREVANO;
  // Yellow is for one app and needs a palette that has it; otherwise the primary colour is used.
  const color = (isBrevano && palette.yellow) || palette.primaryColor;
  // The number is cut to a whole one because the count works in whole steps, while the ring takes
  // the exact speed: 20.9 reads as 20.
  return (
    <View style={styles.row}>
      <Text style={[styles.scaleEnd, styles.scaleStart]}>{min}</Text>
      <View style={styles.gauge}>
        <View style={styles.fullScale}>
          <BrevanoPieChart progress={max} total={max} color={color} />
        </View>
        <View style={styles.currentSpeed}>
          <BrevanoPieChart progress={speed} total={max} color={color} />
        </View>
        <View style={styles.reading}>
          <BrevanoAnimatedKmH color={color}>{Math.trunc(speed)}</BrevanoAnimatedKmH>
          <Text style={styles.unit}>km/h</Text>
        </View>
      </View>
      <Text style={styles.scaleEnd}>{max}</Text>
    </View>
  );
}

/**
 * The filled ring and the reading are laid over the track, which alone takes up room in the gauge.
 * Both scale ends have `flex: 1`, which keeps the gauge centred when their texts differ in width.
 */
const speedometerStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    scaleEnd: {
      ...typography.text1,
      flex: 1,
      alignSelf: 'flex-end',
      marginBottom: pixelToDP(8),
      paddingLeft: pixelToDP(6),
    },
    scaleStart: { paddingLeft: 0, paddingRight: pixelToDP(6), textAlign: 'right' },
    gauge: { height: pixelToDP(160) },
    fullScale: { opacity: 0.4 },
    currentSpeed: StyleSheet.absoluteFill,
    reading: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'flex-end',
      paddingBottom: pixelToDP(8),
    },
    unit: {
      marginTop: pixelToDP(-12),
      fontFamily: typography.fontFamily,
      fontSize: pixelToDP(22),
      color: palette.greyTextLabel,
    },
  });
