/*
 * Draws a round Touchable in a palette colour and leaves its content to ButtonIcon. The props that
 * concern the button are taken out first and the rest travel on as the icon's own, with
 * loadingColor given a default on the way.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type PaletteKey, pixelToDP, Touchable, useTheme } from '../../base';
import { ButtonIcon, type ButtonIconProps } from './ButtonIcon';

type BrevanoIconButtonProps = ButtonIconProps & {
  /** What the button does, for those who can't see its icon. */
  'aria-label'?: string;
  /**
   * A key that is looked up in the current palette, not a colour value.
   */
  backgroundColor?: PaletteKey;
  onPress?: () => void;
  disabled?: boolean;
  /**
   * Sets circle and icon together: small is 40 wide with an icon of 18, normal 60 with one of 24.
   */
  size?: 'small' | 'normal';
  /**
   * Comes last in the style list, so it wins over size, colour and the disabled opacity.
   */
  style?: StyleProp<ViewStyle>;
};

/** A round button that holds an icon. */
export function BrevanoIconButton({
  'aria-label': name,
  backgroundColor = 'primaryColor',
  onPress,
  disabled = false,
  size = 'normal',
  style,
  loadingColor = 'fontIconBackgroundColor',
  ...icon
}: BrevanoIconButtonProps) {
  const { palette } = useTheme();
  return (
    <Touchable
      testID="brevano-icon-button"
      aria-label={name}
      aria-busy={icon.loading}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.button,
        styles[size],
        { backgroundColor: palette[backgroundColor] },
        disabled && styles.disabled,
        style,
      ]}
    >
      <ButtonIcon {...icon} loadingColor={loadingColor} size={pixelToDP(size === 'small' ? 18 : 24)} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: 10000 },
  small: { width: pixelToDP(40), height: pixelToDP(40), padding: pixelToDP(4) },
  normal: { width: pixelToDP(60), height: pixelToDP(60), padding: pixelToDP(8) },
  disabled: { opacity: 0.5 },
});
