const { join } = require('node:path');
const { Resvg } = require('@resvg/resvg-js');

const FONTS = join(__dirname, '..', 'public', 'fonts');
const font = {
  fontFiles: ['Roboto-Regular.ttf', 'Roboto-Bold.ttf'].map((file) => join(FONTS, file)),
  loadSystemFonts: false,
  defaultFontFamily: 'Roboto',
};

/** SVG shapes on a field of `width` by `height` points, as a PNG with `density` pixels a point. */
function render({ width, height, density = 3 }, body) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>`;
  const fitTo = { mode: 'width', value: Math.round(width * density) };
  return new Resvg(svg, { fitTo, font }).render().asPng();
}

/** Small files in which shades still look smooth. */
const PNG = { palette: true, quality: 92, dither: 0.5, effort: 10 };

module.exports = { PNG, render };
