/*
 * Draws a single number in large type and leaves the counting to its parent.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';

export type BrevanoBaseCountdownProps = {
  /**
   * Also serves as the key of the animated view: a new value remounts it, which is what plays the
   * fade. The same value twice in a row doesn't fade again.
   */
  counterValue: number;
  style?: StyleProp<TextStyle>;
  /** When it answers nothing, the value itself is shown. */
  formatCounterValue?: (value: number) => string | undefined;
};

/** A large number; each new one fades in. */
export function BrevanoBaseCountdown({ counterValue, style, formatCounterValue }: BrevanoBaseCountdownProps) {
  // The caller's style is applied after these, so it can override the size. An empty string from
  // the formatter falls back to the bare value as well.
  const styles = useStyles(countdownStyles);
  return (
    <Animated.View key={counterValue} entering={FadeIn}>
      <Text testID="brevano-base-countdown" style={[styles.number, style]}>
        {formatCounterValue?.(counterValue) || counterValue}
      </Text>
    </Animated.View>
  );
}

const countdownStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    number: {
      fontFamily: typography.fontFamily,
      fontSize: pixelToDP(48),
      color: palette.fontIconBackgroundColor,
    },
  });
