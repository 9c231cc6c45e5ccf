/** Animations in few colours without a grain: a third of the size, and calmer to look at. */
const { pixelsOf } = require('./paint');
const { photo } = require('./photo');
const { writePng } = require('./png');

/**
 * The most colours that the frames of one animation share; fewer are used when there is nothing
 * left to split.
 */
const COLORS = 48;
const CHANNELS = [0, 1, 2];

/**
 * Drops the lowest three bits of red, green and blue and packs the rest into one number of 15
 * bits, so near colours get the same key. For 255, 128, 7 that is 31, 16, 0, hence 31744 + 512 + 0
 * = 32256.
 */
const cellOf = (pixels, at) =>
  ((pixels[at] >> 3) << 10) | ((pixels[at + 1] >> 3) << 5) | (pixels[at + 2] >> 3);

/** How far the colours of a box lie apart, and in which channel most. */
function spreadOf(cells) {
  const count = cells.reduce((sum, cell) => sum + cell.count, 0);
  const spreads = CHANNELS.map((channel) => {
    const mean = cells.reduce((sum, { sums }) => sum + sums[channel], 0) / count;
    // Squared distances are weighted by pixels, so a box with many pixels is split before an
    // equally wide one with few.
    const spread = cells.reduce(
      (sum, cell) => sum + cell.count * (cell.sums[channel] / cell.count - mean) ** 2,
      0,
    );
    return { channel, mean, spread };
  });
  return spreads.reduce((widest, spread) => (spread.spread > widest.spread ? spread : widest));
}

/** The colour for each kind of colour in the frames: alike ones share theirs. */
function sharedColors(frames) {
  const cells = new Map();
  for (const pixels of frames) {
    for (let at = 0; at < pixels.length; at += 4) {
      // The same limit as in `animation`, so a pixel that is looked up there has its key in the
      // map.
      if (pixels[at + 3] < 128) continue;
      const key = cellOf(pixels, at);
      const cell = cells.get(key) ?? { key, count: 0, sums: [0, 0, 0] };
      cells.set(key, cell);
      cell.count++;
      for (const channel of CHANNELS) cell.sums[channel] += pixels[at + channel];
    }
  }
  const boxOf = (members) => ({ members, ...spreadOf(members) });
  const boxes = [boxOf([...cells.values()])];
  while (boxes.length < COLORS) {
    boxes.sort((a, b) => a.spread - b.spread);
    const { members, channel, mean, spread } = boxes.pop();
    // The widest box has a single colour, so no other can be split either. Frames without a
    // visible pixel also end here, with an empty map.
    if (spread === 0) break;
    // With a spread above 0, some cell lies at or below the mean and another above it, so neither
    // half is empty.
    const isLow = ({ sums, count }) => sums[channel] / count <= mean;
    boxes.push(boxOf(members.filter(isLow)), boxOf(members.filter((cell) => !isLow(cell))));
  }
  return new Map(
    boxes.flatMap(({ members }) => {
      const count = members.reduce((sum, cell) => sum + cell.count, 0);
      const color = CHANNELS.map(
        (channel) => members.reduce((sum, { sums }) => sum + sums[channel], 0) / count,
      );
      return members.map(({ key }) => [key, color]);
    }),
  );
}

/** The recipe of an animation whose `frames` are SVG shapes. */
function animation({ frames, ...recipe }) {
  const pictures = frames.map((body) => {
    const { pixels, width, height } = pixelsOf(body, recipe);
    return { pixels, width, height };
  });
  // Chosen from all frames together, before any is repainted: a colour then stays the same from
  // frame to frame and doesn't flicker.
  const colors = sharedColors(pictures.map(({ pixels }) => pixels));
  const plain = pictures.map(({ pixels, width, height }) => {
    for (let at = 0; at < pixels.length; at += 4) {
      const there = pixels[at + 3] >= 128;
      const color = there ? colors.get(cellOf(pixels, at)) : [0, 0, 0];
      for (const channel of CHANNELS) pixels[at + channel] = color[channel];
      pixels[at + 3] = there ? 255 : 0;
    }
    return photo(writePng(pixels, width, height), recipe);
  });
  return { ...recipe, frames: plain };
}

module.exports = { animation };
