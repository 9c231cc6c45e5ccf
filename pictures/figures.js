// Pictograms that no icon package has, on a field of 24 by 24, painted with `currentColor`.
const { glyph } = require('./glyph');
/**
 * The parts that are not pictograms. What they answer is joined by `+` with the markup from `at`,
 * so it has to be a string of SVG as well. The order of joining is the order of painting, with
 * later parts on top. Path data mixes capitals, which are places on the field of 24, with small
 * letters, which are steps from the last point. Moving a part therefore means changing its
 * capitals, while the small letters keep its shape.
 */
const { area, dot, line, ring } = require('./strokes');

/**
 * `x` and `y` are the middle of the ink, not a corner, and `size` is the most it may measure
 * either way: `mdi:run` at 9.5, 10 with 18 stays between 0.5 and 18.5 across and ends by 19 down,
 * above the treadmill's belt at 21.5. `turn` is in degrees, clockwise, around that middle, and may
 * be left out. No colour is passed, so the group sets none and the shapes take that of their
 * surroundings. `name` may also be markup starting with `<`, in whatever coordinates, since
 * `glyph` measures its ink first.
 */
const at = (name, x, y, size, turn) => glyph(name, { x, y, size, turn });

/** Somebody: where the head is, the line of the back, and those of arms and legs. */
const person = ([x, y], back, limbs) => dot(x, y, 2.1) + line(back, 3.2) + line(limbs, 2);

/**
 * Water from edge to edge: five half waves of 3.7 and a last one of 3.5 add up to 22, from x 1 to
 * 23. Each `t` mirrors the bend before it, so troughs and crests take turns, starting with a
 * trough. A quadratic curve gets half as far as its control point, so a bend of 2 moves the line
 * by 1 up or down: `waves(22)` swings between 21 and 23, and `waves(23)` already touches the lower
 * edge of the field. Two rows 4 apart, as in `synchro`, stay clear of each other.
 */
const waves = (y) => line(`M1 ${y}q1.85 2 3.7 0t3.7 0t3.7 0t3.7 0t3.7 0t3.5 0`, 1.8);
/**
 * The bar runs from x 2 to 22 at height `y`, with a plate 2.5 in from either end that reaches 2.5
 * above and below it: `barbell(7)` has plates from 4.5 to 9.5. Bar and plates are separate calls
 * because they differ in thickness. The figure that lifts it doesn't follow: in `squat` the hands
 * end at 6, 7.3 and 18, 7.3, just at the bar, so another height there needs other arms too.
 */
const barbell = (y) => line(`M2 ${y}h20`, 1.6) + line(`M4.5 ${y - 2.5}v5M19.5 ${y - 2.5}v5`, 2.4);

/**
 * Each value is finished markup, put together once as the module loads, so a misspelt `mdi:` name
 * makes loading fail for all of them and not just for the one figure. Shapes that have to be
 * turned or repeated go through `at` as markup of their own, where `evenodd` leaves holes, as in
 * the paddle of `beachPaddle`. Turns follow the ground beneath: `mountainBike` is tilted by -12
 * degrees, front up, over a line that climbs 5.5 in 22, about 14 degrees.
 */
const figures = {
  // Machines
  treadmill: at('mdi:run', 9.5, 10, 18) + line('M1 21.5h21', 2.6) + line('M21.5 21l-2-11h-3', 1.8),
  treadmillWalk: at('mdi:walk', 9, 10, 18) + line('M1 21.5h21', 2.6) + line('M21.5 21l-2-11h-3', 1.8),
  elliptical:
    person([9, 3], 'M8.5 7.5L8 13', 'M9 8l5 2.5M8 13.5l4 3l-1 4M7.5 13.5l-2 4.5l-3 2') +
    line('M1.5 21.5l12 -0.5M15 5.5l-1 9', 1.6) +
    ring(17.5, 17.5, 4, 2),
  spinning:
    person([12, 3], 'M10.5 7.5L7 11', 'M11 8l3 3.5h4M7.5 11.5l5.5 2.5l-1.5 5') +
    ring(17, 18, 3.6, 2) +
    line('M7 13.5l1 6M4 22h16M17 18l1.5-8.5', 1.6),
  rowing:
    person([8, 5.5], 'M7.5 9.5L6.5 15', 'M8 10l7 1M7 16l5.5-3.5l4 5') +
    line('M1.5 19.5h20M4 19.5v2.5M19 19.5v2.5', 1.7) +
    ring(19.5, 12, 3, 2) +
    line('M15 11h2', 1.4),
  stairs: at('mdi:walk', 9, 8.5, 15.5) + line('M2 22.5h5v-3.5h5v-3.5h5v-3.5h5', 2),
  stepBench:
    person([11, 3], 'M11 7.5v5.5', 'M11 8l-4 3l-1-3M11 8l4 3l2-3M11 13.5l4 2.5v3M10.5 13.5l-2 4.5l-2 4') +
    line('M12 21h10', 3.4),

  // Strength and floor
  squat:
    person(
      [12, 4.5],
      'M12 9v4.5',
      'M8.5 10l-2.5-2.7M15.5 10l2.5-2.7M8.7 9.7h6.6M11.5 14l-5 1.5l1.5 6M12.5 14l5 1.5l-1.5 6',
    ) + barbell(7),
  pullUp:
    person([12, 6.5], 'M12 11v5', 'M10.5 10.5l-4-3v-5M13.5 10.5l4-3v-5M11.3 16.5l-1 5.5M12.7 16.5l1 5.5') +
    line('M2 2h20', 2),
  plank:
    person([20, 8.5], 'M16.5 11.5L10 14', 'M16.5 12v7h4.5M10 14l-7.5 3.5l-0.5 1.5') + line('M1 22.5h22', 1.6),
  crunch: person([4, 9], 'M6.5 12.5L10 17.5', 'M6.5 12l5-1.5M10.5 18l5-6.5l4 7h2') + line('M1 22h22', 1.6),
  teaser: person([4.5, 5.5], 'M6 9.5L9.5 17', 'M6.5 10l9 0.5M10 17.5l12-9') + line('M1 21.5h22', 1.6),
  stretch:
    person([13.5, 7.5], 'M10.5 10.5L5.5 17', 'M11 10.5l9.5 4M5.5 18l15.5 1v-4') + line('M1 22.5h22', 1.6),
  dancerPose: person(
    [16, 4.5],
    'M13.5 8L10.5 12',
    'M14 8l7.5-1.5M13 8L6.5 5M11 12.5v9.5M10.5 12l-5.5 1l1.5-8',
  ),
  jumpingJack: person([12, 4], 'M12 8.5v5', 'M11 8l-5-5M13 8l5-5M11.5 14l-4.5 8M12.5 14l4.5 8'),
  jumpRope:
    person(
      [12, 3.5],
      'M12 8v4.5',
      'M11 8l-4 2.5l-2.5 1M13 8l4 2.5l2.5 1M11.3 13l-0.8 3l0.5 3M12.7 13l0.8 3l-0.5 3',
    ) + line('M4.5 11.5C3 25.5 21 25.5 19.5 11.5', 1.3),
  ropes:
    person([6, 4.5], 'M6.5 9L5 14', 'M7 9.5l5 2M5.5 14.5l3.5 2.5l-1.5 5M4.5 14.5l-2 7.5') +
    line('M12 11.5q1.5-4 3 0t3 0t3 0t2 0M12 14.5q1.5 4 3 0t3 0t3 0t2 0', 1.5),
  slackline:
    person([12, 3], 'M12 7.5v5', 'M11 8l-7-2.5M13 8l7-2.5M11.5 13l0.3 6.5M12.5 13l4 2l-2.5 2.5') +
    line('M2 19.5q10 3.5 20 0', 1.5) +
    line('M2 16v6.5M22 16v6.5', 2.2),
  miniTrampoline:
    person([12, 3], 'M12 7.2v4', 'M11 7.5l-4.5-2M13 7.5l4.5-2M11.3 12l-2 3l1.5 2.5M12.7 12l2 3l-1.5 2.5') +
    line('M3.5 20h17', 2.4) +
    line('M5.5 20.5v2.5M18.5 20.5v2.5', 1.6),
  trampoline:
    person([12, 3.2], 'M12 7v3', 'M11 7.5L5 9.5M13 7.5l6 2M11.5 10.5l-7.5 2M12.5 10.5l7.5 2') +
    line('M1.5 18.5q10.5 4 21 0M3 19v4M21 19v4', 2),

  // Gymnastics and dance
  ironCross:
    person([12, 6], 'M12 10v5', 'M12 9.5H3.5M12 9.5h8.5M12 15.5v7') +
    line('M3 0v6M21 0v6', 1.3) +
    ring(3, 8.5, 1.9, 1.4) +
    ring(21, 8.5, 1.9, 1.4),
  parallelBars:
    person([12, 3], 'M12 7.2v5', 'M11 7l-5.5 1.5v4.5M13 7l5.5 1.5v4.5M11.5 12.5l-1 7.5M12.5 12.5l1 7.5') +
    line('M3 13.5h5M16 13.5h5', 2.2) +
    line('M5.5 14v8.5M18.5 14v8.5', 1.8),
  silks:
    person(
      [8.8, 5.6],
      'M9.8 9.8L9 14',
      'M10.2 9.5l2.3-3.3v-3M9.5 9.8L3.5 8M8.8 14.5L2 16.5M9.5 14.5l4 2.5l-1.5 4.5',
    ) + line('M12.5 0v12q0 5 -1 11.5M12.5 0q8.5 9 7 15t1 8.5', 1.4),
  dancer: person(
    [13, 3.2],
    'M12.5 7.5L11 12',
    'M13 8l5.5-3M12 7.5l-5.5 1l-2-3.5M11.5 12.5l4.5 3l-1 6M10.5 12.5l-3 4l-5 1',
  ),
  headstand: person(
    [11.5, 19.5],
    'M12 15.5V11',
    'M11 16l-5 1.5v5M13 16l5 1.5v5M12 10.5L7 8.5L9.5 3M12.5 10.5L18 9l3.5-5',
  ),

  // Fighting
  flyingKick:
    person([7, 3.5], 'M8 7.5l2 4.5', 'M8.5 7.5l5.5 0.5M7.5 8L3 10M10.5 12.5L22 11M10 12.5l-2.5 4l5 2') +
    line('M3 22.5h9', 1.5),
  knee: person(
    [10, 3.2],
    'M10.5 7.5L9.5 13',
    'M11 7.5l5-1l0.5-3.5M10.5 8.5l4.5 2l2.5-2M10 13.5l6 -0.5l-1 5M9 13.5l-1 4l-2 5',
  ),
  bagKick:
    person([5, 4], 'M6 8L7.5 13', 'M6 8.5l4 1.5l0.5-3M8 13l8.5-2M7.5 13.5l-0.5 4l-2 5') +
    line('M19.5 0v3', 1.4) +
    line('M19.5 6v11', 5),
  punch:
    person(
      [8.5, 4],
      'M8.5 8.5L8 14',
      'M9 8.5h12M8 9l-3.5 3l3.5 1M8.5 14.5l5 2.5v5M7.5 14.5l-3.5 3.5l-1.5 4',
    ) + dot(21, 8.5, 1.9),
  crane: person(
    [12, 4],
    'M12 8.5v5',
    'M11 8.5L5.5 6L2 8.5M13 8.5L18.5 6L22 8.5M12.5 14l4.5 0.5l-2 4.5M11.5 14v8.5',
  ),
  gi: area(
    'M8.2 1L12 8.5L15.8 1L22.5 6L19.8 12.5L17.5 11.4v1.8H6.5v-1.8L4.2 12.5L1.5 6zM6.5 14.6h11v2.6h-11zM6.5 18.6h4.7L9.3 23.5H6.5zM17.5 18.6h-4.7L14.7 23.5H17.5z',
  ),
  belt: area(
    'M0 6h8v5H0zM16 6h8v5h-8zM9.5 5h5l1 3.5l-1 3.5h-5l-1-3.5zM8.7 13.5h3L8.5 22L4.5 20.5zM12.3 13.5h3L19.5 20.5L15.5 22z',
  ),
  judoThrow:
    person([5.5, 8], 'M8.5 10.5L11 13.5', 'M9 10l5.5-3M11 14l-4 3.5l0.5 5M11.5 14l3.5 3.5l-0.5 5') +
    person([19.5, 13], 'M17.5 9.5L14 6', 'M17.5 10l4 -1M13.5 5.5L8 2.5M14 5.5L11 1'),
  berimbau: line('M4 22C0.5 12 10 2.5 21 2.5', 2) + line('M4 22L21 2.5', 1) + dot(9, 19, 4),

  // Track and field
  hurdle:
    person(
      [14, 3],
      'M12.5 6.5L9 9.5',
      'M13 7l4 2l3.5-1.5M11.5 6.5L7 5M9.5 10l8 2.5l4.5 -1M9 9.5L4 12l-2.5-2',
    ) + line('M9 15.5h9M10 15.5v7M17 15.5v7', 1.9),
  relay: at('mdi:run', 10.5, 12, 21) + line('M18.5 12.5l4-5', 2.6),
  raceWalk: at('mdi:walk', 14, 12, 22) + line('M1 7h5M0.5 12h4M1 17h5', 1.7),
  shotPut:
    dot(17.5, 4.5, 3) +
    person(
      [11.5, 5.5],
      'M11 10L9.5 14.5',
      'M12 10l4.5-0.5l1-2M10 9.5L4 7M10 15l4.5 2.5l1 5M9 15l-3 3.5l-3.5 3',
    ),
  vault:
    person([18, 5.5], 'M14.5 7L10 6', 'M14.5 7.5l0.5 5.5M9.5 6L3 3.5M10 6.5l-6.5 2.5') +
    area('M11 14h12v9H11z'),
  raceTrack: line(
    'M7 5h10a7 7 0 0 1 0 14H7A7 7 0 0 1 7 5zM7.5 9.5h9a2.5 2.5 0 0 1 0 5h-9a2.5 2.5 0 0 1 0-5z',
    2,
  ),

  // Rock
  climber:
    person(
      [13.5, 6],
      'M14 10L15 14.5',
      'M13.5 9.5l-4.5-1.5l-1.5-4M14.5 9.5L18.5 7V2.5M14.5 15l-5-1l-1.5 4M15 15l3 3l-0.5 4.5',
    ) + area('M6 0H0v24h5l1.5-5l-2-4l2.5-4l-2-5z'),
  rappel:
    person(
      [9, 8],
      'M9.5 12L11 16',
      'M10 12l4.5-2.5M10 12.5l3 1.5M11.5 16.5l3.5-3l4.5 1M11 17l5 0.5l3.5 1.5',
    ) +
    line('M16 0l-1.5 9.5L12 24', 1.2) +
    area('M20.5 0H24v24h-3.5z'),
  peak:
    area('M1 21L9 8l3.5 5.5L15.5 9L23 21z') + line('M9 8.5V1.5', 1.6) + area('M9 1h6.5l-1.8 2.2L15.5 5.5H9z'),
  mountainBike: at('mdi:bike', 11.5, 9, 20, -12) + line('M1 23.5L23 18', 1.8),

  // Wheels and ice
  speedSkater:
    person(
      [18.5, 7],
      'M15 8.5L9.5 9.5',
      'M14.5 9l-1.5 4.5l-3.5 -1M15 9l6 3.5M9 10l5 4.5l-2.5 5.5M9 10l-5.5 5.5L1.5 19',
    ) + line('M9 21.5h6.5', 1.7),

  // Water
  sup:
    person([11, 3], 'M11 7.2v5', 'M11.5 7.5l5.5-2M11 8l5 3.5M10.5 13l-1.5 5M11.5 13l2 5') +
    line('M17.5 3l-2.5 16', 1.5) +
    line('M3 18.8h17', 2) +
    waves(22),
  canoe:
    dot(6, 5) +
    dot(12, 5) +
    dot(18, 5) +
    line('M6 9v4M12 9v4M18 9v4', 3) +
    area('M0.5 12h23q-2.5 5-6 5h-11q-3.5 0-6-5z') +
    line('M7 17l-1 3M17 17l1 3', 1.4) +
    line('M3 20.5h18', 2.2),
  raft:
    dot(6.5, 4.5) +
    dot(12, 3.5) +
    dot(17.5, 4.5) +
    line('M6.5 8.5v4M12 7.5v5M17.5 8.5v4', 2.8) +
    line('M1.5 4l3.5 8M22.5 4L19 12', 1.5) +
    line('M4 14.5q8 3 16 0', 5) +
    waves(21.5),
  synchro: line('M8.5 17V9L6.5 2M15.5 17V9L17.5 2', 2.8) + waves(18.5) + waves(22.5),
  seaSwim: at('mdi:swim', 12, 14.5, 22) + at('mdi:white-balance-sunny', 5, 4.5, 10),
  bodyboard:
    person([18.5, 6], 'M15 8.5L9 11.5', 'M15.5 9l4 2.5M9 11.5L3 13L1.5 10') +
    line('M7 16l14.5-4.5', 2.6) +
    waves(20.5),
  foil:
    person([12.5, 3], 'M12 7L10.5 10.5', 'M12.5 7.5l5 1M11.5 7.5l-5-1M11 11l3.5 1.5v2M10 11l-2.5 2l1 1.5') +
    line('M3.5 15.5h16', 2) +
    line('M12 16v5.5M7.5 22h9', 1.7) +
    line('M1 19h5M18 19h5', 1.5),
  windsurf:
    person([6, 7], 'M7 11L8 15', 'M7.5 11l6-1M8.5 15.5l4 1.5l0.5 2M7.5 15.5l0 4') +
    area('M14 1q8 6 8 14.5L13.5 17z') +
    line('M3 20h17', 2) +
    waves(23),
  skimboard:
    person([14, 4], 'M12.5 8L10 12', 'M13 8.5l5 1.5M12 8L7 6.5M10.5 12.5l4.5 1.5l-0.5 4M9.5 12.5L7 18') +
    line('M3.5 19.5h15l2.5-1.5', 2.2) +
    line('M1 23h22M1 17l-0.5-2M3 15.5v-3', 1.5),
  sandboard:
    at('mdi:snowboard', 14, 11.5, 18) +
    at('mdi:white-balance-sunny', 4.5, 5, 10) +
    line('M1 16l8 5.5h14', 1.6),
  angler: line('M3 22L14 3q6-2.5 7.5 3v5', 1.8) + at('mdi:fish', 18, 17, 10, -90) + ring(7, 17.5, 2, 1.6),

  // Balls and rackets
  headerOverNet:
    person([7, 6.5], 'M7.5 11L8 15', 'M8 11l4.5-1.5M7 11L3 13M8.5 15.5l3.5 2l-2.5 4M7.5 15.5L4.5 19L1.5 18') +
    dot(12, 2.8, 2.3) +
    line('M18 8v15M23 8v15', 1.6) +
    line('M18 10h5M18 13.5h5', 1.3),
  kickUp:
    person([8, 4], 'M8.5 8.5L9.5 13.5', 'M9 9l4.5 1.5M8 9l-4.5 2M10 14l7 -2.5l2 1.5M9.5 14l0 4l-1.5 4.5') +
    dot(19, 7, 2.7),
  kneeUp:
    person([10.5, 3.5], 'M10.5 8v5', 'M10 8.5L5.5 11M11.5 8.5l5 1.5M11 13.5l5.5 1l-1 5M10 13.5v9') +
    dot(18, 10.5, 2.5),
  beachPaddle:
    at(
      '<path fill="currentColor" fill-rule="evenodd" d="M9 0a9 9 0 0 1 9 9c0 4-2.5 6.5-5 8.5l-1 7.5H6l-1-7.5C2.5 15.5 0 13 0 9a9 9 0 0 1 9-9zM5.5 5.5a1.3 1.3 0 1 0 .01 0zM9 4a1.3 1.3 0 1 0 .01 0zM12.5 5.5a1.3 1.3 0 1 0 .01 0zM5.5 10a1.3 1.3 0 1 0 .01 0zM9 8.5a1.3 1.3 0 1 0 .01 0zM12.5 10a1.3 1.3 0 1 0 .01 0z"/>',
      10.5,
      11.5,
      21,
      35,
    ) + dot(20, 19.5, 2.8),
  twoPaddles:
    ['-35', '35']
      .map((turn, i) =>
        at(
          '<path fill="currentColor" d="M7 0a7 7 0 0 1 2 13.7V22H5v-8.3A7 7 0 0 1 7 0z"/>',
          i ? 16 : 8,
          13,
          19,
          Number(turn),
        ),
      )
      .join('') + dot(12, 3, 2.3),
  goal:
    line('M2 20V5h20v15', 2.2) +
    line('M7 6v7M12 6v5M17 6v7M3 9.5h18M3 14h4M17 14h4', 1) +
    at('mdi:soccer', 12, 17.5, 10.5),
  pins:
    area(
      'M7 1c2 0 3 1.7 2.6 3.7c-.3 1.5-.6 2.3 .5 4.3c1.5 2.7 2 5.5 1.4 9c-.3 2-.8 3.5-1.5 5H4c-.7-1.5-1.2-3-1.5-5c-.6-3.5-.1-6.3 1.4-9c1.1-2 .8-2.8 .5-4.3C4 2.7 5 1 7 1z',
    ) + at('mdi:bowling', 17.5, 17, 12.5),
  bocce:
    at(
      '<path fill="currentColor" fill-rule="evenodd" d="M7 0a7 7 0 1 0 .01 0zM2.5 5.2l9 0v1.2h-9zM2.5 8l9 0v1.2h-9z"/>',
      7,
      15.5,
      13,
    ) +
    at(
      '<path fill="currentColor" fill-rule="evenodd" d="M7 0a7 7 0 1 0 .01 0zM2.5 5.2l9 0v1.2h-9zM2.5 8l9 0v1.2h-9z"/>',
      18.5,
      17,
      10,
    ) +
    dot(14.5, 7, 2.3),
};

/** What is done on the beach. */
const onTheBeach = (name) => at('mdi:umbrella-beach', 6.5, 6.5, 13) + at(name, 15.5, 15.5, 16);
/** What leaves a route on the map. */
const onTheMap = (name) => at(name, 10.5, 12.5, 21) + at('mdi:map-marker', 20, 5, 9);

// `figures` holds ready strings, while the other two are functions that build their markup at the
// call, so a wrong name given to them throws only then. They take a full name such as `mdi:run`,
// package included. Both leave a corner for the sign: `onTheBeach` keeps the umbrella within 0 to
// 13 and the activity within 7.5 to 23.5 both ways, so the two fields overlap a little in the
// middle, and `onTheMap` puts the marker at the upper right of a pictogram of up to 21. A sign
// that grows needs the other part moved.
module.exports = { figures, onTheBeach, onTheMap };
