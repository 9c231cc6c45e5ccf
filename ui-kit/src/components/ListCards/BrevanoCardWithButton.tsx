/*
 * Puts a button in the end slot of a simple card and shows the setting's current value on it. The
 * value, the handler and the app in use decide the button's text, whether it can be pressed and
 * its default type style.
 */
import { StyleSheet } from 'react-native';
import {
  APP,
  type PaletteKey,
  Pressable,
  pixelToDP,
  Text,
  Touchable,
  type TypographyKey,
  useBrevanoAppContext,
  useTheme,
} from '../../base';
import { BrevanoSimpleCard, type BrevanoSimpleCardProps } from './BrevanoSimpleCard';

type BrevanoCardWithButtonProps = Omit<
  BrevanoSimpleCardProps,
  'color' | 'componentRight' | 'componentBottom'
> & {
  /** Without a value, the button offers to set one. */
  value?: string | number | false | null;
  /** Without it the button is blocked. */
  onPress?: () => void;
  /**
   * False counts as not given, here and in the next two props, so a caller can write a condition
   * followed by a key.
   */
  buttonBackgroundColor?: PaletteKey | false;
  buttonColor?: PaletteKey | false;
  buttonTypography?: TypographyKey | false;
  disableButtonClickEffect?: boolean;
};

/** A setting: its name, and a button that shows its value. */
export function BrevanoCardWithButton({
  value,
  onPress,
  buttonBackgroundColor,
  buttonColor,
  buttonTypography,
  disableButtonClickEffect = false,
  ...card
}: BrevanoCardWithButtonProps) {
  const { palette, typography } = useTheme();
  // This is only the default: a buttonTypography from the caller comes first.
  const brandTypography = useBrevanoAppContext() === APP.BREVANO ? 'text2' : 'text1';
  // Only null, undefined and false count as no value. A 0 is shown as "0", which a plain
  // truthiness test would have turned into "Definir".
  const text = value == null || value === false ? 'Definir' : value;
  const Button = disableButtonClickEffect ? Pressable : Touchable;
  return (
    <BrevanoSimpleCard
      {...card}
      componentRight={
        <Button
          role="button"
          aria-label={card.label ? `${card.label}: ${text}` : undefined}
          disabled={!onPress}
          onPress={onPress}
          style={[styles.button, { backgroundColor: palette[buttonBackgroundColor || 'surface2'] }]}
        >
          <Text
            numberOfLines={1}
            style={[
              typography[buttonTypography || brandTypography],
              buttonColor && { color: palette[buttonColor] },
            ]}
          >
            {text}
          </Text>
        </Button>
      }
    />
  );
}

const styles = StyleSheet.create({
  button: {
    // A long value leaves room for the label.
    maxWidth: pixelToDP(176),
    height: pixelToDP(40),
    justifyContent: 'center',
    paddingHorizontal: pixelToDP(24),
    borderRadius: pixelToDP(40),
  },
});
