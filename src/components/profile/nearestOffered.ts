/** The numbers from `start` by `step` that aren't above `end`. */
export type Range = { start: number; end: number; step: number };

/** Where a picker opens: left to itself it would open on its first value, and "Salvar" take that. Halves go up. */
export function nearestOffered(value: number | null | undefined, { start, end, step }: Range) {
  const place = Math.round(((value ?? start) - start) / step);
  const lastPlace = Math.floor((end - start) / step);
  return start + step * Math.max(0, Math.min(place, lastPlace));
}
