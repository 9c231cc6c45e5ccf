/*
 * Shows the calories and the average heart rate of the running exercise in a panel over the video.
 * It reads them from the store itself, so the screen around it doesn't have to subscribe to them.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, type Theme, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { ActivityInfo } from '@/components';
import { useExerciseContext } from '@/container';

/** What the exercise has brought so far. Drawn again each second, and nothing around it. */
export function LiveFigures() {
  const styles = useStyles(figuresStyles);
  // Selects the current value, not its holder, so that a new one redraws the panel. While there is
  // none, both figures show 0.
  const exercise = useExerciseContext(({ data }) => data.currentActivity.current);
  return (
    <View style={styles.panel}>
      <ActivityInfo iconSource={general.calorie} value={exercise?.calories ?? 0} name="Calorias" />
      <ActivityInfo iconSource={general.heartRate} value={exercise?.averageBpm ?? 0} name="Batimentos" />
    </View>
  );
}

/**
 * Takes no touches, so a tap on the panel still shows or hides the controls.
 */
const figuresStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    panel: {
      position: 'absolute',
      bottom: pixelToDP(96),
      flexDirection: 'row',
      gap: pixelToDP(32),
      paddingVertical: pixelToDP(12),
      paddingHorizontal: pixelToDP(24),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
      pointerEvents: 'none',
    },
  });
