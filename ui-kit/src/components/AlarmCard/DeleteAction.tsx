/*
 * Draws the delete button beside a dragged card and scales its icon and label with the drag. The
 * position comes in as a shared value, so the animation follows the finger without rendering
 * again.
 */
import { Image, StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from '../../base';

type DeleteActionProps = {
  /** How far the card is dragged: less than nothing to the left. */
  translation: SharedValue<number>;
  onPress: () => void;
};

/** Grows from behind a card that is dragged to the left. */
export function DeleteAction({ translation, onPress }: DeleteActionProps) {
  const styles = useStyles(deleteStyles);
  // At -50 the content has half its size, and from -100 on its full size. Without clamping it
  // would keep growing beyond that, and turn negative when dragged to the right.
  const grown = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(translation.get(), [-100, 0], [1, 0], Extrapolation.CLAMP) }],
  }));
  // Only the content is scaled; the touchable block around it keeps its full width.
  return (
    <Touchable onPress={onPress} style={styles.block}>
      <Animated.View style={[styles.content, grown]}>
        <Image source={kitAssets.general.trash} resizeMode="contain" style={styles.icon} />
        <Text style={styles.label}>Excluir</Text>
      </Animated.View>
    </Touchable>
  );
}

const deleteStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    block: {
      width: pixelToDP(88),
      justifyContent: 'center',
      marginLeft: pixelToDP(14),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.heartRate,
    },
    content: { alignItems: 'center' },
    icon: { width: pixelToDP(32), height: pixelToDP(32) },
    label: { ...typography.text3, color: palette.fontIconBackgroundColor },
  });
