/** A level of the scale. The ids count from 1 in the scale's order. */
export type EffortOption = { id: number; legend: string };

/** The palette's keys for a level: what is filled up to it, and what is behind. */
export function effortColors(id: number) {
  const band = id < 3 ? 1 : id < 5 ? 2 : 3;
  return { fill: `exerciseLevel${band}`, background: `exerciseLevel${band}Dark` } as const;
}
