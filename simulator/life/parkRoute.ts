/** The path around the lake and the lawns of the Ibirapuera park in São Paulo: latitude and longitude. */
const CORNERS: [number, number][] = [
  [-23.5845, -46.6572],
  [-23.5838, -46.6597],
  [-23.5848, -46.662],
  [-23.5868, -46.6632],
  [-23.589, -46.663],
  [-23.5912, -46.6617],
  [-23.5928, -46.6592],
  [-23.5926, -46.6565],
  [-23.5912, -46.6545],
  [-23.5897, -46.6524],
  [-23.5878, -46.6516],
  [-23.5862, -46.6527],
  [-23.5852, -46.6546],
];
const METERS_PER_DEGREE = 111_320;
/**
 * Meridians draw together away from the equator: at this latitude a degree east is only about
 * 102,000 meters.
 */
const METERS_PER_DEGREE_EAST = METERS_PER_DEGREE * Math.cos((23.588 * Math.PI) / 180);
const STEPS_PER_CORNER = 12;

type Place = [latitude: number, longitude: number];

/** A curve through the corners (Catmull-Rom), so that nobody turns on the spot. */
function curve(step: number): Place {
  // Each corner owns 12 steps, in which `t` goes from 0 towards 1 and the curve from corner `b` to
  // corner `c`. Step 30 is corner 2 with `t` at 0.5.
  const corner = Math.floor(step / STEPS_PER_CORNER);
  const t = (step % STEPS_PER_CORNER) / STEPS_PER_CORNER;
  const [a, b, c, d] = [-1, 0, 1, 2].map(
    (offset) => CORNERS[(corner + offset + CORNERS.length) % CORNERS.length] as Place,
  ) as [Place, Place, Place, Place];
  const between = (axis: 0 | 1) =>
    b[axis] +
    (t / 2) *
      (c[axis] -
        a[axis] +
        t *
          (2 * a[axis] -
            5 * b[axis] +
            4 * c[axis] -
            d[axis] +
            t * (3 * (b[axis] - c[axis]) + d[axis] - a[axis])));
  return [between(0), between(1)];
}

/**
 * The one extra step wraps round to the first corner again, which closes the lap.
 */
const places = Array.from({ length: CORNERS.length * STEPS_PER_CORNER + 1 }, (_, step) => curve(step));
/**
 * Meters walked up to each place, beginning with 0; `placeInPark` searches it by distance.
 */
const metersAt = places.reduce<number[]>((reached, [latitude, longitude], index) => {
  const [beforeLatitude, beforeLongitude] = places[index - 1] ?? [latitude, longitude];
  const north = (latitude - beforeLatitude) * METERS_PER_DEGREE;
  const east = (longitude - beforeLongitude) * METERS_PER_DEGREE_EAST;
  reached.push((reached.at(-1) ?? 0) + Math.hypot(north, east));
  return reached;
}, []);

/** One lap of the park. */
export const LAP_METERS = metersAt.at(-1) as number;
/**
 * The altitude rises from 738 at the start to 750 half a lap later, then falls back.
 */
export const LAP_CLIMB_METERS = 12;

/** Where someone is who has gone so far around the park. */
export function placeInPark(meters: number) {
  // Expects `meters` of 0 or more. The remainder is below `LAP_METERS`, so a later place is always
  // found, and the strict comparison keeps `next` at 1 or above and `end` beyond `start`, even at
  // exactly 0 or a whole lap.
  const inLap = meters % LAP_METERS;
  const next = metersAt.findIndex((reached) => reached > inLap);
  const [from, to] = [places[next - 1] as Place, places[next] as Place];
  const [start, end] = [metersAt[next - 1] as number, metersAt[next] as number];
  const share = (inLap - start) / (end - start);
  return {
    latitude: from[0] + (to[0] - from[0]) * share,
    longitude: from[1] + (to[1] - from[1]) * share,
    altitude: 744 - (LAP_CLIMB_METERS / 2) * Math.cos((2 * Math.PI * inLap) / LAP_METERS),
  };
}
