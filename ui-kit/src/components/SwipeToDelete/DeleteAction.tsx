import { Image, StyleSheet } from 'react-native';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from '../../base';
import type { Deletion } from './Deletion';

type DeleteActionProps = Deletion & {
  /** How far the card is dragged: less than nothing to the left. */
  translation: SharedValue<number>;
  row: SwipeableMethods;
};

/** Grows from behind a card that is dragged to the left, and for as long as it has the focus. */
export function DeleteAction({ translation, row, name, onDelete }: DeleteActionProps) {
  const styles = useStyles(deleteStyles);
  const grown = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(translation.get(), [-100, 0], [1, 0], Extrapolation.CLAMP) }],
  }));
  return (
    <Touchable
      aria-label={name}
      onFocus={() => row.openRight()}
      onBlur={() => row.close()}
      onPress={() => {
        row.close();
        onDelete();
      }}
      style={styles.block}
    >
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
      // The row would cut off a ring of the focus that lies outside.
      outlineOffset: -3,
    },
    content: { alignItems: 'center' },
    icon: { width: pixelToDP(32), height: pixelToDP(32) },
    label: { ...typography.text3, color: palette.fontIconBackgroundColor },
  });
