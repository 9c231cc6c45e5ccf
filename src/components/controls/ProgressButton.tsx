/*
 * Draws a button whose darker fill widens with a percentage. A change of progress animates a
 * shared value, and the animated style turns that value into the fill's width, so the frames in
 * between need no React render. Above zero, a progress bar for screen readers is rendered beside
 * the button, and it tells the target at once, not the animated value.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';

type ProgressButtonProps = {
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  /**
   * Left out, the height stays at the 60 of the base style and the label keeps its own typography.
   */
  buttonSize?: 'small' | 'medium';
  style?: StyleProp<ViewStyle>;
  /** Percent. */
  progress: number;
};

/** A main button that fills up with what it has started. */
export function ProgressButton({
  label,
  onPress,
  disabled = false,
  buttonSize,
  style,
  progress,
}: ProgressButtonProps) {
  const styles = useStyles(progressButtonStyles);
  // Starts empty and not at progress, so a button mounted at 40 is seen filling from 0 to 40%.
  const filled = useSharedValue(0);
  // A new progress replaces the animation that is running and goes on from the width reached so
  // far, without jumping back.
  useEffect(() => filled.set(withTiming(progress, { duration: 500 })), [progress, filled]);
  const fill = useAnimatedStyle(() => ({ width: `${filled.get()}%` }));
  return (
    <>
      {progress > 0 && (
        <View
          accessible
          role="progressbar"
          aria-label="Progresso"
          aria-valuenow={progress}
          style={styles.told}
        />
      )}
      <Touchable
        testID="button-animated"
        disabled={disabled}
        onPress={onPress}
        style={[styles.button, buttonSize && styles[buttonSize], disabled && styles.disabled, style]}
      >
        <Animated.View style={[styles.fill, fill]} />
        <Text
          style={[
            styles.label,
            buttonSize === 'small' && styles.smallLabel,
            buttonSize === 'medium' && styles.mediumLabel,
          ]}
        >
          {label}
        </Text>
      </Touchable>
    </>
  );
}

/**
 * The fill is absolute, so it takes no room in the row and the label stays centred. It comes
 * before the label in the tree and is therefore painted beneath it, and the button's hidden
 * overflow cuts it to the rounded shape. The sizes change only the height, and the caller's style
 * comes last in the array, so it wins.
 */
const progressButtonStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    button: {
      height: pixelToDP(60),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: pixelToDP(75),
      backgroundColor: palette.primaryColor,
    },
    // Only for screen readers: within the button they wouldn't hear of it.
    told: { position: 'absolute', width: 1, height: 1 },
    small: { height: pixelToDP(46) },
    medium: { height: pixelToDP(54) },
    disabled: { opacity: 0.5 },
    fill: {
      position: 'absolute',
      left: 0,
      height: '100%',
      borderTopRightRadius: pixelToDP(75),
      borderBottomRightRadius: pixelToDP(75),
      backgroundColor: palette.primaryColorDark,
    },
    label: { ...typography.buttonText, textAlign: 'center', color: palette.fontIconBackgroundColor },
    smallLabel: { ...typography.text2, color: palette.fontIconBackgroundColor },
    mediumLabel: { fontSize: pixelToDP(18) },
  });
