/*
 * Checks the region's middle and spans for a single place and for places in no order.
 */
import { getRegionForCoordinates } from './getRegionForCoordinates';

// Latitudes from -23.7 to -23.5 give -23.6 and 0.2 + 0.002.
it.each([
  [[[10, 20]], [10, 20, 0.002, 0.002]],
  [[[-23.5, -46.6], [-23.7, -46.5], [-23.6, -46.9]], [-23.6, -46.7, 0.202, 0.402]], // biome-ignore format: a table
])('holds %j', (places, expected) => {
  const region = getRegionForCoordinates(
    places.map(([latitude = 0, longitude = 0]) => ({ latitude, longitude })),
  );
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  expect([latitude, longitude, latitudeDelta, longitudeDelta]).toEqual(
    expected.map((value) => expect.closeTo(value)),
  );
});
