/**
 * Draws the name and its clock as strokes instead of text, so no font is needed. One wrapper gives
 * both pictures the same line, in `currentColor`, which leaves the colour to the place of use; the
 * clock's hands set a thinner width themselves.
 */
const written = (letters) =>
  `<g fill="none" stroke="currentColor" stroke-width="4.4" stroke-linecap="round" stroke-linejoin="round">${letters.join('')}</g>`;

const CLOCK = '<circle cx="13.5" cy="14" r="9.8"/><path d="M13.5 9.2V14L16.6 15.8" stroke-width="2.4"/>';

/** The brand's name, 139 by 28. The O is a clock. */
const logo = {
  width: 139,
  height: 28,
  body: written([
    CLOCK,
    '<path d="M31.5 24V4.2H38a6 6 0 0 1 0 12H31.5M39 16.5L44.5 24"/>',
    '<path d="M50.5 4L58 23.5L65.5 4"/>',
    '<path d="M69 24L76.5 4.5L84 24"/>',
    '<path d="M91.5 4.2V23.8H100"/>',
    '<path d="M116 4.2H106.5V23.8H116M106.5 14H114.5"/>',
    '<path d="M123.5 24V4.5L135.5 23.5V4"/>',
  ]),
};

/** The clock alone. */
const mark = { width: 27, height: 28, body: written([CLOCK]) };

module.exports = { logo, mark };
