/**
 * Offers the sound marks as drawings without a fixed colour, and the transport buttons as white
 * icons.
 */
const { colors, drawing, icon } = require('../../style');

module.exports = {
  AudioOff: drawing('mdi:volume-off'),
  AudioOn: drawing('mdi:volume-high'),
  pause: icon('mdi:pause', colors.white, 32),
  play: icon('mdi:play', colors.white, 32),
  stop: icon('mdi:stop', colors.white, 32),
};
