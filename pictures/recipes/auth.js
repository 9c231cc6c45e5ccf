/**
 * Builds the sign-in pictures: a large watch ringed by coloured badges, and the small marks for
 * the sign-in buttons. Each badge row becomes a disc with a glyph when the module loads, and the
 * joined string is laid into the `login` body. The buttons' marks come from `icon`, except the
 * four-coloured one, which is put together from raw paths.
 */
const { glyph } = require('../glyph');
const { photo } = require('../scenes/photo');
const { frontOf } = require('../scenes/watches');
const { colors, icon } = require('../style');

const { teal, blue, orange, red, white, purple } = colors;

/** What the app keeps, around the watch that measures it: pictogram, colour, middle and size. */
const AROUND = [
  ['mdi:heart-pulse', red, 50, 84, 58],
  ['mdi:run', orange, 236, 130, 64],
  ['mdi:power-sleep', blue, 40, 236, 50],
  ['mdi:shoe-print', purple, 222, 262, 46],
];

/**
 * The glyph takes 62% of its disc, so a rim of colour stays round it: size 58 gives a radius of 29
 * and a glyph of about 36.
 */
const around = AROUND.map(
  ([name, color, x, y, size]) =>
    `<circle cx="${x}" cy="${y}" r="${size / 2}" fill="${color}"/>${glyph(name, { x, y, size: size * 0.62, color: white })}`,
).join('');

/**
 * Each part has its own colour, so the paths go to `glyph` as ready markup instead of an icon name
 * with one `color`.
 */
const google = [
  [
    '#4285F4',
    'M22.56 12.25c0-.78-.07-1.53-.2-2.25H12v4.26h5.92c-.26 1.37-1.04 2.53-2.21 3.31v2.77h3.57c2.08-1.92 3.28-4.74 3.28-8.09z',
  ],
  [
    '#34A853',
    'M12 23c2.97 0 5.46-.98 7.28-2.66l-3.57-2.77c-.98.66-2.23 1.06-3.71 1.06-2.86 0-5.29-1.93-6.16-4.53H2.18v2.84C3.99 20.53 7.7 23 12 23z',
  ],
  [
    '#FBBC05',
    'M5.84 14.09c-.22-.66-.35-1.36-.35-2.09s.13-1.43.35-2.09V7.07H2.18C1.43 8.55 1 10.22 1 12s.43 3.45 1.18 4.93l3.66-2.84z',
  ],
  [
    '#EA4335',
    'M12 5.38c1.62 0 3.06.56 4.21 1.64l3.15-3.15C17.45 2.09 14.97 1 12 1 7.7 1 3.99 3.47 2.18 7.07l3.66 2.84c.87-2.6 3.3-4.53 6.16-4.53z',
  ],
];

// SVG paints in document order: the halos come first, then the watch, then the badges that may
// overlap it. The photo's box shares the halos' middle, as 51 + 176 / 2 = 139 and 36 + 260 / 2 =
// 166.
module.exports = {
  login: {
    width: 278,
    height: 333,
    body: [
      `<circle cx="139" cy="166" r="128" fill="${teal}" fill-opacity="0.18"/>`,
      `<circle cx="139" cy="166" r="96" fill="${teal}" fill-opacity="0.22"/>`,
      photo(frontOf('kovaVesk', 780), { x: 51, y: 36, width: 176, height: 260 }),
      around,
    ].join(''),
  },
  appleIcon: { ...icon('mdi:apple', '#000000', 18, 21), on: '#F2F2F2' },
  appleIconWhite: { ...icon('mdi:apple', white, 18, 21), on: '#000000' },
  googleIcon: {
    width: 21,
    height: 21,
    body: glyph(google.map(([color, path]) => `<path fill="${color}" d="${path}"/>`).join(''), {
      x: 10.5,
      y: 10.5,
      size: 19,
    }),
  },
  userIconGreen: icon('mdi:account', teal, 24),
};
