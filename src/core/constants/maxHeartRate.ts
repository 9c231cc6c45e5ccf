/** Beats per minute; less the age in years, it is the highest heart rate that is safe. */
export const BASE_MAX_ACTIVITY_HEART_RATE = 220;

/** For those whose age is unknown. */
export const DEFAULT_MAX_ACTIVITY_HEART_RATE = 190;
