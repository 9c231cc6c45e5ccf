/**
 * Draws the round badges of the running plans and the sign for heart rate control.
 */
const { glyph } = require('../glyph');
const { colors, icon } = require('../style');

/** A running plan, by the kilometres that it leads to. */
const plan = (kilometres, color) => ({
  width: 56,
  height: 56,
  body: [
    `<circle cx="28" cy="28" r="28" fill="${color}"/>`,
    glyph('mdi:run', { x: 28, y: 18.5, size: 24, color: colors.white }),
    `<text x="28" y="46" font-size="14" font-weight="700" text-anchor="middle" fill="${colors.white}">${kilometres} km</text>`,
  ].join(''),
});

// The number is printed as it is given, so `plan(10, …)` reads "10 km"; the key has to be kept in
// step by hand.
module.exports = {
  km3: plan(3, colors.green),
  km5: plan(5, colors.blue),
  km10: plan(10, colors.purple),
  hrControl: icon('mdi:heart-cog', colors.red),
};
