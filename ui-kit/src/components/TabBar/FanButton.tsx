/*
 * Draws one round button of the fan with its label, and moves it between its resting place and its
 * place in the open fan. The parent owns the shared openness and animates it, so the buttons move
 * together without rendering again.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type PaletteKey, pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from '../../base';

type FanButtonProps = {
  label: string;
  icon: ImageSourcePropType;
  iconSize: number;
  color: PaletteKey;
  /** How far from its resting place it lies in the open fan. */
  place: { x: number; y: number };
  /** From 0, closed, to 1, open. */
  openness: SharedValue<number>;
  /**
   * Needed while the fan is closed, because a button that is merely transparent could still be
   * pressed.
   */
  disabled: boolean;
  onPress: () => void;
};

export function FanButton({
  label,
  icon,
  iconSize,
  color,
  place,
  openness,
  disabled,
  onPress,
}: FanButtonProps) {
  const styles = useStyles(fanButtonStyles);
  const { palette } = useTheme();
  // Scaled here, so that the animated style only has to multiply two plain numbers.
  const [x, y] = [pixelToDP(place.x), pixelToDP(place.y)];
  // Halfway open, a place of -56 and -52 gives a shift of -28 and -26. Openness isn't clamped, so
  // a value above 1 carries the button past its place.
  const motion = useAnimatedStyle(() => ({
    transform: [{ translateX: x * openness.get() }, { translateY: y * openness.get() }],
  }));
  return (
    <Animated.View style={[styles.restingPlace, motion]}>
      <Touchable disabled={disabled} onPress={onPress} style={styles.button}>
        <View style={[styles.circle, { backgroundColor: palette[color] }]}>
          <Image
            source={icon}
            resizeMode="contain"
            style={{ width: pixelToDP(iconSize), height: pixelToDP(iconSize) }}
          />
        </View>
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      </Touchable>
    </Animated.View>
  );
}

/**
 * At rest the circle's middle is at -12 + 36 / 2 = 6, the same height as that of the main button,
 * -22 + 56 / 2. The fan therefore unfolds from the main button's centre.
 */
const fanButtonStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    restingPlace: { position: 'absolute', top: pixelToDP(-12), left: 0, right: 0 },
    button: { alignItems: 'center' },
    circle: {
      width: pixelToDP(36),
      height: pixelToDP(36),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10000,
    },
    label: typography.label1,
  });
