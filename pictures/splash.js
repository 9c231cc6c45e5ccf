// The animation with which the app opens, a Lottie document. The board falls in and slides aside, the name comes out
// behind it, and at last the promise rises below. Places are those of a canvas of 1000.
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { glyph } = require('./glyph');
const { render } = require('./render');
const { logo } = require('./scenes/logo');
const { colors } = require('./style');

const CANVAS = 1000;
const FRAMES = 37;

const pictures = {
  /** The app fills the screen with the same colour; these rings only give it depth. */
  background: {
    width: 1001,
    height: 1001,
    body: [480, 360, 240]
      .map(
        (radius) => `<circle cx="500" cy="500" r="${radius}" fill="${colors.white}" fill-opacity="0.035"/>`,
      )
      .join(''),
  },
  surfboard: {
    width: 145,
    height: 110,
    body: `<g transform="rotate(-28 72 55)">
      <path d="M76 78 L92 100 L100 74 Z" fill="#0B5F5D"/>
      <path d="M4 55 C18 26 88 24 142 52 C146 54 146 57 142 59 C88 86 18 84 4 55 Z" fill="${colors.white}"/>
      <path d="M30 37 C24 49 24 61 30 73 L43 76 C36 62 36 48 43 34 Z" fill="${colors.orange}"/>
      <path d="M51 32 C45 47 45 63 51 78 L57 78.5 C51 63 51 47 57 31.5 Z" fill="#F2B544"/>
      <path d="M62 55 H138" stroke="#CFE5E4" stroke-width="2.5"/>
    </g>`,
  },
  logo: {
    width: 470,
    height: 116,
    body: `<g transform="translate(5 11.5) scale(3.32)" color="${colors.white}">${logo.body}</g>`,
  },
  padlock: {
    width: 41,
    height: 53,
    body: glyph('mdi:lock', { x: 20.5, y: 26.5, size: 50, color: colors.white }),
  },
  caption: {
    width: 423,
    height: 34,
    body: `<text x="0" y="26" font-family="Roboto" font-size="30.5" fill="${colors.white}">Seus dados sempre protegidos</text>`,
  },
};

const fixed = (value) => ({ a: 0, k: value });

/** A value that goes from one stop to the next, slowly at both ends. A stop is [frame, value]. */
const moving = (stops) => ({
  a: 1,
  k: stops.map(([frame, value]) => ({
    t: frame,
    s: [value].flat(),
    i: { x: 0.58, y: 1 },
    o: { x: 0.42, y: 0 },
  })),
});

const rectangle = (left, top, right, bottom) => ({
  mode: 'a',
  inv: false,
  o: fixed(100),
  x: fixed(0),
  pt: fixed({
    c: true,
    v: [
      [left, top],
      [right, top],
      [right, bottom],
      [left, bottom],
    ],
    i: Array(4).fill([0, 0]),
    o: Array(4).fill([0, 0]),
  }),
});

/** A layer that shows a picture or a group of layers, held by its middle. */
const layer = (refId, { width, height }, place, { opacity = fixed(100), group = false, mask } = {}) => ({
  ty: group ? 0 : 2,
  nm: refId,
  refId,
  ...(group && { w: width, h: height }),
  ...(mask && { hasMask: true, masksProperties: [mask] }),
  ks: { o: opacity, r: fixed(0), p: place, a: fixed([width / 2, height / 2, 0]), s: fixed([100, 100, 100]) },
  ip: 0,
  op: FRAMES,
  st: 0,
  sr: 1,
  bm: 0,
});

const numbered = (layers) => layers.map((one, index) => ({ ddd: 0, ind: index + 1, ...one }));

const { background, surfboard, padlock, caption } = pictures;
const canvas = { width: CANVAS, height: CANVAS };

const groups = {
  promise: [
    layer(
      'padlock',
      padlock,
      moving([
        [20, [263, 699, 0]],
        [26, [263, 620, 0]],
      ]),
    ),
    layer(
      'caption',
      caption,
      moving([
        [21, [523, 701, 0]],
        [27, [523, 622, 0]],
      ]),
    ),
  ],
  name: [
    layer(
      'logo',
      pictures.logo,
      moving([
        [17, [-235, 58, 0]],
        [26, [233, 58, 0]],
      ]),
    ),
  ],
};

const document = {
  v: '5.7.0',
  nm: 'splash',
  fr: 25,
  ip: 0,
  op: FRAMES,
  w: CANVAS,
  h: CANVAS,
  ddd: 0,
  assets: [
    ...Object.entries(pictures).map(([id, picture]) => ({
      id,
      w: picture.width,
      h: picture.height,
      u: '',
      p: `data:image/png;base64,${render({ ...picture, density: 1 }, picture.body).toString('base64')}`,
      e: 1,
    })),
    ...Object.entries(groups).map(([id, layers]) => ({ id, layers: numbered(layers) })),
  ],
  layers: numbered([
    layer('promise', canvas, fixed([500, 500, 0]), { group: true, mask: rectangle(242, 590, 734, 649) }),
    layer('name', pictures.logo, fixed([582.8, 444.1, 0]), {
      group: true,
      mask: rectangle(-5, -2, 475, 118),
    }),
    layer(
      'surfboard',
      surfboard,
      moving([
        [0, [501.7, -53.3, 0]],
        [11, [501.7, 441.7, 0]],
        [15, [501.7, 441.7, 0]],
        [25, [225.7, 441.7, 0]],
      ]),
      {
        opacity: moving([
          [3, 0],
          [7, 100],
        ]),
      },
    ),
    layer('background', background, fixed([500, 500, 0])),
  ]),
};

/** Writes the document and answers its file. */
function writeSplash() {
  const folder = join(__dirname, '..', 'src', 'assetsV2', 'animations');
  mkdirSync(folder, { recursive: true });
  const file = join(folder, 'splash.json');
  writeFileSync(file, JSON.stringify(document));
  return file;
}

module.exports = { rings: pictures.background, writeSplash };
