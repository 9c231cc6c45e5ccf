/*
 * Draws one row with a circle, a text and a thin line along the bottom, the whole row being the
 * touch target. It keeps no state: the owner passes selected and changes it in onPress, so
 * choosing one option out of several is the owner's work.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { addOpacityToHexColor, pixelToDP, Text, type Theme, Touchable, useStyles } from '../../base';

/**
 * Measures before pixelToDP. The dot is centred in the circle, so large leaves (24 - 18) / 2 = 3
 * on each side, border included, and small leaves 2.
 */
const SIZES = {
  small: { circle: 8, dot: 4, fontSize: 12 },
  medium: { circle: 16, dot: 10, fontSize: 15 },
  large: { circle: 24, dot: 18, fontSize: 20 },
};

type BrevanoRadioButtonProps = {
  text: string;
  onPress?: () => void;
  /**
   * Decides both aria-checked and whether the dot is rendered at all.
   */
  selected: boolean;
  size?: keyof typeof SIZES;
  /**
   * Comes after the font size taken from SIZES and can therefore replace it.
   */
  textOptionStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

export function BrevanoRadioButton({
  text,
  onPress,
  selected,
  size = 'medium',
  textOptionStyle,
  containerStyle,
}: BrevanoRadioButtonProps) {
  const styles = useStyles(radioButtonStyles);
  const { circle, dot, fontSize } = SIZES[size];
  return (
    <Touchable
      testID="radio-button"
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[styles.row, containerStyle]}
    >
      <View style={[styles.circle, square(circle)]}>
        {selected && <View testID="radio-button-circle" style={[styles.dot, square(dot)]} />}
      </View>
      <Text style={[styles.label, { fontSize: pixelToDP(fontSize) }, textOptionStyle]}>{text}</Text>
      <View style={styles.line} />
    </Touchable>
  );
}

const square = (side: number) => ({ width: pixelToDP(side), height: pixelToDP(side) });

/**
 * The line is positioned absolutely, so it takes no room from the circle and the text in the row.
 * The size option changes only the circle, the dot and the font size; the row's height and the
 * label's line height stay the same.
 */
const radioButtonStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    row: { width: '100%', height: pixelToDP(56), flexDirection: 'row', alignItems: 'center' },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      marginRight: pixelToDP(8),
      borderWidth: 1,
      borderRadius: 12,
      borderColor: palette.fontIconColor,
    },
    dot: { borderRadius: 12, backgroundColor: palette.fontIconColor },
    label: { ...typography.text1, fontFamily: typography.h3.fontFamily, lineHeight: pixelToDP(22.5) },
    line: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: 1,
      backgroundColor: addOpacityToHexColor(palette.fontIconColor, 0.1),
    },
  });
