const HEX_COLOR = /^#([0-9a-z]{3}|[0-9a-z]{6})$/i;

function sixDigitsOf(color: string) {
  const digits = HEX_COLOR.exec(color)?.[1];
  if (!digits) throw new Error(`Invalid hex code "${color}"`);
  return digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
}

const asByte = (value: number) => Math.round(value).toString(16).padStart(2, '0');

/** A colour of three or six digits with an alpha byte behind them. */
export function addOpacityToHexColor(color: string, opacity: number) {
  if (!(opacity >= 0 && opacity <= 1)) throw new Error('Opacity must be between 0 and 1.');
  return `#${sixDigitsOf(color)}${asByte(255 * opacity)}`;
}

const channelsOf = (color: string) =>
  (sixDigitsOf(color).match(/../g) ?? []).map((digits) => Number.parseInt(digits, 16));

/** How bright it looks, by the rules for accessible web pages. */
function brightnessOf(color: string) {
  const [red = 0, green = 0, blue = 0] = channelsOf(color).map((value) =>
    value > 10 ? ((value / 255 + 0.055) / 1.055) ** 2.4 : value / 3294,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05;
}

/** What small text needs to be read. */
const CONTRAST = 4.5;

/** The colour, as much darker on light ground, or lighter on dark, as text in it has to be. */
export function readableOn(ground: string, color: string) {
  const brightness = brightnessOf(ground);
  const end = brightness > 0.5 ? 0 : 255;
  for (let share = 0; ; share += 0.02) {
    const mixed = `#${channelsOf(color)
      .map((value) => asByte(value + share * (end - value)))
      .join('')}`;
    const own = brightnessOf(mixed);
    if (share >= 1 || Math.max(own, brightness) / Math.min(own, brightness) >= CONTRAST) return mixed;
  }
}
