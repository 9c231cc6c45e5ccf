/*
 * Draws a round button filled with one colour, which a screen reader meets as a radio button; the
 * caller holds the choice.
 */
import { StyleSheet } from 'react-native';
import { pixelToDP, type Theme, Touchable, useStyles } from 'ui-kit/base';

type ColorSelectorProps = {
  'aria-label': string;
  color: string;
  isChosen: boolean;
  onPress: () => void;
};

/** One of the colours to choose from. */
export function ColorSelector({ color, isChosen, ...button }: ColorSelectorProps) {
  const styles = useStyles(selectorStyles);
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      {...button}
      style={[styles.circle, { backgroundColor: color }, isChosen && styles.chosen]}
    />
  );
}

/**
 * A radius of 42 is over half the width, which makes a full circle. The ring is drawn inside that
 * size, so choosing a colour doesn't shift its neighbours.
 */
const selectorStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    circle: { width: pixelToDP(42), height: pixelToDP(42), borderRadius: pixelToDP(42) },
    chosen: { borderWidth: pixelToDP(2), borderColor: palette.primaryColor },
  });
