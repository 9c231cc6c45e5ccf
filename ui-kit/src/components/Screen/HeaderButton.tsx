import { StyleSheet } from 'react-native';
import { type PaletteKey, pixelToDP, Touchable, type TouchableProps, useTheme } from '../../base';
import { ButtonIcon, type ButtonIconProps } from '../Buttons/ButtonIcon';

/** An icon without a disc takes only its own room, but presses on a square of this side. */
const TOUCH_SIZE = 44;

export type HeaderButtonColors = {
  buttonColor?: PaletteKey;
  /** The colour of a disc under the icon; without one there is no disc. */
  buttonBackgroundColor?: PaletteKey;
};

type HeaderButtonProps = HeaderButtonColors &
  Pick<TouchableProps, 'testID' | 'aria-label' | 'onPress'> &
  Pick<ButtonIconProps, 'image' | 'ImageSvg'> & { iconSize?: number };

export function HeaderButton({
  buttonColor,
  buttonBackgroundColor,
  image,
  ImageSvg,
  iconSize = 32,
  ...button
}: HeaderButtonProps) {
  const { palette } = useTheme();
  const reach = pixelToDP((TOUCH_SIZE - iconSize) / 2);
  const frame = buttonBackgroundColor
    ? [styles.disc, { backgroundColor: palette[buttonBackgroundColor] }]
    : { padding: reach, margin: -reach };
  return (
    <Touchable {...button} style={frame}>
      <ButtonIcon image={image} ImageSvg={ImageSvg} imageColor={buttonColor} size={pixelToDP(iconSize)} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: pixelToDP(40),
    height: pixelToDP(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixelToDP(20),
  },
});
