/** The phone of the illustrations, and what its screen shows. */
const { glyph } = require('../glyph');
const { colors } = require('../style');
const { rings, text } = require('./faces');
const { paint } = require('./paint');
const { DENSITY, photo } = require('./photo');
const { block, lid, side, toTheRight } = require('./solids');
const { box, lines, spot, toggle } = require('./stage');
const { build, lightOf, photograph } = require('./studio');

/**
 * The units in which screens are drawn, whatever height the phone gets in the picture.
 */
const SCREEN = { width: 140, height: 300 };

const frame = { color: lightOf('#7C8A90'), metal: 1, roughness: 0.3 };
const glass = { color: lightOf('#040506'), roughness: 0.04, gloss: 0.004 };
/**
 * A copy with equal values but an identity of its own, by which `phone` finds the one mesh whose
 * material it replaces.
 */
const screenGlass = { ...glass };
/**
 * Wider and higher than the screen by 14, which leaves 7 on each side; the glass in `inside` takes
 * 4 of these and the frame the other 3.
 */
const body = { width: 154, height: 314, radius: 27, power: 2.2 };
const inside = { width: 148, height: 308, radius: 24, power: 2.2 };
const key = { width: 5, height: 34, radius: 2.4 };

/**
 * The solid parts are the same for each phone, so they are built at the first call and kept.
 */
let built;

/** A phone that shows `screen` (shapes, 140 by 300), `height` points high around `x`, `y`. */
function phone(screen, { x, y, height, turn = 20, tilt = 5 }) {
  built ??= build([
    { rings: block(body, side(-8, 7, 4, 4)), material: frame },
    { rings: lid(body, -8), material: frame },
    { rings: lid(inside, 7.2), material: screenGlass },
    { rings: toTheRight(block(key, side(0, 4, 0.2, 1)), [75, -70, 0]), material: frame },
  ]);
  // Accepts one string or arrays nested up to nine deep, so the screen parts below can return
  // lists in lists. The clip rounds the screen's corners.
  const shown = `<clipPath id="corners"><rect width="140" height="300" rx="20"/></clipPath><g clip-path="url(#corners)">${[screen].flat(9).join('')}</g>`;
  // Made anew for each call, as the glow holds this phone's screen; the shared glass stays
  // unchanged.
  const material = { ...glass, glow: paint(shown, SCREEN) };
  // A fixed share of the height with some room for the turned phone: 316 gives 177.
  const width = Math.round(height * 0.56);
  // Meshes are copied where the material changes, so `built` can serve the next phone with another
  // screen.
  const png = photograph(
    built.map((mesh) => (mesh.material === screenGlass ? { ...mesh, material } : mesh)),
    { turn, tilt, distance: 1300, width: width * DENSITY, height: height * DENSITY },
  );
  // From the middle to the upper left corner: 180, 180 with 177 by 316 starts at 91.5, 22.
  return photo(png, { x: x - width / 2, y: y - height / 2, width, height });
}

/** An empty page under the phone's own line. */
const page = ({ ground, ink }, title) => [
  box(0, 0, 140, 300, ground, 0),
  text(20, 18, 9, '10:08', { color: ink }),
  box(56, 9, 28, 9, '#000000', 4.5),
  glyph('mdi:signal-cellular-3', { x: 106, y: 14.5, size: 8, color: ink }),
  glyph('mdi:battery-80', { x: 121, y: 14.5, size: 10, color: ink }),
  title ? text(12, 44, 13, title, { color: ink, anchor: 'start' }) : '',
];

/** Rows of pictogram, colour, label and, where it has one, a switch. */
const list = ({ card, ink }, rows, top = 54) =>
  rows.map(([name, color, label, on], row) => [
    box(10, top + row * 40, 120, 34, card, 10),
    spot(name, 27, top + row * 40 + 17, 21, color),
    text(43, top + row * 40 + 20.5, 9.5, label, { color: ink, anchor: 'start' }),
    on === undefined ? '' : toggle(103, top + row * 40 + 11, 12, on ? colors.teal : '#8C9296'),
  ]);

/** The app's home screen. */
const home = (look, top = 54) => [
  box(10, top, 120, 88, look.card, 12),
  rings(70, top + 44, 34),
  ...[
    ['mdi:heart', colors.red],
    ['mdi:power-sleep', colors.purple],
  ].map(([name, color], column) => [
    box(10 + column * 64, top + 96, 56, 60, look.card, 12),
    spot(name, 28 + column * 64, top + 114, 20, color),
    lines(18 + column * 64, top + 134, [36, 24], look.shade),
  ]),
  box(10, top + 164, 120, 44, look.card, 12),
  spot('mdi:run', 30, top + 186, 24, colors.orange),
  lines(50, top + 178, [66, 44], look.shade),
];

/** The phone asks whether the app may do something. */
const question = ({ raised, line, shade }, name, color) => [
  '<rect width="140" height="300" fill="#000000" opacity="0.45"/>',
  box(10, 76, 120, 160, raised, 16),
  spot(name, 70, 108, 42, color),
  lines(32, 140, [76, 76], line),
  lines(46, 160, [48], line),
  box(22, 178, 96, 24, colors.teal, 12),
  text(70, 194, 11.5, 'Permitir', { color: colors.white }),
  box(22, 207, 96, 20, shade, 10),
  lines(50, 214.5, [40], line),
];

/** Streets, a park and water; `route` is the way of an exercise on it. */
const map = ({ ground }, route = 'M28 214 C30 170 62 176 66 140 S100 126 104 84') => {
  // The theme is told by its ground, compared letter by letter: any other value gets the light
  // colours, so this must change together with the dark theme's ground.
  const dark = ground === '#060606';
  const [land, street, park, water] = dark
    ? ['#1B2426', '#323F42', '#1D3B30', '#16344A']
    : ['#E9EEEA', '#FFFFFF', '#C4E5C9', '#B5DCF2'];
  // They start and end 10 units outside the screen or right at its edge, so no blunt end shows.
  const streets = [
    'M-10 70 L150 108',
    'M-10 176 L150 150',
    'M36 0 L50 300',
    'M112 0 L92 300',
    'M-10 240 L150 262',
  ];
  // Called twice with the same route: white at 9 below orange at 5.5 leaves a rim of 1.75 on both
  // sides, which sets the way off from the streets.
  const way = (color, width) =>
    `<path d="${route}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
  // Painted from the bottom up: land, water, park, streets, then the route. The streets stay a
  // nested array, so a caller other than `phone` has to flatten the result before joining it.
  return [
    box(0, 0, 140, 300, land, 0),
    `<path d="M140 190 C110 200 120 240 84 252 S60 300 50 300 H140 Z" fill="${water}"/>`,
    `<path d="M0 112 L44 122 L40 168 L0 172 Z M60 20 h42 l-3 62 l-36 -8 z" fill="${park}"/>`,
    streets.map((line) => `<path d="${line}" stroke="${street}" stroke-width="7"/>`),
    way(colors.white, 9),
    way(colors.orange, 5.5),
  ];
};

module.exports = { home, list, map, page, phone, question };
