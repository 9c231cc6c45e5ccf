/** The numbers from `start` by `step` that aren't above `end`, each with no more decimals than the step has. */
export function rulerValues(start: number, end: number, step: number) {
  const grid = 10 ** (String(step).split('.')[1]?.length ?? 0);
  const values = [];
  for (let value = start; value <= end; value = Math.round((value + step) * grid) / grid) values.push(value);
  return values;
}
