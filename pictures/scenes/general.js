/** The illustrations among the general pictures. */
const { colors, disc, inBothThemes, themes } = require('../style');
const { faces, ring, text } = require('./faces');
const { logo } = require('./logo');
const { home, list, page, phone } = require('./phone');
const { skating } = require('./skating');
const { box, card, lines, scene, sceneForAll, spot } = require('./stage');
const { watchBeside } = require('./watches');

const { teal, blue, orange, yellow, red, grey } = colors;

/** The speed panel of a ride, with its four values. */
const ride = (look) => [
  page(look, 'Bike'),
  ring(70, 100, 42, 9, teal, 0.64),
  text(70, 106, 28, '24', { color: look.ink }),
  text(70, 120, 9, 'km/h', { color: look.ink, bold: false }),
  [
    ['mdi:heart', red],
    ['mdi:map-marker', yellow],
    ['mdi:speedometer', blue],
    ['mdi:fire', orange],
  ].map(([name, color], at) => {
    // Fills two columns from left to right, then the next row: numbers 0 to 3 land at 10, 160,
    // then 72, 160, then 10, 216, then 72, 216. Tiles of 58 by 50 leave gaps of 4 and 6, and the
    // last row ends at 266 of the screen's 300.
    const [x, y] = [10 + (at % 2) * 62, 160 + Math.floor(at / 2) * 56];
    // Everything is placed from the tile's corner, so the parts move along with it. The nested
    // arrays may stay as they are, since `phone` flattens them.
    return [
      box(x, y, 58, 50, look.card, 11),
      spot(name, x + 16, y + 17, 20, color),
      lines(x + 10, y + 35, [36], look.line),
    ];
  }),
];

// Results of `scene` and `inBothThemes` are spread, as they carry their own keys, while
// `sceneForAll` and `disc` give one recipe that is named here. Cards and signs come after the
// phone they lie over, and their numbers are points of the picture, not of the phone's screen. In
// `lightModeFeature` the first phone is fixed to the dark theme and the second follows `look`, so
// that the two contrast.
module.exports = {
  ...inBothThemes('skateWaiting', skating),
  ...scene('noAlarm', () => [
    watchBeside('kovaVesk', { x: 166, y: 186, width: 250, face: faces.noAlarm }),
    spot('mdi:plus', 286, 92, 66, orange),
  ]),
  ...scene(
    'deleteAccount',
    (look) => [
      phone(
        [
          page(look, 'Perfil'),
          list(
            look,
            [
              ['mdi:cog', grey, 'Ajustes'],
              ['mdi:target', teal, 'Metas'],
            ],
            190,
          ),
        ],
        {
          x: 195,
          y: 190,
          height: 320,
        },
      ),
      card(
        look,
        64,
        112,
        262,
        84,
        [
          spot('mdi:account', 110, 154, 56, grey),
          lines(152, 138, [96, 120], look.line),
          lines(152, 162, [64], look.line),
        ].join(''),
      ),
      spot('mdi:trash-can', 312, 118, 70, red),
    ],
    { width: 390, height: 406 },
  ),
  lightModeFeature: sceneForAll(
    (look) => [
      phone([page(themes.Dark, 'Olá!'), home(themes.Dark)], { x: 143, y: 142, height: 246, turn: 26 }),
      phone([page(look, 'Olá!'), home(look)], { x: 247, y: 142, height: 258, turn: -20 }),
      spot('mdi:white-balance-sunny', 333, 62, 62, yellow),
    ],
    { width: 390, height: 268 },
  ),
  imgConfigureScreen: sceneForAll(
    (look) => [
      phone(ride(look), { x: 195, y: 130, height: 238, turn: 14 }),
      card(
        look,
        18,
        92,
        116,
        56,
        spot('mdi:heart', 46, 120, 34, red) + text(72, 127, 19, '142', { color: look.ink, anchor: 'start' }),
      ),
      card(
        look,
        262,
        136,
        112,
        56,
        spot('mdi:map-marker', 290, 164, 34, yellow) +
          text(314, 171, 19, '8,4', { color: look.ink, anchor: 'start' }),
      ),
      spot('mdi:cog', 300, 62, 52, teal),
    ],
    { width: 390, height: 250 },
  ),
  showMap: disc('mdi:map', teal, 54),
  OrvalenLogoVector: logo,
};
