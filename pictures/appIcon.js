// The small icon of notifications on Android, which shows only its outline. app.json names the file.
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { render } = require('./render');
const { mark } = require('./scenes/logo');
const { colors } = require('./style');

function writeNotificationIcon() {
  const folder = join(__dirname, '..', 'src', 'assets', 'android');
  const body = `<g transform="scale(0.86) translate(0.5)" color="${colors.white}">${mark.body}</g>`;
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, 'favicon_orvalen.png'), render({ width: 24, height: 24, density: 4 }, body));
}

module.exports = { writeNotificationIcon };
