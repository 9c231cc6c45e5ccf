/*
 * Draws a picture as a square button; the remaining props go on to the Touchable, where a given
 * hitSlop replaces the 8.
 */
import { Image, type ImageSourcePropType } from 'react-native';
import { pixelToDP, Touchable, type TouchableProps } from 'ui-kit/base';

type CameraButtonProps = TouchableProps & { picture: ImageSourcePropType; size: number };

export const CameraButton = ({ picture, size, ...button }: CameraButtonProps) => (
  <Touchable hitSlop={8} {...button}>
    <Image
      source={picture}
      resizeMode="contain"
      style={{ width: pixelToDP(size), height: pixelToDP(size) }}
    />
  </Touchable>
);
