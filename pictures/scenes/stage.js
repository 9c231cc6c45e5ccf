/** What the illustrations are put together from, beside the phone and the watches. */
const { glyph } = require('../glyph');
const { colors, inBothThemes, themes } = require('../style');
const { text } = require('./faces');
const { DENSITY } = require('./photo');

const box = (x, y, width, height, color, radius = 8) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}"/>`;

/** Lines of text too small to read. */
const lines = (x, y, widths, color) =>
  widths.map((width, row) => box(x, y + row * 10, width, 5, color, 2.5)).join('');

/** A white pictogram on a disc. */
const spot = (name, x, y, size, color) =>
  `<circle cx="${x}" cy="${y}" r="${size / 2}" fill="${color}"/>${glyph(name, { x, y, size: size * 0.6, color: colors.white })}`;

const toggle = (x, y, size, color = colors.teal) =>
  `${box(x, y, size * 1.7, size, color, size / 2)}<circle cx="${x + size * 1.2}" cy="${y + size / 2}" r="${size * 0.38}" fill="${colors.white}"/>`;

/** Where a finger touches. */
const touch = (x, y, size = 40) =>
  [1, 0.68, 0.38]
    .map(
      (part, ring) =>
        `<circle cx="${x}" cy="${y}" r="${(size / 2) * part}" fill="${colors.orange}" opacity="${[0.18, 0.3, 0.95][ring]}"/>`,
    )
    .join('');

/** A card that comes forward out of the phone. */
const card = ({ raised }, x, y, width, height, content) =>
  `<filter id="shadow" x="-0.2" y="-0.4" width="1.4" height="2"><feDropShadow dx="0" dy="6" stdDeviation="7" flood-color="#000000" flood-opacity="0.28"/></filter>
  <g filter="url(#shadow)">${box(x, y, width, height, raised, 18)}</g>${content}`;

/** A card with a pictogram, a label and whatever stands at its end. */
const labelled = (look, { y, name, color, label, end = '', x = 50, width = 260 }) =>
  card(
    look,
    x,
    y,
    width,
    66,
    spot(name, x + 36, y + 33, 42, color) +
      text(x + 68, y + 39, 18, label, { color: look.ink, anchor: 'start' }) +
      end,
  );

/** Rings that go out from a sender, around `angle` (0 is to the right, in degrees clockwise). */
const waves = (x, y, angle, color = colors.teal) =>
  [46, 62, 78].map((radius, ring) => {
    const turn = 2 * Math.PI * radius;
    return `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${color}" stroke-width="5.5" stroke-linecap="round"
      stroke-dasharray="${turn * 0.16} ${turn}" opacity="${1 - ring * 0.27}" transform="rotate(${angle - 29} ${x} ${y})"/>`;
  });

const disc = (width, height, look) =>
  `<circle cx="${width / 2}" cy="${height / 2}" r="${Math.min(width, height) * 0.46}" ${look}/>`;

/** An illustration for both themes, on a disc of the theme's tint. */
const scene = (key, draw, { width = 360, height = 360 } = {}) =>
  inBothThemes(key, (theme) => {
    const look = { ...theme, raised: theme === themes.Dark ? '#343E40' : '#FFFFFF' };
    return {
      width,
      height,
      density: DENSITY,
      body: [disc(width, height, `fill="${look.tint}"`), draw(look)].flat(9).join(''),
    };
  });

/** One that looks well in either theme. */
const sceneForAll = (draw, { width, height }) => {
  const look = { ...themes.Light, raised: '#FFFFFF' };
  const ground = disc(width, height, `fill="${colors.teal}" fill-opacity="0.25"`);
  return { width, height, density: DENSITY, body: [ground, draw(look)].flat(9).join('') };
};

module.exports = { box, card, labelled, lines, scene, sceneForAll, spot, toggle, touch, waves };
