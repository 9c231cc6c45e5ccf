const activities = require('../activities');
const { colors, icon } = require('../style');

// Shown on the tab bar's round button, which has the app's colour.
const { windsurfing, ...others } = activities;

module.exports = Object.fromEntries(
  Object.entries({ ...others, windSurfing: windsurfing }).map(([key, { name }]) => [
    key,
    icon(name, colors.white, 32),
  ]),
);
