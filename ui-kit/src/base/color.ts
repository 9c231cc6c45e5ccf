const HEX_COLOR = /^#([0-9a-z]{3}|[0-9a-z]{6})$/i;

/** A colour of three or six digits with an alpha byte behind them. */
export function addOpacityToHexColor(color: string, opacity: number) {
  if (!(opacity >= 0 && opacity <= 1)) throw new Error('Opacity must be between 0 and 1.');
  const digits = HEX_COLOR.exec(color)?.[1];
  if (!digits) throw new Error(`Invalid hex code "${color}"`);
  const sixDigits = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  const alpha = Math.round(255 * opacity)
    .toString(16)
    .padStart(2, '0');
  return `#${sixDigits}${alpha}`;
}
