// What the phone itself shows of the app, before it runs and beside it. app.json names the files.
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { render } = require('./render');
const { mark } = require('./scenes/logo');
const { rings } = require('./splash');
const { colors } = require('./style');

const clock = `<g transform="translate(54 54) scale(1.85) translate(-13.5 -14)" color="${colors.white}">${mark.body}
    <path d="M13.5 14L16.6 15.8" stroke="#F2B544" stroke-width="2.4" stroke-linecap="round"/></g>`;

const ground = `<linearGradient id="ground" x2="0" y2="1"><stop stop-color="#00A19C"/><stop offset="1" stop-color="#00807C"/></linearGradient>
  <path fill="url(#ground)" d="M0 0h108v108H0z"/>
  <g transform="scale(0.108)">${rings.body}</g>`;

/** Android cuts its own shape out of the middle 72 points, and moves the clock over the ground. */
const ADAPTIVE = { width: 108, height: 108, density: 4 };

const PICTURES = {
  'icon/icon': [
    { width: 72, height: 72, density: 1024 / 72 },
    `<g transform="translate(-18 -18)">${ground}${clock}</g>`,
  ],
  'icon/foreground': [ADAPTIVE, clock],
  'icon/background': [ADAPTIVE, ground],
  // The first frame of the splash, which follows. Its ground is in it: Expo darkens what is half transparent.
  'icon/launch': [{ ...rings, density: 0.9 }, `<path fill="#00908C" d="M0 0h1001v1001H0z"/>${rings.body}`],
  // Of the small icon of notifications Android shows only the outline.
  'android/favicon_orvalen': [
    { width: 24, height: 24, density: 4 },
    `<g transform="scale(0.86) translate(0.5)" color="${colors.white}">${mark.body}</g>`,
  ],
};

function writeAppIcon() {
  for (const [name, [field, body]] of Object.entries(PICTURES)) {
    const file = join(__dirname, '..', 'src', 'assets', `${name}.png`);
    mkdirSync(join(file, '..'), { recursive: true });
    writeFileSync(file, render(field, body));
  }
}

module.exports = { writeAppIcon };
