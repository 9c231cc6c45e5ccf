/**
 * Cuts a square of 88 points out of the phone's light street map.
 */
const { map } = require('../scenes/phone');
const { themes } = require('../style');

module.exports = {
  mapBackground: {
    width: 88,
    height: 88,
    body: `<g transform="translate(-6 -50) scale(0.72)">${map(themes.Light).flat(9).join('')}</g>`,
  },
};
