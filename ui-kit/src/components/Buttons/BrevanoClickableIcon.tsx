/*
 * Makes a bare icon pressable, leaving the drawing to `ButtonIcon`. While `loading` is set it is
 * announced as busy, but that alone doesn't set `disabled`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { pixelToDP, Touchable } from '../../base';
import { ButtonIcon, type ButtonIconProps } from './ButtonIcon';

/**
 * Sizes before scaling: 'medium' is drawn at `pixelToDP(32)`.
 */
const IMAGE_SIZES = { small: 24, medium: 32, big: 40 };

type BrevanoClickableIconProps = ButtonIconProps & {
  /** What the icon does, for those who can't see it. */
  'aria-label'?: string;
  imageSize?: keyof typeof IMAGE_SIZES;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** An icon that is pressed, without any button around it. */
export const BrevanoClickableIcon = ({
  'aria-label': name,
  imageSize = 'small',
  onPress,
  disabled = false,
  style,
  loadingColor = 'fontIconColor',
  ...icon
}: BrevanoClickableIconProps) => (
  <Touchable
    testID="brevano-clickable-icon"
    aria-label={name}
    aria-busy={icon.loading}
    disabled={disabled}
    onPress={onPress}
    hitSlop={10}
    style={[disabled && styles.disabled, style]}
  >
    <ButtonIcon {...icon} loadingColor={loadingColor} size={pixelToDP(IMAGE_SIZES[imageSize])} />
  </Touchable>
);

/**
 * The caller's `style` is applied after this one, so an opacity given there replaces the 0.5.
 */
const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });
