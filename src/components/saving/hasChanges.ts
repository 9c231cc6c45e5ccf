/** Whether an edited value differs from the stored one. */
export const hasChanges = <Stored extends object>(edited: Partial<Stored>, stored: Stored) =>
  (Object.keys(edited) as (keyof Stored)[]).some((name) => edited[name] !== stored[name]);

/** What was edited before, and now. A value that is confirmed as it stands isn't: another phone may change it yet. */
export const withEdit = <Stored extends object>(
  edited: Partial<Stored>,
  change: Partial<Stored>,
  stored: Stored,
) =>
  Object.fromEntries(
    Object.entries({ ...edited, ...change }).filter(
      ([name, value]) => value !== stored[name as keyof Stored],
    ),
  ) as Partial<Stored>;
