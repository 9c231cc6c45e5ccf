interface Place {
  latitude: number;
  longitude: number;
}

interface Point {
  x: number;
  y: number;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The places that a link brings can be anything. */
export const isOnEarth = ({ latitude, longitude }: Place) =>
  [latitude, longitude].every(Number.isFinite) && Math.abs(latitude) < 90 && Math.abs(longitude) <= 180;

/** Where a place lies on a flat map of the world, in degrees of longitude. */
const project = ({ latitude, longitude }: Place): Point => ({
  x: longitude,
  y: (-Math.log(Math.tan(Math.PI / 4 + radians(latitude) / 2)) * 180) / Math.PI,
});

/** A map never shows less than this, about 400 metres. */
const SMALLEST_SPAN = 0.004;

/** Finds the points of places on a drawing that fits them all into the part between the paddings. */
export function fitted(
  places: Place[],
  { width, height }: { width: number; height: number },
  [top, right, bottom, left]: [number, number, number, number],
) {
  const points = (places.length > 0 ? places : [{ latitude: 0, longitude: 0 }]).map(project);
  const extent = (values: number[]) => {
    const [least, most] = [Math.min(...values), Math.max(...values)];
    return { middle: (least + most) / 2, span: Math.max(most - least, SMALLEST_SPAN) };
  };
  const [across, down] = [extent(points.map(({ x }) => x)), extent(points.map(({ y }) => y))];
  const scale = Math.max(
    1,
    Math.min((width - left - right) / across.span, (height - top - bottom) / down.span),
  );
  const pointOf = (place: Place): Point => {
    const { x, y } = project(place);
    return {
      x: (left + width - right) / 2 + (x - across.middle) * scale,
      y: (top + height - bottom) / 2 + (y - down.middle) * scale,
    };
  };
  return { scale, pointOf };
}

/** Leaves out the points that can't be told from the one before: a long ride has thousands of them on a small map. */
export function withoutNeighbours(points: Point[]) {
  let last: Point | undefined;
  return points.filter((point, index) => {
    const isSeen =
      !last || index === points.length - 1 || Math.abs(point.x - last.x) + Math.abs(point.y - last.y) >= 1;
    if (isSeen) last = point;
    return isSeen;
  });
}

const EARTH_RADIUS_KM = 6371;

function kilometresBetween(from: Place, to: Place) {
  const north = radians(to.latitude - from.latitude);
  const east = radians(to.longitude - from.longitude) * Math.cos(radians((from.latitude + to.latitude) / 2));
  return Math.hypot(north, east) * EARTH_RADIUS_KM;
}

/** The places of a route at which each so many kilometres are done. */
export function kilometreMarks<Spot extends Place>(route: Spot[], interval: number) {
  let done = 0;
  return route.flatMap((place, index) => {
    const before = done;
    done += kilometresBetween(route[index - 1] ?? place, place);
    const count = Math.floor(done / interval);
    return count > Math.floor(before / interval) ? [{ place, kilometres: count * interval }] : [];
  });
}
