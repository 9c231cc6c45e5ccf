// Symbols of watches and measurements that no icon package has, on a field of 24 by 24, painted with `currentColor`.
const { glyph } = require('./glyph');
const { area, line, ring } = require('./strokes');

const at = (name, x, y, size, turn) => glyph(name, { x, y, size, turn });
const watchCase = (y) =>
  `<rect x="3.2" y="${y + 4}" width="17.6" height="16" rx="4.5" fill="none" stroke="currentColor" stroke-width="2"/>` +
  area(`M7 ${y + 2.6}l0.6-2.6h8.8l0.6 2.6zM7 ${y + 21.4}l0.6 2.6h8.8l0.6-2.6z`);

/** A watch that shows something on its screen. */
const onWatch = (name) => watchCase(0) + at(name, 12, 12, 11);

/** A small sign at the lower right of something larger. */
const withSign = (name, sign) => at(name, 9, 10.5, 19) + at(sign, 19.5, 18.5, 10);

const length = (y) => line(`M2 ${y}h20M5 ${y - 3}l-3 3l3 3M19 ${y - 3}l3 3l-3 3`, 1.8);
const wave = (y) => line(`M1 ${y}q2.75 3 5.5 0t5.5 0t5.5 0t5.5 0`, 2);

const symbols = {
  oxygen: ring(9, 10.5, 7, 3.2) + line('M18.5 17.5q0-2.5 2.5-2.5t2.5 2.3q0 1.5-5 5.7h5.2', 1.9),
  stride: at('mdi:walk', 12, 8.5, 17) + length(21),
  poolLength: wave(5) + wave(11) + length(19.5),
  laps: at('mdi:swim', 12, 7.5, 18) + line('M4 18h14.5M15.5 15l3 3l-3 3M20 22.5H5.5', 1.8),
  raisedWrist: at('mdi:watch', 9, 12, 21) + line('M19.5 19V6M16.5 9l3-3l3 3', 2.2),
};

module.exports = { onWatch, symbols, withSign };
