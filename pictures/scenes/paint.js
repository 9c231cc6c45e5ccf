const { join } = require('node:path');
const { Resvg } = require('@resvg/resvg-js');
const { toLight } = require('./studio');

const font = {
  fontFiles: ['Regular', 'Bold'].map((weight) => join(__dirname, `../../public/fonts/Roboto-${weight}.ttf`)),
  loadSystemFonts: false,
};

/** SVG shapes as bytes of red, green, blue and alpha. */
function pixelsOf(body, { width, height, density }) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>`;
  return new Resvg(svg, { fitTo: { mode: 'width', value: Math.round(width * density) }, font }).render();
}

/** What a lit screen shows around the middle of its surface: writes the light of a place into `lit`. */
function paint(body, { width, height }) {
  const density = 8;
  const { pixels } = pixelsOf(`<rect width="${width}" height="${height}"/>${body}`, {
    width,
    height,
    density,
  });
  return (u, v, lit) => {
    const [x, y] = [u + width / 2, v + height / 2];
    const beside = x < 0 || y < 0 || x >= width || y >= height;
    const pixel = (Math.floor(y * density) * width * density + Math.floor(x * density)) * 4;
    for (let channel = 0; channel < 3; channel++)
      lit[channel] = beside ? 0 : toLight[pixels[pixel + channel]];
  };
}

module.exports = { paint, pixelsOf };
