/*
 * Draws an underlined text without a fill, in a touch area 60 high. The sheet supplies the
 * typography's own colour, and a palette key given as color is laid over it at render time.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type PaletteKey, pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from '../../base';

type BrevanoSecondaryButtonProps = {
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * When left out, the label keeps the colour of typography.buttonText.
   */
  color?: PaletteKey;
};

/** The text button under a main button. */
export function BrevanoSecondaryButton({
  label,
  onPress,
  disabled,
  style,
  color,
}: BrevanoSecondaryButtonProps) {
  const styles = useStyles(secondaryButtonStyles);
  const { palette } = useTheme();
  return (
    <Touchable
      testID="brevano-secondary-button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Text
        testID="brevano-secondary-button-text"
        style={[styles.label, color && { color: palette[color], textDecorationColor: palette[color] }]}
      >
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * The underline has its own colour property, set here to match the text. Whoever overrides the
 * text colour must override this one too, as the component does, or the line keeps the old colour.
 */
const secondaryButtonStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    button: {
      height: pixelToDP(60),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
    },
    label: {
      ...typography.buttonText,
      fontSize: pixelToDP(18),
      textDecorationLine: 'underline',
      textDecorationColor: typography.buttonText.color,
    },
  });
