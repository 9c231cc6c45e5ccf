/**
 * Supplies the navigation arrows and device icons, and generates a progress bar for each theme and
 * step.
 */
const { colors, drawing, icon, themes } = require('../style');

const STEPS = [1, 2, 3, 4];

/** The bar of the first steps with a new watch: one part a step, those that were reached in the app's colour. */
const progress = ({ line }, step) => ({
  width: 162,
  height: 30,
  body: STEPS.map((part) => {
    // Parts up to and including the current step are filled: at step 2, parts 1 and 2 are teal,
    // and 3 and 4 take the theme's line colour.
    const color = part <= step ? colors.teal : line;
    // The parts start at 1, 42, 83 and 124, with gaps of 4 between them. The last ends at 161, one
    // point inside the width of 162.
    return `<rect x="${41 * part - 40}" y="11" width="37" height="8" rx="4" fill="${color}"/>`;
  }).join(''),
});

/**
 * Theme and step are built into the key, as in `progressBarZidaDark3`, so renaming a theme renames
 * its pictures.
 */
const progressBars = Object.entries(themes).flatMap(([theme, look]) =>
  STEPS.map((step) => [`progressBarZida${theme}${step}`, progress(look, step)]),
);

module.exports = {
  ...Object.fromEntries(progressBars),
  BackArrowVector: drawing('mdi:arrow-left'),
  CloseVector: drawing('mdi:close'),
  RightArrowVector: drawing('mdi:chevron-right'),
  downArrow: icon('mdi:arrow-down', colors.teal, 24),
  forwardArrow: icon('mdi:arrow-right', colors.white, 18),
  forwardArrowBold: icon('mdi:arrow-right-thick', colors.white, 24),
  forwardArrowGreen: icon('mdi:arrow-right', colors.teal, 18),
  phoneGreen: icon('mdi:cellphone', colors.teal, 29),
  phoneGrey: icon('mdi:cellphone', colors.grey, 29),
  restart: icon('mdi:restart', colors.teal, 24),
  rightArrowWithLine: icon('mdi:arrow-right', colors.white, 24),
  upArrow: icon('mdi:arrow-up', colors.teal, 24),
  watchGreen: icon('mdi:watch', colors.teal, 29),
  watchGrey: icon('mdi:watch', colors.grey, 29),
};
