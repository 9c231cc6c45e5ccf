/** In breaths per minute: a rate below it is slow. */
export const MAX_SLOW_RESPIRATORY_RATE = 11;

/** In breaths per minute: where the normal rates, and the bar, end. */
export const MAX_NORMAL_RESPIRATORY_RATE = 35;
