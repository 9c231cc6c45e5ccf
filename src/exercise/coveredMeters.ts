import type { LiveActivitySnapshot } from '@/bridge/records';

/** A GPS that found no satellite tells 0 m: then the watch's own count stands. */
export const coveredMeters = ({
  locationEnabled,
  gpsDistanceInMeters,
  watchDistanceInMeters,
}: LiveActivitySnapshot) => (locationEnabled && gpsDistanceInMeters) || watchDistanceInMeters;
