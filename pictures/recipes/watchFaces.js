/**
 * Sets the narrow band's faces on a drawn glass: 60 by 116 points, scaled by 1.26, fill about 76
 * by 146 of its 96 by 176.
 */
const { faces } = require('../scenes/faces');
const { icon } = require('../style');

/** A face of the Sela Sport, on its glass. */
const face = (body) => ({
  width: 96,
  height: 176,
  body: `<rect x="1" y="1" width="94" height="174" rx="26" fill="#060809" stroke="#566264" stroke-width="2"/><g transform="translate(10 15) scale(1.26)">${body}</g>`,
});

module.exports = {
  selaSport1: face(faces.selaSport1),
  selaSport2: face(faces.selaSport2),
  selaSport3: face(faces.selaSport3),
  addCustomImage: icon('mdi:image-plus', undefined, 25),
};
