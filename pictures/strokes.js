// What our own pictograms are drawn with.

const line = (path, width = 2) =>
  `<path d="${path}" fill="none" stroke="currentColor" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const area = (path) => `<path d="${path}" fill="currentColor"/>`;
const dot = (x, y, radius = 2) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="currentColor"/>`;
/**
 * The stroke lies half on either side of `radius`: a radius of 7 with width 3.2 covers 5.4 to 8.6
 * from the centre.
 */
const ring = (x, y, radius, width = 2) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="currentColor" stroke-width="${width}"/>`;

module.exports = { area, dot, line, ring };
