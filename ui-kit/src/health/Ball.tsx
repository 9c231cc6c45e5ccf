/*
 * Draws a filled dot in a colour of the theme's palette.
 */
import { View } from 'react-native';
import { type PaletteKey, pixelToDP, useTheme } from '../base';

type BallProps = {
  /** How far the dot is across. */
  radius?: number;
  backgroundColor: PaletteKey;
};

export function Ball({ radius = 5, backgroundColor }: BallProps) {
  const { palette } = useTheme();
  // This is the full width, not half of it: the default of 5 gives a dot 5 units across.
  const size = pixelToDP(radius);
  return (
    <View
      style={{ width: size, height: size, borderRadius: size, backgroundColor: palette[backgroundColor] }}
    />
  );
}
