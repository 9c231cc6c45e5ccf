/*
 * Draws an outlined button with an image on the left and a label beside it. It knows nothing of
 * the account behind it: whatever a press should start belongs in onPress. Disabling it stops the
 * presses and halves its opacity.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import {
  APP,
  pixelToDP,
  pixelToDPCeil,
  Text,
  type Theme,
  Touchable,
  useBrevanoAppContext,
  useStyles,
} from '../../base';

type BrevanoSocialButtonProps = {
  image?: ImageSourcePropType;
  label?: string;
  onPress?: () => void;
  disabled?: boolean;
};

/** Signs in with an account from elsewhere. */
export function BrevanoSocialButton({ image, label, onPress, disabled = false }: BrevanoSocialButtonProps) {
  const styles = useStyles(socialButtonStyles);
  // Any app but BREVANO gets fully rounded ends, as the radius far exceeds half the height of 60.
  const borderRadius = useBrevanoAppContext() === APP.BREVANO ? pixelToDP(10) : 100000;
  return (
    <Touchable
      testID="brevano-social-button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, { borderRadius }, disabled && styles.disabled]}
    >
      <Image source={image} resizeMode="contain" style={styles.image} />
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

/**
 * flex: 1 lets several of these share a row evenly, and flexShrink keeps a long label inside its
 * button.
 */
const socialButtonStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    button: {
      flex: 1,
      height: pixelToDP(60),
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: pixelToDP(16),
      paddingRight: pixelToDP(8),
      borderWidth: pixelToDPCeil(1),
      borderColor: palette.greyTextLabel,
    },
    disabled: { opacity: 0.5 },
    image: { width: pixelToDP(24), height: pixelToDP(24), marginRight: pixelToDP(16) },
    label: { ...typography.buttonText, flexShrink: 1, marginTop: pixelToDP(3) },
  });
