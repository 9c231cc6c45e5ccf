/*
 * Gives a touchable a round shape, a size in design pixels and a colour from the palette.
 */
import { StyleSheet } from 'react-native';
import { type PaletteKey, pixelToDP, Touchable, type TouchableProps, useTheme } from '../../base';

type RoundControlProps = TouchableProps & { diameter: number; color: PaletteKey };

/**
 * The caller's style comes last in the list and so wins over size and colour.
 */
export function RoundControl({ diameter, color, style, ...props }: RoundControlProps) {
  const { palette } = useTheme();
  const size = pixelToDP(diameter);
  return (
    <Touchable
      {...props}
      style={[styles.control, { width: size, height: size, backgroundColor: palette[color] }, style]}
    />
  );
}

/**
 * A radius far beyond half the size is cut down to a circle, whatever the diameter.
 */
const styles = StyleSheet.create({
  control: { alignItems: 'center', justifyContent: 'center', borderRadius: 10000 },
});
