/** Whether an edited value differs from the stored one. */
export const hasChanges = <Stored extends object>(edited: Partial<Stored>, stored: Stored) =>
  (Object.keys(edited) as (keyof Stored)[]).some((name) => edited[name] !== stored[name]);
