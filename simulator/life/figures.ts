export const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/** 0 when there is nothing to take it of, as are the others. */
export const mean = (values: number[]) => (values.length > 0 ? sum(values) / values.length : 0);

export const lowest = (values: number[]) =>
  values.reduce((low, value) => Math.min(low, value), values[0] ?? 0);

export const highest = (values: number[]) =>
  values.reduce((high, value) => Math.max(high, value), values[0] ?? 0);
