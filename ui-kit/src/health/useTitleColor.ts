import { type PaletteKey, readableOn, useTheme } from '../base';

/** A card's or chart's colour as that of its title: the bright ones can't be read on every ground. */
export function useTitleColor(color: PaletteKey) {
  const { palette } = useTheme();
  const own = palette[color];
  return own && readableOn(palette.surface1, own);
}
