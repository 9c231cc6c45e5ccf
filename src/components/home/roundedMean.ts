/** To the nearest whole number; 0 of no values. */
export const roundedMean = (values: readonly number[] = []) =>
  values.length > 0 ? Math.round(values.reduce((sum, value) => sum + value, 0) / values.length) : 0;
