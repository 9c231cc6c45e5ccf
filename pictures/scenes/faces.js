/** The faces of the watches, as SVG shapes in the points of the screen that they fill. */
const { glyph } = require('../glyph');
const { colors } = require('../style');

/**
 * `y` is the baseline and not the middle of the letters, and `anchor` tells which part of the text
 * lies at `x`: `text(60, 74, 41, '10:08')` is centred on 60 and stands on 74. The content goes
 * into the SVG unescaped, so a bare `&` or `<` in it would break the picture. The empty default
 * lets callers leave the options out.
 */
const text = (x, y, size, content, { color = colors.white, bold = true, anchor = 'middle' } = {}) =>
  `<text x="${x}" y="${y}" font-family="Roboto" font-weight="${bold ? 700 : 400}" font-size="${size}"
    fill="${color}" text-anchor="${anchor}">${content}</text>`;

/** An arc that shows `part` of a whole turn, over a faint track. */
function ring(x, y, radius, width, color, part) {
  // The circumference, in which the dashes below are measured: a radius of 52 gives about 326.7.
  const length = 2 * Math.PI * radius;
  // Drawn twice with the same geometry, so the track and the arc always cover each other exactly;
  // `look` adds what differs.
  const circle = (look) =>
    `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${color}" stroke-width="${width}" ${look}/>`;
  // The arc is one dash of `part` of the circumference, followed by a gap as long as the whole, so
  // that no second dash appears. With radius 52 and 0.82 the dash is about 267.9 long. A circle's
  // outline starts at the right and runs clockwise, hence the turn by -90 degrees to start at the
  // top. The round caps reach half the stroke's width beyond both ends, so an arc close to a whole
  // turn already looks closed.
  return (
    circle('opacity="0.25"') +
    circle(
      `stroke-linecap="round" stroke-dasharray="${part * length} ${length}" transform="rotate(-90 ${x} ${y})"`,
    )
  );
}

/**
 * The shape is rotated around 0, 0 first and then moved to `x`, `y`, so it must be drawn around
 * the origin, pointing up along negative y. Angles are in degrees clockwise from the top. The
 * hands at 304 and 48 show 10:08: 10 × 30 + 8 ÷ 2 for the hour, 8 × 6 for the minute.
 */
const turned = (shape, angle, x, y) => `<g transform="translate(${x} ${y}) rotate(${angle})">${shape}</g>`;
/**
 * Spreads `count` shapes evenly over a turn: with 60 they are 6 degrees apart, and number 15
 * points right. `shape` gets the number, starting from 0 at the top, so it can vary its mark or
 * return an empty string; the Piro dial does so at every fifth minute, where its hour marks stand.
 */
const ticks = (count, shape, x, y) =>
  Array.from({ length: count }, (_, tick) => turned(shape(tick), (tick * 360) / count, x, y)).join('');

/**
 * Reaches from the origin up to `-length` and is centred on its width, as `turned` needs it. The
 * radius of half the width rounds both ends, and the inner one lies right on the pivot.
 */
const hand = (length, width, color) =>
  `<rect x="${-width / 2}" y="${-length}" width="${width}" height="${length}" rx="${width / 2}" fill="${color}"/>`;

/** A small dial with a pictogram and a value's progress around it. */
const dial = (x, y, radius, name, color, part) =>
  ring(x, y, radius, radius * 0.2, color, part) + glyph(name, { x, y, size: radius * 1.05, color });

/**
 * The radii shrink by 7 while the strokes are 5 wide, which leaves 2 points between neighbours: 55
 * gives rings at 55, 48 and 41. `radius` must stay well above 14, or the innermost ring has
 * nothing left to be drawn with.
 */
const rings = (x, y, radius) =>
  ring(x, y, radius, 5, colors.orange, 0.78) +
  ring(x, y, radius - 7, 5, colors.teal, 0.62) +
  ring(x, y, radius - 14, 5, colors.yellow, 0.45);

/** Looks like a QR code; it says nothing. */
function pairingCode(x, y, size) {
  // The grid's cells on each side; the corner marks below are placed for this number, as 14 + 7 =
  // 21.
  const cells = 21;
  // The pattern is written in whole cells and enlarged at the end by this factor: a size of 84
  // makes each cell 4 points.
  const cell = size / cells;
  // Left and top cell of the three large marks; the lower right corner stays free for the pattern.
  const corners = [
    [0, 0],
    [14, 0],
    [0, 14],
  ];
  // Covers each mark of 7 cells and one more around it, so the pattern never touches a mark. For
  // the one at 14, 0 these are columns 13 to 21 and rows -1 to 7; the part outside the grid does
  // no harm.
  const inCorner = (column, row) =>
    corners.some(([left, top]) => column >= left - 1 && column < left + 8 && row >= top - 1 && row < top + 8);
  // Numbers the cells row by row and picks the dark ones by a fixed sum instead of chance, so the
  // picture comes out the same on each run. Cell 8 is column 8, row 0: 56 % 11 = 1 is below 5, so
  // it is dark. Cell 9 gives 63 % 11 = 8 and stays light.
  const dark = Array.from({ length: cells * cells }, (_, at) => [at % cells, Math.floor(at / cells)])
    .filter(([column, row]) => !inCorner(column, row) && (column * 7 + row * 13 + column * row * 5) % 11 < 5)
    .map(([column, row]) => `M${column} ${row}h1v1h-1z`);
  // Three squares within each other, of 7, 5 and 3 cells. The even-odd rule of the path below
  // makes them dark, light and dark again, so the middle one becomes a gap without a shape of its
  // own.
  const marks = corners.map(
    ([left, top]) =>
      `M${left} ${top}h7v7h-7z M${left + 1} ${top + 1}v5h5v-5z M${left + 2} ${top + 2}h3v3h-3z`,
  );
  // `x` and `y` are the middle of the code. The white field reaches 7 points beyond it on each
  // side, so 84 becomes 98. Pattern and marks are one path, moved to its upper left corner and
  // scaled from cells to points; the fill rule is what opens the marks.
  return `<rect x="${x - size / 2 - 7}" y="${y - size / 2 - 7}" width="${size + 14}" height="${size + 14}" rx="8" fill="#FFFFFF"/>
    <path transform="translate(${x - size / 2} ${y - size / 2}) scale(${cell})" d="${dark.join('')}${marks.join('')}" fill="#0B1214" fill-rule="evenodd"/>`;
}

/**
 * Each face is one string of shapes that starts at 0, 0 in the upper left of its own screen and
 * brings no wrapper or size. Whoever places it must move and scale it, as the pairing code on the
 * phone's camera is scaled by 0.73. The sizes in the comments are therefore part of the contract:
 * shapes beyond them fall off the screen. Shapes later in a list cover earlier ones, so hands come
 * after the ticks. The Piro's gradient has the id `dial`, which other shapes in the same SVG must
 * not use.
 */
const faces = {
  /** The tall square of the Kova Vesk, 120 by 145. */
  kovaVesk: [
    text(14, 26, 12, 'SEX 26', { anchor: 'start', color: '#9BE3DF' }),
    glyph('mdi:weather-partly-cloudy', { x: 82, y: 21, size: 13, color: colors.yellow }),
    text(108, 26, 12, '24°', { anchor: 'end' }),
    text(60, 74, 41, '10:08'),
    `<rect x="14" y="86" width="92" height="1.5" fill="#FFFFFF" opacity="0.18"/>`,
    dial(26, 111, 12.5, 'mdi:shoe-print', colors.teal, 0.72),
    dial(60, 111, 12.5, 'mdi:heart', colors.red, 0.55),
    dial(94, 111, 12.5, 'mdi:fire', colors.orange, 0.82),
  ].join(''),

  noAlarm: [
    glyph('mdi:alarm', { x: 60, y: 54, size: 52, color: colors.teal }),
    text(60, 112, 16, 'Sem alarmes'),
  ].join(''),
  upToDate: [
    ring(60, 58, 32, 7, colors.green, 1),
    glyph('mdi:check-bold', { x: 60, y: 58, size: 34, color: colors.green }),
    text(60, 124, 15, 'Atualizado'),
  ].join(''),

  /** The code by which a phone finds it. */
  pairingCode: pairingCode(60, 72.5, 84),

  /** The small square of the Kova Vesk GPS, 90 by 105. */
  kovaVeskGps: [
    text(8, 47, 46, '10', { anchor: 'start' }),
    text(8, 88, 46, '08', { anchor: 'start', color: colors.orange }),
    text(82, 22, 10, 'SEX', { anchor: 'end', color: '#A9B3B5' }),
    text(82, 34, 10, '26', { anchor: 'end' }),
    glyph('mdi:navigation-variant', { x: 75, y: 56, size: 14, color: colors.teal }),
    `<path d="M68 88 l5 -8 4 5 5 -9" fill="none" stroke="${colors.green}" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>`,
    `<rect x="8" y="96" width="74" height="2.6" rx="1.3" fill="#2B3334"/><rect x="8" y="96" width="48" height="2.6" rx="1.3" fill="${colors.orange}"/>`,
  ].join(''),

  /** The round dial of the Vesk, 126 across. */
  kovaVeskPiro: [
    `<radialGradient id="dial" cx="0.5" cy="0.5" r="0.5"><stop offset="0" stop-color="#3A1A22"/><stop offset="1" stop-color="#0B0507"/></radialGradient>
    <circle cx="63" cy="63" r="63" fill="url(#dial)"/>`,
    ticks(
      60,
      (tick) => (tick % 5 ? '<rect x="-0.4" y="-60" width="0.8" height="3.5" fill="#B99A6A"/>' : ''),
      63,
      63,
    ),
    ticks(
      12,
      (hour) => `<rect x="-1.6" y="-60" width="3.2" height="${hour % 3 ? 9 : 14}" rx="1.2" fill="#F0D5A2"/>`,
      63,
      63,
    ),
    `<circle cx="63" cy="90" r="13" fill="#12080A" stroke="#B99A6A" stroke-width="0.8"/>`,
    glyph('mdi:heart', { x: 63, y: 84.5, size: 7, color: colors.red }),
    text(63, 98, 10.5, '72'),
    `<rect x="84" y="56.5" width="19" height="13" rx="2.5" fill="#F0D5A2"/>`,
    text(93.5, 66.8, 10.5, '26', { color: '#2A1218' }),
    turned(hand(31, 5, '#F7E6C4'), 304, 63, 63),
    turned(hand(47, 4, '#F7E6C4'), 48, 63, 63),
    turned(`<rect x="-0.7" y="-52" width="1.4" height="66" fill="${colors.orange}"/>`, 205, 63, 63),
    `<circle cx="63" cy="63" r="4" fill="${colors.orange}"/><circle cx="63" cy="63" r="1.5" fill="#12080A"/>`,
  ].join(''),

  /** The round dial of the Kova, 122 across. */
  kova: [
    rings(61, 61, 55),
    text(61, 65, 26, '10:08'),
    text(61, 81, 10, 'SEX 26', { color: '#A9B3B5' }),
    glyph('mdi:heart', { x: 61, y: 39, size: 9, color: colors.red }),
  ].join(''),

  /** The square of the Kova GPS, 114 by 114. */
  kovaGps: [
    text(57, 44, 37, '10:08'),
    ...[
      ['mdi:shoe-print', colors.teal, '8.246', 0.8],
      ['mdi:map-marker', colors.yellow, '5,2 km', 0.6],
      ['mdi:fire', colors.orange, '412', 0.7],
    ].flatMap(([name, color, value, part], row) => [
      glyph(name, { x: 16, y: 64 + row * 17, size: 11, color }),
      `<rect x="27" y="${61.5 + row * 17}" width="40" height="5" rx="2.5" fill="${color}" opacity="0.25"/>`,
      `<rect x="27" y="${61.5 + row * 17}" width="${40 * part}" height="5" rx="2.5" fill="${color}"/>`,
      text(106, 68 + row * 17, 11, value, { anchor: 'end' }),
    ]),
  ].join(''),

  /** The same while it records a run, and when it misses its satellites' places. */
  kovaGpsRun: [
    `<path d="M0 30 L114 44 M0 84 L114 70 M34 0 L44 114 M86 0 L78 114" stroke="#2A3638" stroke-width="5"/>`,
    `<path d="M16 74 C22 50 42 62 48 44 S76 46 80 26 S98 26 100 20" fill="none" stroke="${colors.orange}" stroke-width="5" stroke-linecap="round"/>
    <circle cx="16" cy="74" r="5" fill="#FFFFFF"/><circle cx="100" cy="20" r="5.5" fill="${colors.green}"/>`,
    text(12, 104, 21, '5,2 km', { anchor: 'start' }),
  ].join(''),
  kovaGpsOutdated: [
    glyph('mdi:satellite-variant', { x: 57, y: 34, size: 34, color: colors.teal }),
    text(57, 70, 14, 'Atualize'),
    text(57, 87, 14, 'o AGPS'),
  ].join(''),

  /** The Kova on its charger. */
  kovaCharging: [
    ring(61, 61, 52, 7, colors.green, 0.82),
    glyph('mdi:lightning-bolt', { x: 61, y: 42, size: 26, color: colors.green }),
    text(61, 86, 28, '82%'),
  ].join(''),

  /** The rugged Tarn's, 109 by 120. */
  tarn: [
    `<rect x="4" y="4" width="101" height="112" rx="12" fill="none" stroke="#B7C95A" stroke-width="5" stroke-dasharray="1.2 5.2" opacity="0.8"/>`,
    glyph('mdi:compass-outline', { x: 22, y: 25, size: 13, color: '#E08A3C' }),
    text(33, 29, 10.5, 'NE 42°', { anchor: 'start', color: '#C9D2C0' }),
    `<rect x="78" y="20.5" width="16" height="9" rx="2" fill="none" stroke="#C9D2C0" stroke-width="1.3"/><rect x="80" y="22.5" width="9" height="5" fill="#B7C95A"/>`,
    text(54.5, 66, 33, '10:08', { color: '#DDF07A' }),
    `<path d="M14 101 L30 84 L40 93 L56 77 L72 95 L80 89 L95 101 Z" fill="#B7C95A" opacity="0.35"/><path d="M14 101 L30 84 L40 93 L56 77 L72 95 L80 89 L95 101" fill="none" stroke="#B7C95A" stroke-width="1.6" stroke-linejoin="round"/>`,
    text(92, 84, 9.5, '760 m', { anchor: 'end', color: '#C9D2C0' }),
  ].join(''),

  /** The wide band's, 88 by 104. */
  selaGps: [
    glyph('mdi:crosshairs-gps', { x: 15, y: 16, size: 11, color: colors.green }),
    text(80, 20, 10.5, 'SEX 26', { anchor: 'end', color: '#A9B3B5' }),
    text(44, 53, 29, '10:08'),
    `<path d="M12 88 C22 66 30 92 42 78 S58 66 76 74" fill="none" stroke="${colors.orange}" stroke-width="3.4" stroke-linecap="round"/><circle cx="12" cy="88" r="3.6" fill="#FFFFFF"/><circle cx="76" cy="74" r="3.6" fill="${colors.orange}"/>`,
    text(80, 97, 11, '5,2 km', { anchor: 'end' }),
  ].join(''),

  /** What the wide band asks when the phone wants to connect. */
  selaGpsConfirm: [
    glyph('mdi:cellphone-link', { x: 44, y: 26, size: 28, color: colors.teal }),
    text(44, 58, 14, 'Conectar?'),
    `<circle cx="44" cy="82" r="14" fill="${colors.green}"/>`,
    glyph('mdi:check-bold', { x: 44, y: 82, size: 16, color: colors.white }),
  ].join(''),

  /** The three of the narrow band, 60 by 116. */
  selaSport1: [
    text(30, 46, 38, '10'),
    text(30, 78, 38, '08', { color: colors.teal }),
    `<rect x="10" y="88" width="40" height="1.2" fill="#FFFFFF" opacity="0.25"/>`,
    glyph('mdi:shoe-print', { x: 14, y: 99, size: 9, color: colors.teal }),
    text(52, 103, 11, '8.246', { anchor: 'end' }),
  ].join(''),
  selaSport2: [
    ring(30, 36, 23, 4, colors.orange, 0.7),
    ticks(12, () => '<rect x="-0.6" y="-18" width="1.2" height="3.5" fill="#C9D2D2"/>', 30, 36),
    turned(hand(10, 2.6, colors.white), 304, 30, 36),
    turned(hand(15, 2.2, colors.white), 48, 30, 36),
    `<circle cx="30" cy="36" r="2.2" fill="${colors.orange}"/>`,
    text(30, 83, 13, 'SEX 26'),
    glyph('mdi:heart', { x: 18, y: 98, size: 10, color: colors.red }),
    text(27, 102.5, 12, '72', { anchor: 'start' }),
  ].join(''),
  selaSport3: [
    text(30, 29, 17, '10:08'),
    ...[
      ['mdi:shoe-print', colors.teal, 0.8],
      ['mdi:fire', colors.orange, 0.6],
      ['mdi:heart', colors.red, 0.5],
    ].map(([name, color, part], row) => dial(30, 50 + row * 24, 9.5, name, color, part)),
  ].join(''),
};

// The drawing helpers go out along with the faces, because the phone's screens, the general
// pictures and the highlights use them as well; a change to their measures shows there too.
module.exports = { dial, faces, ring, rings, text };
