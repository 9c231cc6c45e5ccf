/*
 * Draws a square with a caption below, to be pressed for choosing a background. The square holds
 * either a picture that fills it or an icon in its middle. A selected button gets a dark veil with
 * a check, over the picture or in place of the icon. It keeps no state: the parent says whether it
 * is selected and acts on the press.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';

type ShareTypeButtonProps = {
  /**
   * Shown as the caption and also used for the accessible name.
   */
  text: string;
  /** Fills the button. */
  imageSource?: ImageSourcePropType;
  /** Stands in its middle, where there is no picture. */
  iconSource?: ImageSourcePropType;
  /**
   * May be left out by buttons that only open something, such as 'Suas fotos'.
   */
  selected?: boolean;
  onPress: () => void;
};

/** One of the backgrounds that a shared exercise can have. */
export function ShareTypeButton({ text, imageSource, iconSource, selected, onPress }: ShareTypeButtonProps) {
  const styles = useStyles(buttonStyles);
  // Thrown while rendering, so a wrong use shows at once. Neither of the two is allowed and leaves
  // a plain square.
  if (imageSource && iconSource)
    throw new Error("The following props are mutually exclusive: 'imageSource' and 'iconSource'.");
  return (
    <Touchable aria-label={selected ? `${text}, selecionado` : text} onPress={onPress} style={styles.button}>
      <View style={styles.square}>
        {imageSource && <Image source={imageSource} resizeMode="cover" style={styles.picture} />}
        {iconSource && !selected && <Image source={iconSource} resizeMode="contain" style={styles.icon} />}
        {selected && (
          <View style={styles.veil}>
            <Image source={general.successCheck} style={styles.check} />
            <Text style={styles.selected}>Selecionado</Text>
          </View>
        )}
      </View>
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

/**
 * Shared by the button, the square and the picture: the caption wraps at the square's width, and
 * the picture covers the square exactly.
 */
const SIDE = pixelToDP(88);

const buttonStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    button: { width: SIDE, gap: pixelToDP(8) },
    square: {
      width: SIDE,
      height: SIDE,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    picture: { width: SIDE, height: SIDE },
    icon: { width: pixelToDP(27), height: pixelToDP(35) },
    veil: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      gap: pixelToDP(4),
      backgroundColor: 'rgba(0, 0, 0, 0.6)',
    },
    check: { width: pixelToDP(26), height: pixelToDP(26) },
    // On the veil in both themes.
    selected: { ...typography.label1, color: palette.white },
    text: { ...typography.text3, textAlign: 'center' },
  });
