/**
 * Composes the illustrations of the introduction, most of them on a square canvas of 382 points. A
 * draw function gets the look of a theme and returns nested lists of SVG pieces, which are painted
 * in order, so later pieces cover earlier ones. Phones and watches form the base, and badges,
 * cards and touch marks go on top. The swipe pictures go past `pageOf` and come from the helpers
 * in `swipes`.
 */
const { glyph } = require('../glyph');
const { faces } = require('../scenes/faces');
const { home, list, map, page, phone } = require('../scenes/phone');
const { box, card, labelled, lines, scene, spot, touch, waves } = require('../scenes/stage');
const { swipesInTurn, swipesOf } = require('../scenes/swipes');
const { watchBeside } = require('../scenes/watches');
const { colors, themes } = require('../style');

const { teal, blue, green, orange, yellow, red, purple, grey, white } = colors;

/**
 * The result is an object, so each call must be spread into the exports. Coordinates in the draw
 * functions count on this canvas, whose middle is (191, 191).
 */
const pageOf = (key, draw) => scene(key, draw, { width: 382, height: 382 });
/**
 * Centred on the canvas, with 24 points left above and below. Scenes that need room for a watch
 * spread it first and then override `x`; in the other order the override would be lost.
 */
const LARGE = { x: 191, y: 191, height: 334 };

const badge = (name, x, y, color) => spot(name, x, y, 62, color);

/**
 * Label and value start 14 points inside the card, on baselines 23 and 45 below its top: a card at
 * (44, 214) has its text at x 58, on 237 and 259. The width isn't measured from the text, so a
 * longer one must be given, as the distance does with 104.
 */
const figure = (look, x, y, label, value, width = 92) =>
  card(
    look,
    x,
    y,
    width,
    58,
    [
      `<text x="${x + 14}" y="${y + 23}" font-family="Roboto" font-size="12" fill="${look.ink}" opacity="0.7">${label}</text>`,
      `<text x="${x + 14}" y="${y + 45}" font-family="Roboto" font-weight="700" font-size="20" fill="${look.ink}">${value}</text>`,
    ].join(''),
  );

// `navigationTarn` and its Clear twin are written out per theme, because `swipesInTurn` takes a
// look and answers a single recipe, unlike `swipesOf`, which is spread. In `charging` the cable
// comes first, so that the plug and the charging puck cover its ends. In `dataSync` the two
// chevrons stand 15 points apart with opacities of 0.6 and 1, so the pull gets stronger downwards.
// In `agpsUpdate` the labelled card is painted over the phone's list and the touch mark over the
// card, and moving them earlier would hide them.
module.exports = {
  ...pageOf('navigationSelaSport', (look) => [
    watchBeside('selaSport', { x: 112, y: 191, width: 300, turn: 0, tilt: 0 }),
    touch(112, 284, 54),
    labelled(look, {
      x: 176,
      width: 190,
      y: 112,
      name: 'mdi:gesture-tap',
      color: teal,
      label: 'Toque curto',
    }),
    labelled(look, {
      x: 176,
      width: 190,
      y: 200,
      name: 'mdi:gesture-tap-hold',
      color: orange,
      label: 'Toque longo',
    }),
  ]),
  ...swipesOf('navigationKova', 'kova'),
  ...swipesOf('navigationKovaGps', 'kovaGps'),
  navigationTarn: swipesInTurn('tarn', themes.Dark),
  navigationTarnClear: swipesInTurn('tarn', themes.Light),

  ...pageOf('exerciseChange', (look) => [
    phone(
      [
        page(look, 'Exercícios'),
        list(look, [
          ['mdi:run', orange, 'Corrida', true],
          ['mdi:bike', teal, 'Bike', true],
          ['mdi:soccer', green, 'Futebol', false],
          ['mdi:yoga', purple, 'Yoga', true],
          ['mdi:walk', blue, 'Caminhada', false],
        ]),
      ],
      LARGE,
    ),
    badge('mdi:soccer', 70, 236, green),
    badge('mdi:yoga', 312, 150, purple),
    `<path d="M74 188 C80 120 100 96 116 88 M308 200 C302 262 284 286 268 296" fill="none" stroke="${orange}" stroke-width="6" stroke-linecap="round"/>
    <path d="M102 82 L120 86 L114 104 M282 300 L264 298 L268 280" fill="none" stroke="${orange}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`,
  ]),
  ...pageOf('mapActivity', (look) => [
    phone([map(look), box(10, 236, 120, 50, look.card, 14), spot('mdi:pause', 70, 261, 34, orange)], LARGE),
    figure(look, 44, 214, 'Distância', '5,2 km', 104),
    figure(look, 252, 118, 'Tempo', '31:08'),
    badge('mdi:map-marker', 102, 106, teal),
  ]),
  ...pageOf('protectedData', (look) => [
    phone([page(look, 'Olá!'), home(look)], LARGE),
    `<path d="M191 108 l74 26 v56 c0 52 -32 82 -74 98 c-42 -16 -74 -46 -74 -98 v-56 z" fill="${teal}" stroke="${white}" stroke-width="7" stroke-linejoin="round"/>`,
    glyph('mdi:lock', { x: 191, y: 196, size: 74, color: white }),
  ]),
  ...pageOf('charging', () => [
    `<path d="M84 280 C82 336 160 352 214 340 S296 330 318 342" fill="none" stroke="${grey}" stroke-width="9" stroke-linecap="round"/>`,
    box(312, 326, 30, 30, '#5E666A', 6),
    box(340, 332, 20, 18, '#C9CED2', 3),
    watchBeside('kova', { x: 214, y: 170, width: 252, face: faces.kovaCharging }),
    `<circle cx="80" cy="266" r="42" fill="#5E666A"/><circle cx="80" cy="262" r="42" fill="#DDE2E5"/><circle cx="80" cy="262" r="30" fill="#C3CACE"/>
    <circle cx="71" cy="262" r="5" fill="#D9A441"/><circle cx="89" cy="262" r="5" fill="#D9A441"/>`,
    badge('mdi:lightning-bolt', 84, 112, green),
  ]),
  ...pageOf('dataSync', (look) => [
    phone([page(look, 'Olá!'), glyph('mdi:sync', { x: 70, y: 66, size: 24, color: teal }), home(look, 156)], {
      ...LARGE,
      x: 140,
    }),
    [0, 1].map(
      (row) =>
        `<path d="M122 ${168 + row * 15} l18 13 l18 -13" fill="none" stroke="${orange}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round" opacity="${0.6 + row * 0.4}"/>`,
    ),
    touch(140, 140, 46),
    watchBeside('kova', { x: 286, y: 246, width: 160 }),
    badge('mdi:sync', 280, 112, teal),
  ]),
  ...pageOf('integratedGPS', () => [
    watchBeside('kovaGps', { x: 180, y: 210, width: 268, face: faces.kovaGpsRun }),
    badge('mdi:satellite-variant', 316, 76, teal),
    waves(316, 76, 130),
  ]),
  ...pageOf('agpsUpdate', (look) => [
    phone(
      [
        page(look, 'Dispositivo'),
        list(look, [
          ['mdi:alarm', red, 'Alarmes'],
          ['mdi:weather-sunny', yellow, 'Clima'],
          ['mdi:satellite-variant', teal, 'AGPS'],
          ['mdi:cog', grey, 'Ajustes'],
          ['mdi:heart', red, 'Batimentos'],
        ]),
      ],
      { ...LARGE, x: 134 },
    ),
    labelled(look, {
      x: 22,
      width: 236,
      y: 134,
      name: 'mdi:satellite-variant',
      color: teal,
      label: 'Atualizar AGPS',
    }),
    touch(230, 190, 50),
    watchBeside('kovaGps', { x: 290, y: 278, width: 158, face: faces.kovaGpsOutdated }),
  ]),
  ...pageOf('activityRoute', (look) => [
    phone([map(look), box(10, 226, 120, 60, look.card, 14), lines(22, 240, [96, 70, 84], look.shade)], {
      ...LARGE,
      x: 134,
    }),
    watchBeside('kovaGps', { x: 276, y: 228, width: 190, face: faces.kovaGpsRun }),
    badge('mdi:map-marker-path', 262, 90, orange),
  ]),
  ...pageOf('militaryTests', () => [
    watchBeside('tarn', { x: 191, y: 191, width: 226 }),
    [
      ['mdi:hammer', orange],
      ['mdi:vibrate', purple],
      ['mdi:waves', blue],
      ['mdi:water-percent', teal],
      ['mdi:image-filter-hdr', green],
      ['mdi:white-balance-sunny', yellow],
      ['mdi:thermometer-high', red],
      ['mdi:snowflake', '#58B7E8'],
    ].map(([name, color], at) => {
      // The 8 is the number of badges in the list above and must change with it, or the ring gets
      // a gap or an overlap. The half step turns the ring by 22.5 degrees, so that no badge stands
      // straight above, below or beside the watch.
      const angle = ((at + 0.5) / 8) * 2 * Math.PI;
      // Sine for x and minus cosine for y make the angle run clockwise from the top, since y grows
      // downwards. The first badge, at 22.5 degrees, lands near (251, 46).
      return spot(name, 191 + 157 * Math.sin(angle), 191 - 157 * Math.cos(angle), 54, color);
    }),
  ]),
};
