/** The waiting animation: a watch on its skateboard, over a bump in every round. */
const { colors } = require('../style');
const { animation } = require('./animation');
const { onGround, photo } = require('./photo');
const { sideOf } = require('./watches');

const SIZE = { width: 305, height: 305 };
/**
 * Used both for the pixels of the watch (142 points become 198.8) and for the animation, so change
 * it only here to keep them matched.
 */
const DENSITY = 1.4;
const FRAMES = 14;

const wheel = (x, turn) =>
  `<g transform="translate(${x} 250) rotate(${turn})"><circle r="11.5" fill="${colors.white}" stroke="#37474A" stroke-width="4"/><path d="M-6 0H6M0 -6V6" stroke="#37474A" stroke-width="3"/></g>`;

const board = (turn) =>
  `<path d="M66 222 C74 236 82 237 94 237 H212 C224 237 232 236 240 222" fill="none" stroke="${colors.orange}" stroke-width="9" stroke-linecap="round"/>
  <path d="M104 240 V248 M202 240 V248" stroke="#8C9296" stroke-width="9"/>${wheel(104, turn)}${wheel(202, turn)}`;

/** What passes by: dashes of the street, and lines of wind. */
const passing = (part, { line }) => {
  // One part shifts the dashes by 48, exactly a dash and a gap, so the street joins up when it
  // starts over.
  return [
    `<path d="M34 268 H271" stroke="${line}" stroke-width="4" stroke-linecap="round"/>`,
    `<path d="M66 281 H240" stroke="${line}" stroke-width="4" stroke-dasharray="24 24" stroke-dashoffset="${part * 48}"/>`,
    ...[
      [96, 0.1],
      [140, 0.6],
      [186, 0.35],
    ].map(([y, start]) => {
      // Wind runs from 240 down to 20 and wraps: part 0.5 with start 0.6 leaves 0.1, so x is 218.
      const x = 240 - ((part + start) % 1) * 220;
      return `<path d="M${x} ${y} h34" stroke="${line}" stroke-width="4" stroke-linecap="round" opacity="0.7"/>`;
    }),
  ].join('');
};

function skating(look) {
  const size = { x: 84, y: 73, width: 142, height: 162 };
  const watch = photo(sideOf('kovaVesk', size.width * DENSITY, size.height * DENSITY), size);
  const frames = Array.from({ length: FRAMES }, (_, frame) => {
    const part = frame / FRAMES;
    // Stays 0 up to part 0.4 and 1 from 0.8: of 14 frames, 6 to 11 are in the air.
    const flight = Math.min(1, Math.max(0, (part - 0.4) / 0.4));
    // Front up by 16 degrees at a quarter of the flight, level at half, front down at three
    // quarters; it is level again on landing, so nothing jumps.
    const lean = -16 * Math.sin(flight * 2 * Math.PI);
    const rider = `<g transform="translate(0 ${-36 * Math.sin(flight * Math.PI)}) rotate(${lean} 152 240)">${watch}${board(part * 360)}</g>`;
    const disc = `<circle cx="152.5" cy="152.5" r="140" fill="${look.tint}"/>`;
    // The surroundings go round twice a round, so frame 7 has the background of frame 0.
    return onGround(disc + passing((part * 2) % 1, look) + rider, look.ground);
  });
  return animation({ ...SIZE, density: DENSITY, frames, delay: 70 });
}

module.exports = { skating };
