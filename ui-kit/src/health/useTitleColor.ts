import { type PaletteKey, useTheme } from '../base';

/** The colours that can't be read on a light card, and the dark ones that stand for them there. */
const DARK_SHADES: { [Color in PaletteKey]?: PaletteKey } = {
  tertiaryColor: 'tertiaryColorDark',
  oxigenation: 'primaryColorDark',
};

/** A card's colour as that of its title. */
export function useTitleColor(color: PaletteKey) {
  const { palette, type } = useTheme();
  return palette[(type === 'light' && DARK_SHADES[color]) || color];
}
