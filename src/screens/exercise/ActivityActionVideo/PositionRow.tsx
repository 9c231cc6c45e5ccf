/*
 * Draws the time played, a slider and the time left in one row. It keeps no state of its own: the
 * position comes in from the caller, and the one chosen goes back through onSeek.
 */
import Slider from '@react-native-community/slider';
import { StyleSheet, View } from 'react-native';
import { dayjs, pixelToDP, Text, type Theme, useStyles, useTheme } from 'ui-kit/base';

/**
 * Formatted in UTC, because the phone's time zone could shift the minutes: 75 gives 01:15
 * everywhere.
 */
const asClock = (seconds: number) => dayjs.utc(seconds * 1000).format('mm:ss');

/**
 * All in seconds. onSeek is called when the slider is let go, not during the drag, and its step is
 * ten seconds. The time left never falls below zero: position 605 of 600 shows 00:00.
 */
type PositionRowProps = { position: number; duration: number; onSeek: (second: number) => void };

/** Where the video is, and how much is left. */
export function PositionRow({ position, duration, onSeek }: PositionRowProps) {
  const styles = useStyles(rowStyles);
  const { palette } = useTheme();
  return (
    <View style={styles.row}>
      <Text style={styles.time}>{asClock(position)}</Text>
      <Slider
        aria-label="Posição do vídeo"
        value={position}
        minimumValue={0}
        maximumValue={duration}
        step={10}
        onSlidingComplete={onSeek}
        minimumTrackTintColor={palette.primaryColor}
        thumbTintColor={palette.primaryColor}
        style={styles.slider}
      />
      <Text style={styles.time}>{asClock(Math.max(0, duration - position))}</Text>
    </View>
  );
}

const rowStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    row: {
      position: 'absolute',
      bottom: pixelToDP(40),
      left: pixelToDP(24),
      right: pixelToDP(24),
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(12),
    },
    time: { ...typography.label1, color: 'white' },
    slider: { flex: 1, height: pixelToDP(32) },
  });
