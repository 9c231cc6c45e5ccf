/** The watches: what each is made of, and the pictures taken of it. */
const { faces } = require('./faces');
const { block, lid, side, strap, toTheRight } = require('./solids');
const { build, lightOf, photograph } = require('./studio');
const { paint } = require('./paint');
const { DENSITY, photo } = require('./photo');

const metal = (hex, roughness = 0.25) => ({ color: lightOf(hex), metal: 1, roughness });
const rubber = (hex, roughness = 0.7) => ({ color: lightOf(hex), roughness });

const silver = metal('#D2D6DA');
const graphite = metal('#6E757C', 0.3);
const gold = metal('#E8C08A', 0.2);
const titanium = metal('#A39C92', 0.45);
const orange = metal('#F07A2B', 0.4);
const olive = rubber('#4B5140', 0.45);
const glass = { color: lightOf('#040506'), roughness: 0.04, gloss: 0.006 };
/**
 * Equal to `glass` in value but an object of its own: `watchWith` finds the screen by this
 * identity, so the glass edge around it keeps plain `glass` when a face is shown.
 */
const screenGlass = { ...glass };

/**
 * Lengths are points of the front picture, 176 by 260. `screen` is where the faces lie in it, `body` the case around
 * the screen, lower than it by `down`; buttons are [middle, length, thickness, how far they stand out, material].
 */
const watches = {
  kovaVesk: {
    screen: { left: 26, top: 58, width: 120, height: 145 },
    face: faces.kovaVesk,
    body: { width: 146, height: 171, radius: 45, power: 2.3, material: silver },
    right: [
      [-28, 27, 13, 8],
      [24, 36, 8, 2.5],
    ],
    strap: { width: 106, material: rubber('#1C7F7C') },
  },
  kovaVeskGps: {
    screen: { left: 40, top: 75, width: 90, height: 105 },
    face: faces.kovaVeskGps,
    body: {
      width: 142,
      height: 158,
      radius: 36,
      power: 2.2,
      bezel: 10,
      raised: 5,
      depth: 46,
      material: titanium,
    },
    right: [
      [-32, 24, 13, 8],
      [26, 34, 12, 5, orange],
    ],
    strap: { width: 98, rib: 1.6, material: rubber('#4A555C') },
  },
  kovaVeskPiro: {
    screen: { left: 22, top: 64, width: 126, height: 126 },
    face: faces.kovaVeskPiro,
    body: { width: 150, height: 150, radius: 75, bezel: 7, raised: 2, material: gold },
    lugs: { width: 92, height: 178, radius: 16 },
    right: [
      [-26, 20, 18, 9],
      [26, 20, 18, 6],
    ],
    strap: { width: 82, material: rubber('#7A2E3B', 0.6) },
  },
  kova: {
    screen: { left: 24, top: 69, width: 122, height: 122 },
    face: faces.kova,
    body: { width: 148, height: 148, radius: 74, material: graphite },
    lugs: { width: 96, height: 172, radius: 20 },
    right: [[-31, 22, 14, 6]],
    strap: { width: 88, material: rubber('#2B6CB0') },
  },
  kovaGps: {
    screen: { left: 28, top: 64, width: 114, height: 114 },
    face: faces.kovaGps,
    body: { width: 146, height: 146, radius: 32, power: 2.3, trim: rubber('#F07A2B'), material: graphite },
    right: [[-31, 30, 12, 8, orange]],
    strap: { width: 104, material: rubber('#D9C7A6') },
  },
  tarn: {
    screen: { left: 31, top: 65, width: 109, height: 120 },
    face: faces.tarn,
    body: {
      width: 150,
      height: 168,
      radius: 33,
      power: 1.25,
      bezel: 11,
      raised: 4,
      depth: 52,
      material: olive,
    },
    bumpers: { width: 104, height: 194, radius: 8, material: rubber('#343A2E') },
    bolts: { across: 55, along: 66 },
    right: [
      [-34, 26, 14, 6, titanium],
      [34, 26, 14, 6, titanium],
    ],
    left: [[0, 28, 14, 6, titanium]],
    strap: { width: 96, rib: 2.4, thickness: 11, material: rubber('#7C7A55') },
  },
  selaGps: {
    screen: { left: 44, top: 63, width: 88, height: 104 },
    face: faces.selaGps,
    body: {
      down: 15,
      width: 112,
      height: 164,
      radius: 30,
      power: 2.3,
      bezel: 5,
      depth: 34,
      material: rubber('#2A3136', 0.35),
    },
    key: { down: 66, width: 34, height: 12, radius: 5.9 },
    strap: { width: 98, taper: 0.8, material: rubber('#E4572E') },
  },
  selaSport: {
    screen: { left: 58, top: 57, width: 60, height: 116 },
    face: faces.selaSport1,
    body: {
      down: 15,
      width: 80,
      height: 180,
      radius: 36,
      power: 2.2,
      bezel: 4,
      depth: 30,
      material: rubber('#1F262A', 0.35),
    },
    key: { down: 72, width: 17, height: 17, radius: 8.4 },
    strap: { width: 76, taper: 0.85, material: rubber('#25B09B') },
  },
};

const FRONT = { width: 176, height: 260 };

/**
 * Takes `inset` off each of the four sides: 146 by 171 with radius 45, drawn in by 11, becomes 124
 * by 149 with radius 34. The radius stops at 4, and a negative inset makes the shape larger, as
 * the trim does with -0.6.
 */
const drawnIn = (shape, inset) => ({
  ...shape,
  width: shape.width - 2 * inset,
  height: shape.height - 2 * inset,
  radius: Math.max(4, shape.radius - inset),
});

/** A low block with its lid. */
const knob = (shape, profile, edge, place, material) => [
  { rings: block(shape, profile, place), material },
  { rings: lid(drawnIn(shape, edge), profile.at(-1)[1], place), material },
];

/** A button that stands out of the case's right side, at `edge`. */
function button([middle, length, thickness, reach, material], edge, own) {
  const shape = { width: thickness, height: length, radius: thickness / 2 - 0.1 };
  // The button is made lying flat, then turned to the right, with its foot 12 inside the case so
  // that no gap shows at the curved edge. On a case 146 wide, `edge` is 73, and a reach of 8 takes
  // it from 61 to 81. Without a material of its own it gets that of the case.
  return knob(shape, side(0, reach + 12, 0.2, 2), 2, [0, 0], material ?? own).map((part) => ({
    ...part,
    rings: toTheRight(part.rings, [edge - 12, middle, -4]),
  }));
}

/**
 * Left buttons are made as right ones at the same `edge`, and changing the sign of x carries them
 * across.
 */
const mirrored = (surface) => ({
  ...surface,
  rings: surface.rings.map((ring) => ring.map(([x, y, z]) => [-x, y, z])),
});

function caseOf({ body, lugs, bumpers, bolts, key }) {
  const { down = 0, bezel = 6, raised = 0, depth = 40, material, trim } = body;
  // Depth runs along z with the front of the case at 14, so a larger `depth` moves only the back:
  // 46 puts it at -32.
  const [front, back] = [14, 14 - depth];
  const place = [0, down];
  const slope = bezel + raised * 0.8;
  // Pairs of inset and height, from the back up over the edge and down to the glass. With bezel 11
  // and raised 4, the rim reaches 18 at inset 11 and falls to 12 at inset 14.2. The inset at the
  // top of the side is held to `bezel`, or a narrow bezel such as 4 would make the outline turn
  // back outwards.
  const rim = [
    ...side(back, front + raised, 11, Math.min(7, bezel)),
    [bezel, front + raised],
    [slope, front - 2],
  ];
  // The parts overlap rather than meet: the glass starts at 10, below the inner end of the rim at
  // 12. Its top at 16.5 stands above a flat case but 1.5 below a rim raised by 4. Each lid must
  // have the inset at which its side ends, so the screen's is `slope + 3.5`.
  return [
    { rings: block(body, rim, place), material },
    { rings: lid(drawnIn(body, 11), back, place), material: rubber('#20262A', 0.4) },
    { rings: block(drawnIn(body, slope), side(front - 4, front + 2.5, 0.5, 3.5), place), material: glass },
    { rings: lid(drawnIn(body, slope + 3.5), front + 2.5, place), material: screenGlass },
    ...(trim
      ? [{ rings: block(drawnIn(body, -0.6), side(front - 13, front - 9, 1, 1)), material: trim }]
      : []),
    ...(lugs ? knob(lugs, side(-20, 3, 6, 6), 6, place, material) : []),
    ...(bumpers ? knob(bumpers, side(-30, 10, 6, 5), 5, place, bumpers.material) : []),
    ...(bolts
      ? [-1, 1].flatMap((x) =>
          [-1, 1].flatMap((y) =>
            knob(
              { width: 9, height: 9, radius: 4.5 },
              side(15, 18.5, 0.2, 1),
              1,
              [x * bolts.across, y * bolts.along],
              silver,
            ),
          ),
        )
      : []),
    ...(key ? knob(key, side(front, front + 5, 0.2, 2), 2, [0, key.down], silver) : []),
  ];
}

function strapOf({ screen, strap: { width, material, thickness = 9, rib = 0, taper = 0.9 } }) {
  const rings = strap({
    height: 254,
    depth: 184,
    width,
    steps: rib ? 360 : 100,
    // The wave repeats about every 13.8 of `way`, and its valleys are cut flat at -0.4. A
    // thickness of 11 with rib 2.4 thus goes from 10.04 to 13.4. Ribs need the finer 360 steps to
    // keep their form.
    thicknessAt: (way) => thickness + rib * Math.max(-0.4, Math.sin(way / 2.2)),
  });
  // The origin is the middle of the screen, but the strap belongs around the middle of the
  // picture. For a screen at top 63 that is 104 high, this gives 130 - 63 - 52 = 15, the same as
  // that case's `down`.
  const shift = FRONT.height / 2 - screen.top - screen.height / 2;
  // Narrows the strap towards the back: full width at z 0, the whole `taper` from z -60 on. With
  // taper 0.9, z -30 gives 0.95 of the width. The depth is read before the shift by 5.
  const narrow = ([x, y, z]) => [x * (1 - (1 - taper) * Math.min(1, -z / 60)), y + shift, z - 5];
  return { rings: rings.map((ring) => ring.map(narrow)), closed: true, material };
}

/**
 * Meshes by model name. The form doesn't depend on the face, so all pictures of a model share
 * them, and a change to a mesh in here would show in later pictures.
 */
const built = new Map();

/** The watch, ready for pictures, with `face` on its screen. */
function watchWith(model, face) {
  const watch = watches[model];
  if (!built.has(model)) {
    // The empty list serves models that have no buttons on a side.
    const buttons = (list = []) =>
      list.flatMap((parts) => button(parts, watch.body.width / 2, watch.body.material));
    const surfaces = [
      caseOf(watch),
      buttons(watch.right),
      buttons(watch.left).map(mirrored),
      strapOf(watch),
    ].flat();
    built.set(model, build(surfaces));
  }
  // Only `undefined` falls back to the model's own face; `null` has to get through, since it asks
  // for a dark screen.
  const shown = face === undefined ? watch.face : face;
  const material = shown ? { ...glass, glow: paint(shown, watch.screen) } : glass;
  // The screen's mesh is copied with its new material, so the face of one picture doesn't stay in
  // `built` for the next.
  return built.get(model).map((mesh) => (mesh.material === screenGlass ? { ...mesh, material } : mesh));
}

/** The front as a PNG, `height` pixels high; without a face for `null`. */
function frontOf(model, height, face) {
  const { left, top, width, height: tall } = watches[model].screen;
  // Puts the origin, the middle of the screen, where `screen` has it in the front picture: left 26
  // and width 120 make the frame start at x -86.
  const frame = { x: -left - width / 2, y: -top - tall / 2, ...FRONT };
  return photograph(watchWith(model, face), { frame, width: (height * FRONT.width) / FRONT.height, height });
}

const ASIDE = { turn: -38, tilt: 8, distance: 1100 };

/** The watch seen from the side of its buttons, as a PNG of so many pixels. */
const sideOf = (model, width, height, face) =>
  photograph(watchWith(model, face), { ...ASIDE, width, height });

/** The watch in an illustration: `width` points wide around `x`, `y`. */
function watchBeside(model, { x, y, width, face, ...camera }) {
  const height = Math.round(width * 1.12);
  const size = { width: width * DENSITY, height: height * DENSITY };
  // The caller's camera may override the turn, tilt and distance of `ASIDE`, but the size comes
  // last and stays. It is in pixels, while `photo` below takes points, with the corner worked out
  // from the middle: width 100 around x 200 starts at 150.
  const png = photograph(watchWith(model, face), { ...ASIDE, ...camera, ...size });
  return photo(png, { x: x - width / 2, y: y - height / 2, width, height });
}

/** The watch turning to and fro, as `count` PNGs. */
const turnsOf = (model, size, count) =>
  Array.from({ length: count }, (_, step) =>
    photograph(watchWith(model), {
      turn: -34 * Math.cos((step / count) * 2 * Math.PI),
      tilt: 6,
      distance: ASIDE.distance,
      width: size,
      height: size,
      sharpness: 2,
      frame: { x: -150, y: -150, width: 300, height: 300 },
    }),
  );

module.exports = { watches, frontOf, sideOf, turnsOf, watchBeside };
