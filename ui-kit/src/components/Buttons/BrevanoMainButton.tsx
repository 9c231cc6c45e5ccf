/*
 * Draws a filled button whose height, padding and text style come from one entry of SIZES, while
 * its corners depend on the running app. The content is either the label or a spinner, never both.
 * The label is also set as aria-label, so the button keeps its name while the spinner stands in
 * for the text.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { APP, type PaletteKey, pixelToDP, Text, Touchable, useBrevanoAppContext, useTheme } from '../../base';
import { BrevanoLoaderIcon } from './BrevanoLoaderIcon';

type BrevanoMainButtonProps = {
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  buttonSize?: 'small' | 'medium' | 'large';
  /**
   * Applied after the size, the colours and the disabled opacity, so it can override them.
   */
  style?: StyleProp<ViewStyle>;
  backgroundColor?: PaletteKey;
  /** Shows a spinner in place of the label. The button can still be pressed, unless it is disabled too. */
  loading?: boolean;
  loadingColor?: PaletteKey;
  textColor?: PaletteKey;
};

export function BrevanoMainButton({
  label,
  onPress,
  disabled = false,
  buttonSize = 'large',
  style,
  backgroundColor = 'primaryColor',
  loading = false,
  loadingColor = 'fontIconColor',
  textColor = 'fontIconBackgroundColor',
}: BrevanoMainButtonProps) {
  const { palette, typography } = useTheme();
  // labelStyle names a typography entry and is no view style, so it is split off before the rest
  // goes into the style list.
  const { labelStyle, ...size } = SIZES[buttonSize];
  // The huge radius exceeds half of any height in SIZES, which rounds the ends fully.
  const borderRadius = useBrevanoAppContext() === APP.BREVANO ? pixelToDP(10) : 100000;
  return (
    <Touchable
      testID="brevano-main-button"
      aria-label={label}
      aria-busy={loading}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.button,
        size,
        { borderRadius, backgroundColor: palette[backgroundColor] },
        disabled && styles.disabled,
        style,
      ]}
    >
      {loading ? (
        <BrevanoLoaderIcon backgroundColor={loadingColor} />
      ) : (
        <Text style={[typography[labelStyle], styles.label, { color: palette[textColor] }]}>{label}</Text>
      )}
    </Touchable>
  );
}

/**
 * The const assertion keeps each labelStyle a literal, which lets it index typography.
 */
const SIZES = {
  small: { height: pixelToDP(46), paddingHorizontal: pixelToDP(16), labelStyle: 'text2' },
  medium: { height: pixelToDP(54), paddingHorizontal: pixelToDP(24), labelStyle: 'buttonText' },
  large: { height: pixelToDP(60), paddingHorizontal: pixelToDP(24), labelStyle: 'h3' },
} as const;

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { textAlign: 'center' },
  disabled: { opacity: 0.5 },
});
