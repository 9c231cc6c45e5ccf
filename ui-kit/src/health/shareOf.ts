/** How much of the whole a value is, from 0 to 1; 0 where either is missing or the whole is nothing. */
export const shareOf = (value: number, whole: number) =>
  value > 0 && whole > 0 ? Math.min(value / whole, 1) : 0;
