/** How a watch is used by touch: what a swipe in each direction leads to. */
const { glyph } = require('../glyph');
const { colors } = require('../style');
const { animation } = require('./animation');
const { text } = require('./faces');
const { DENSITY, onGround, photo } = require('./photo');
const { scene, spot, touch } = require('./stage');
const { frontOf, watches } = require('./watches');

const SIZE = { width: 382, height: 382 };
const MIDDLE = 191;

/**
 * `x` and `y` are the way the finger moves, with y down; the pictogram stands on the side it moves
 * towards.
 */
const swipes = [
  { x: 0, y: 1, name: 'mdi:bell', color: colors.red, label: 'Avisos' },
  { x: 0, y: -1, name: 'mdi:shoe-print', color: colors.teal, label: 'Passos' },
  { x: -1, y: 0, name: 'mdi:apps', color: colors.purple, label: 'Menu' },
  { x: 1, y: 0, name: 'mdi:flash', color: colors.yellow, label: 'Atalhos' },
];

const aims = ({ x, y, name, color }, chosen) =>
  spot(name, MIDDLE + x * 148, MIDDLE + y * 150, chosen ? 62 : 50, color);

/** The watch in the middle of the picture, and its screen as a place to draw in. */
function stage(model, face) {
  const { left, top, width, height } = watches[model].screen;
  // Shifts the picture so that the middle of the screen, not of the picture, lies on MIDDLE;
  // arrows, finger and pages all count from there.
  const place = { x: MIDDLE - left - width / 2, y: MIDDLE - top - height / 2, width: 176, height: 260 };
  const watch = photo(frontOf(model, place.height * DENSITY, face), place);
  // The first entry on the right side gives the button's height from the middle and how far beyond
  // the body its touch mark lies.
  const [middle, , , reach] = watches[model].right[0];
  return {
    watch,
    button: touch(MIDDLE + watches[model].body.width / 2 + reach, MIDDLE + middle, 46),
    width,
    height,
  };
}

/**
 * Drawn pointing right, then turned: a swipe up (0, -1) gives -90 degrees.
 */
const arrow = ({ x, y }) =>
  `<g transform="translate(${MIDDLE} ${MIDDLE}) rotate(${(Math.atan2(y, x) * 180) / Math.PI})">
    <path d="M20 0 H44 M35 -9 L44 0 L35 9" fill="none" stroke="${colors.white}" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round"/></g>`;

/** All four at once. */
const swipesOf = (key, model) =>
  scene(
    key,
    () => {
      const { watch, button } = stage(model, null);
      return [watch, swipes.map((swipe) => [arrow(swipe), aims(swipe)]), touch(MIDDLE, MIDDLE, 30), button];
    },
    SIZE,
  );

/** The side button wakes the screen, then one after the other, as an animation. */
function swipesInTurn(model, look) {
  const { watch, button, width, height } = stage(model, null);
  // Painted once and shared by all frames, which only lay their changes on top.
  const ground = onGround(
    `<circle cx="${MIDDLE}" cy="${MIDDLE}" r="176" fill="${look.tint}"/>${watch}${swipes.map((swipe) => aims(swipe)).join('')}`,
    look.ground,
  );
  // Starts at 0 0 because it is applied inside the group moved to the screen; it stays put while
  // the pages slide beneath it.
  const clip = `<clipPath id="face"><rect width="${width}" height="${height}" rx="12"/></clipPath>`;
  const frames = swipes.flatMap((swipe) =>
    [0, 0.15, 0.5, 0.85, 1].map((way) => {
      const next = [
        glyph(swipe.name, { x: width / 2, y: height * 0.42, size: 40, color: swipe.color }),
        text(width / 2, height * 0.8, 18, swipe.label),
      ].join('');
      // The new page follows edge to edge from the opposite side: at 0.15 of a swipe right, the
      // face is 0.15 widths to the right and the new page 0.85 to the left.
      const pages = [
        [watches[model].face, way],
        [next, way - 1],
      ].map(
        ([face, part]) =>
          `<g transform="translate(${swipe.x * part * width} ${swipe.y * part * height})">${face}</g>`,
      );
      // Passes through the middle at half way: -17.5, 0 and 17.5 for the three steps that show it.
      const finger = touch(MIDDLE + swipe.x * (way * 50 - 25), MIDDLE + swipe.y * (way * 50 - 25), 34);
      return [
        ground,
        way === 1 ? aims(swipe, true) : '',
        `${clip}<g transform="translate(${MIDDLE - width / 2} ${MIDDLE - height / 2})" clip-path="url(#face)">${pages.join('')}</g>`,
        way > 0 && way < 1 ? finger : '',
      ].join('');
    }),
  );
  const woken = [ground + button, ...frames];
  // Delays run parallel to the frames: 1 for the button and 4 times 5 for the swipes make 21, so
  // another step in `way` needs another delay.
  return animation({
    ...SIZE,
    density: 1.5,
    frames: woken,
    delay: [900, ...swipes.flatMap(() => [700, 90, 90, 90, 1100])],
  });
}

module.exports = { swipesInTurn, swipesOf };
