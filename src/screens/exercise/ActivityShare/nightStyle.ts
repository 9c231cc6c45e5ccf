/**
 * Builds the list of colour rules that turns a Google map dark. A rule without a feature type
 * omits that key, so it holds for the whole map. Google lets later rules override earlier ones,
 * which is why general entries precede particular ones, as road does road.highway.
 */
const rule = (color: string, elementType: string, featureType?: string) => ({
  ...(featureType && { featureType }),
  elementType,
  stylers: [{ color }],
});

/** Google's map as at night. */
export const NIGHT_STYLE = [
  rule('#242f3e', 'geometry'),
  rule('#746855', 'labels.text.fill'),
  rule('#242f3e', 'labels.text.stroke'),
  rule('#d59563', 'labels.text.fill', 'administrative.locality'),
  rule('#d59563', 'labels.text.fill', 'poi'),
  rule('#263c3f', 'geometry', 'poi.park'),
  rule('#6b9a76', 'labels.text.fill', 'poi.park'),
  rule('#38414e', 'geometry', 'road'),
  rule('#212a37', 'geometry.stroke', 'road'),
  rule('#9ca5b3', 'labels.text.fill', 'road'),
  rule('#746855', 'geometry', 'road.highway'),
  rule('#1f2835', 'geometry.stroke', 'road.highway'),
  rule('#f3d19c', 'labels.text.fill', 'road.highway'),
  rule('#2f3948', 'geometry', 'transit'),
  rule('#d59563', 'labels.text.fill', 'transit.station'),
  rule('#17263c', 'geometry', 'water'),
  rule('#515c6d', 'labels.text.fill', 'water'),
  rule('#17263c', 'labels.text.stroke', 'water'),
];
