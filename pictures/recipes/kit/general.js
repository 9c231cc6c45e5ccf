/**
 * Holds the kit's general set: coloured icons for cards, banners and controls, and drawings that
 * are given no colour here. Icons have their colour and size settled in the recipe, so another
 * colour needs another key, as with `eyeGreen` and `eyeRed`. The distance badges are the
 * exception, being composed by `running` from a glyph and a line of text.
 */
const { glyph } = require('../../glyph');
const { colors, drawing, handle, icon } = require('../../style');
const { symbols } = require('../../symbols');

const { teal, blue, green, yellow, orange, red, purple, grey, white } = colors;

/** Somebody running so many kilometres. */
const running = (kilometres) => ({
  width: 36,
  height: 36,
  body: [
    glyph('mdi:run', { x: 18, y: 11.5, size: 21, color: teal }),
    `<text x="18" y="34" font-size="12" font-weight="700" text-anchor="middle" fill="${teal}">${kilometres}K</text>`,
  ].join(''),
});

// Each key becomes a member of the generated index and the base of a file name or the name of a
// component, so it must be a valid identifier, and renaming it changes what the app has to read.
// `iconGoalMarker` and `markerYellow` are the same picture and end up sharing one file. The keys
// that end in Green take `teal`, not `green`. The `running` member does not hide the helper of
// that name: `running(3)` still calls the function, which writes 3K under the runner. Icons take a
// width and then a height, so `arrowNext` is 10 wide and 18 high.
module.exports = {
  // Home cards and exercise values
  boxGray: icon('mdi:archive', grey),
  heartRate: icon('mdi:heart-pulse', red, 32),
  iconGoalCalories: icon('mdi:fire', orange, 32),
  iconGoalHeart: icon('mdi:heart', red, 32),
  iconGoalMarker: icon('mdi:map-marker', yellow, 32),
  iconGoalRecoveryTime: icon('mdi:timer-sand', blue, 32),
  iconGoalRunning: icon('mdi:run-fast', yellow, 32),
  iconGoalSteps: icon('mdi:shoe-print', teal, 32),
  movement: icon('mdi:walk', purple, 32),
  o2GrayIcon: icon(symbols.oxygen, grey, 18),
  respiratoryRate: icon('mdi:lungs', green, 32),
  running: icon('mdi:run', teal, 36),
  running3k: running(3),
  running5k: running(5),
  running10k: running(10),
  sleepZzz: icon('mdi:sleep', blue, 32),
  sleepZzzLight: icon('mdi:sleep', '#68AFD7', 32),
  stressYellow: icon('mdi:head-flash', yellow, 32),
  walking: icon('mdi:walk', teal, 36),

  // Banners
  battery: icon('mdi:battery-alert', teal, 32),
  bluetoothOff: icon('mdi:bluetooth-off', teal, 32),
  notificationPhone: icon('mdi:cellphone-message', teal, 24),
  quiz: icon('mdi:clipboard-text', teal, 26),
  wifiOff: icon('mdi:wifi-off', teal, 34),

  // Marks and controls
  arrowNext: icon('mdi:chevron-right', grey, 10, 18),
  arrowRight: icon('mdi:arrow-right', teal, 16),
  cameraWhite: icon('mdi:camera', white, 24),
  contactUsMessageRed: icon('mdi:message-text', red, 24),
  contactUsMessageZq: icon('mdi:message-text', teal, 24),
  downModalArrow: handle('down'),
  errorExclamation: icon('mdi:alert-circle', red, 15),
  eyeGreen: icon('mdi:eye', teal, 24),
  eyeRed: icon('mdi:eye', red, 24),
  markerBlue: icon('mdi:map-marker', blue, 32),
  markerYellow: icon('mdi:map-marker', yellow, 32),
  pencilDark: icon('mdi:pencil', '#393939', 16),
  pencilWhite: icon('mdi:pencil', white, 16),
  removeItem: icon('mdi:minus-circle', red, 24),
  share: icon('mdi:share-variant', teal, 32),
  starGreen: icon('mdi:star', teal, 16),
  target: icon('mdi:bullseye-arrow', white, 16),
  targetDark: icon('mdi:bullseye-arrow', '#393939', 16),
  trash: icon('mdi:trash-can', white, 32),
  upModalArrow: handle('up'),
  userEmpty: icon('mdi:account', white, 56),

  // Drawings
  AddVector: drawing('mdi:plus'),
  AverageSpeedVector: drawing('mdi:speedometer'),
  BoxVector: drawing('mdi:chart-box'),
  CalorieVector: drawing('mdi:fire'),
  CheckVector: drawing('mdi:check-bold'),
  DeviceVector: drawing('mdi:watch'),
  ElevationVector: drawing('mdi:elevation-rise'),
  ExercisesVector: drawing('mdi:dumbbell'),
  EyeClosedVector: drawing('mdi:eye-off'),
  EyeOpenedVector: drawing('mdi:eye'),
  HeartVector: drawing('mdi:heart-pulse'),
  HelpVector: drawing('mdi:help-circle-outline'),
  HomeVector: drawing('mdi:home'),
  InfoVector: drawing('mdi:information-outline'),
  MarkerVector: drawing('mdi:map-marker'),
  MoonVector: drawing('mdi:power-sleep'),
  RunningVector: drawing('mdi:run-fast'),
  SearchVector: drawing('mdi:magnify'),
  SettingsVector: drawing('mdi:cog'),
  WatchVector: drawing('mdi:timer-outline'),
  lockSvgIcon: drawing('mdi:lock', 15, 20),
};
