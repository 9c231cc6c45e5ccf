import { type PaletteKey, useTheme } from '../base';

/** A card's colour as that of its title. The beige can't be read on a light card, so there its dark shade is taken. */
export function useTitleColor(color: PaletteKey) {
  const { palette, type } = useTheme();
  return palette[color === 'tertiaryColor' && type === 'light' ? 'tertiaryColorDark' : color];
}
