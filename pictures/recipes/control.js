/**
 * Gives the exercise controls as icons of 32 points, white for the transport buttons and grey for
 * the sound.
 */
const { colors, icon } = require('../style');

module.exports = {
  play: icon('mdi:play', colors.white, 32),
  pause: icon('mdi:pause', colors.white, 32),
  stop: icon('mdi:stop', colors.white, 32),
  audioOn: icon('mdi:volume-high', colors.grey, 32),
  audioOff: icon('mdi:volume-off', colors.grey, 32),
};
