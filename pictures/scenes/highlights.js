/**
 * Builds an animation in which six tiles slide over the screen of one watch. The watch is
 * photographed once without a face; each frame then lays two neighbouring tiles over it, clipped
 * to the screen, and `animation` turns the frames into a recipe. Tiles are drawn in the screen's
 * own points and moved to its place at the end.
 */
const { glyph } = require('../glyph');
const { colors } = require('../style');
const { animation } = require('./animation');
const { dial, rings, text } = require('./faces');
const { onGround, photo } = require('./photo');
const { frontOf, watches } = require('./watches');

const { screen } = watches.kovaVesk;
const middle = screen.width / 2;

const tile = (name, value, unit, picture) =>
  [
    text(middle, 30, 13, name, { color: '#A9B3B5' }),
    picture,
    text(middle, 114, 25, value),
    text(middle, 129, 11, unit, { color: '#A9B3B5' }),
  ].join('');

const sign = (name, color) => glyph(name, { x: middle, y: 64, size: 44, color });

const bars = (heights, color) =>
  heights
    .map(
      (height, bar) =>
        `<rect x="${20 + bar * 10}" y="${88 - height}" width="6" height="${height}" rx="3" fill="${color}"/>`,
    )
    .join('');

const tiles = [
  tile('Atividades', '78%', 'da meta', rings(middle, 64, 24)),
  tile('Batimentos', '72', 'bpm', sign('mdi:heart-pulse', colors.red)),
  tile('Estresse', '31', 'baixo', dial(middle, 64, 22, 'mdi:meditation', colors.blue, 0.31)),
  tile('Sono', '7h42', 'esta noite', bars([18, 30, 44, 36, 24, 40, 28, 16], colors.purple)),
  tile('Clima', '24°', 'São Paulo', sign('mdi:weather-partly-cloudy', colors.yellow)),
  tile('Música', '2:14', 'tocando', sign('mdi:music', colors.teal)),
];

/** The tiles of a Kova Vesk pass by on its screen. `ground` is the colour under the picture. */
function highlights(ground) {
  const size = { width: 176, height: 260 };
  const density = 1.5;
  const watch = photo(frontOf('kovaVesk', size.height * density, null), size);
  const clip = `<clipPath id="screen"><rect width="${screen.width}" height="${screen.height}" rx="24"/></clipPath>`;
  // How much of the tile has left to the left, in screen widths: at 0.12 the next one has come in
  // by the same share. The uneven steps make it start and stop gently.
  const steps = [0, 0.12, 0.5, 0.88];
  const frames = tiles.flatMap((shown, at) =>
    steps.map((gone) => {
      // The last tile is followed by the first, so the loop closes without a jump.
      const next = tiles[(at + 1) % tiles.length];
      const passing = [shown, next].map(
        (body, place) => `<g transform="translate(${(place - gone) * screen.width} 0)">${body}</g>`,
      );
      return `${onGround(watch, ground)}${clip}<g transform="translate(${screen.left} ${screen.top})" clip-path="url(#screen)">${passing.join('')}</g>`;
    }),
  );
  // One delay for each of the 24 frames, in their order: a tile rests for 1300, then three short
  // steps pass. It must have as many entries as `steps`.
  return animation({ ...size, density, frames, delay: tiles.flatMap(() => [1300, 60, 60, 60]) });
}

module.exports = { highlights };
