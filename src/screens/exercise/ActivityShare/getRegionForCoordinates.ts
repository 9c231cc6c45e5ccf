import type { AppLocation } from '@/exercise/AppActivity';

type Place = Pick<AppLocation, 'latitude' | 'longitude'>;

/** Around the route, in degrees. */
const MARGIN = 0.002;

function spanOf(values: number[]) {
  // Hours of a route are more values than a call takes.
  const [least, most] = values.reduce(
    ([low, high], value) => [Math.min(low, value), Math.max(high, value)],
    [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY],
  );
  return { middle: (least + most) / 2, span: most - least + MARGIN };
}

/** The part of the earth that holds them all. */
export function getRegionForCoordinates(places: readonly Place[]) {
  const latitude = spanOf(places.map((place) => place.latitude));
  const longitude = spanOf(places.map((place) => place.longitude));
  return {
    latitude: latitude.middle,
    longitude: longitude.middle,
    latitudeDelta: latitude.span,
    longitudeDelta: longitude.span,
  };
}
