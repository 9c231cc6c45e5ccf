/**
 * Draws the pictures that show what a phone must allow or switch on for its watch, mostly a phone
 * with something laid over it. Two helpers cover the repeated layouts, a question over a dimmed
 * page and a settings row brought forward; the other pictures are composed one by one. Each
 * builder receives the colours to draw in as `look` and hands them on to the parts of the screen.
 * Shapes inside `phone` count in its screen's 140 by 300 units, while those beside it count in
 * points of the whole picture, so their numbers can't be swapped.
 */
const { faces, text } = require('../scenes/faces');
const { home, list, map, page, phone, question } = require('../scenes/phone');
const { box, labelled, lines, scene, spot, toggle, touch } = require('../scenes/stage');
const { watchBeside } = require('../scenes/watches');
const { colors } = require('../style');

const { teal, blue, green, orange, purple, grey } = colors;
/**
 * The common place of the phone: a height of 316 makes its photograph 177 points wide, from x 91.5
 * to 268.5. `permission` overrides x with 160, which moves it 20 points left and leaves more room
 * for the large sign.
 */
const LARGE = { x: 180, y: 180, height: 316 };

/** What the phone must be allowed: its question, and large beside it what it is about. */
const permission = (key, name, color, behind) =>
  scene(key, (look) => [
    phone([page(look), behind(look), question(look, name, color)], { ...LARGE, x: 160 }),
    spot(name, 276, 108, 84, color),
    spot('mdi:check-bold', 308, 140, 32, green),
  ]);

/** What must be switched on in the phone's settings: its row comes forward. */
const setting = (key, name, color, label, others) =>
  scene(key, (look) => [
    phone([page(look, 'Ajustes'), list(look, others)], LARGE),
    labelled(look, { y: 146, name, color, label, end: toggle(254, 167, 24) }),
    touch(286, 198, 50),
  ]);

/**
 * Rows for `list`, whose fourth value decides about the switch: true draws it in teal, false would
 * draw it grey, and undefined leaves it out. So Wi-Fi alone has one here, and the row that is laid
 * over the list brings its own.
 */
const OTHERS = [
  ['mdi:wifi', blue, 'Wi-Fi', true],
  ['mdi:brightness-6', orange, 'Tela', undefined],
  ['mdi:volume-high', purple, 'Sons', undefined],
  ['mdi:lock', grey, 'Bloqueio', undefined],
  ['mdi:battery', green, 'Bateria', undefined],
];

// What `scene` returns is spread into this object, so its keys become entries of the module. A key
// that came up twice would silently replace the earlier picture.
module.exports = {
  ...scene('permissionsStart', (look) => [
    phone([page(look, 'Olá!'), home(look)], { x: 122, y: 172, height: 296 }),
    watchBeside('kovaVesk', { x: 262, y: 238, width: 152 }),
    spot('mdi:link-variant', 238, 96, 70, teal),
  ]),
  ...setting('permissionsBluetoothEnable', 'mdi:bluetooth', blue, 'Bluetooth', OTHERS),
  ...setting('permissionsLocationEnable', 'mdi:map-marker', orange, 'Localização', OTHERS),
  ...permission('permissionsBluetoothPermission', 'mdi:bluetooth', blue, home),
  ...permission('permissionsLocationPermission', 'mdi:map-marker', orange, map),
  ...scene('notificationsPermissions', (look) => [
    phone([page(look), text(70, 72, 34, '10:08', { color: look.ink })], LARGE),
    [
      [132, 'mdi:shoe-print', teal, 'Meta de passos!'],
      [208, 'mdi:heart', colors.red, 'Batimentos'],
    ].map(([y, name, color, label]) => labelled(look, { y, name, color, label })),
    spot('mdi:bell', 296, 120, 62, orange),
  ]),
  ...scene('permissionsBatteryUsePermission', (look) => [
    phone(
      [
        page(look, 'Bateria'),
        box(46, 66, 48, 74, look.line, 10),
        box(61, 60, 18, 10, look.line, 3),
        box(50, 84, 40, 52, green, 7),
        text(70, 115, 15, '82%'),
        list(look, [['mdi:watch', teal, 'Orvalen']], 160),
        lines(14, 208, [110, 90, 100], look.shade),
      ],
      LARGE,
    ),
    labelled(look, {
      y: 196,
      name: 'mdi:watch',
      color: teal,
      label: 'Sem restrições',
      end: spot('mdi:check-bold', 284, 229, 26, green),
      x: 46,
      width: 268,
    }),
  ]),
  ...scene('cameraPermission', () => [
    watchBeside('kovaVesk', { x: 118, y: 216, width: 190, face: faces.pairingCode }),
    phone(
      [
        box(0, 0, 140, 300, '#1A2224', 0),
        `<g transform="translate(26 88) scale(0.73)"><rect width="120" height="145" rx="24" fill="#000000"/>${faces.pairingCode}</g>`,
        `<path d="M16 100 V84 a8 8 0 0 1 8 -8 H40 M100 76 H116 a8 8 0 0 1 8 8 V100 M124 190 V206 a8 8 0 0 1 -8 8 H100 M40 214 H24 a8 8 0 0 1 -8 -8 V190" fill="none" stroke="${colors.white}" stroke-width="4" stroke-linecap="round"/>`,
        `<rect x="16" y="142" width="108" height="3" rx="1.5" fill="${teal}"/>`,
        `<circle cx="70" cy="258" r="17" fill="none" stroke="${colors.white}" stroke-width="3"/><circle cx="70" cy="258" r="12" fill="${colors.white}"/>`,
      ],
      { x: 246, y: 172, height: 290, turn: -20 },
    ),
  ]),
};
