/**
 * Derives a disc for each activity from the shared table, so a new activity there gets its picture
 * here without an edit.
 */
const activities = require('../activities');
const { onTheMap } = require('../figures');
const { disc } = require('../style');

const pictures = Object.fromEntries(
  Object.entries(activities).map(([key, { name, color }]) => [key, disc(name, color)]),
);

/**
 * A key that the activities table lacks throws while the module loads.
 */
const withRoute = (key) => disc(onTheMap(activities[key].name), activities[key].color);

module.exports = {
  ...pictures,
  runGps: withRoute('run'),
  bikeGps: withRoute('bike'),
  walkGps: withRoute('walk'),
  hikingGps: withRoute('hiking'),
  climbingGps: withRoute('climbing'),
  othersGps: withRoute('others'),
};
