/**
 * Both health keys hold one recipe, so they yield equal bytes and `writePictures` stores a single
 * file for them.
 */
const { icon, tile } = require('../style');

const health = tile('mdi:heart', '#FF3B5C');

module.exports = {
  integration: icon('mdi:link-variant'),
  appleHealth: health,
  googleHealth: health,
  strava: tile('simple-icons:strava', '#FC4C02', 64),
};
