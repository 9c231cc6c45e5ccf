/** Whether a record has a value: an empty one may be absent or null there. */
export const isPresent = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;

/** A stored record over the defaults, which stand in for what it lacks or holds as null. */
export const completed = <Record extends object>(
  defaults: Record,
  stored?: { [Name in keyof Record]?: Record[Name] | null } | null,
): Record => ({
  ...defaults,
  ...Object.fromEntries(Object.entries(stored ?? {}).filter(([, value]) => isPresent(value))),
});

const BLANKS: unknown[] = [0, ''];

/** The record with these values where it holds 0 or an empty text: for what nobody can choose to be so, such as a time. */
export const withoutBlanks = <Record extends object>(record: Record, usual: Partial<Record>): Record => ({
  ...record,
  ...Object.fromEntries(
    Object.entries(usual).filter(([name]) => BLANKS.includes(record[name as keyof Record])),
  ),
});
