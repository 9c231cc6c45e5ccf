type Members = Record<string, unknown>;

/** Members that are one thing: who changes one of them has decided on all. */
const ONE_THING = [
  ['lastMenstrualPeriodDay', 'lastMenstrualPeriodMonth', 'lastMenstrualPeriodYear'],
  ['plates', 'paired_model'],
];

export const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

export const isRecord = (value: unknown): value is Members =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The members that were decided on with one that has changed. */
const decidedIn = (before: Members, wanted: Members) =>
  ONE_THING.filter((names) => names.some((name) => !isSame(before[name], wanted[name]))).flat();

/** Of a record only the members that its user has changed. */
export function changedIn(seen: unknown, wanted: unknown) {
  if (!isRecord(seen) || !isRecord(wanted)) return wanted;
  const decided = decidedIn(seen, wanted);
  const isChanged = ([name, value]: [string, unknown]) =>
    decided.includes(name) || !isSame(seen[name], value);
  return Object.fromEntries(Object.entries(wanted).filter(isChanged));
}

/**
 * What a user made of a value, carried over to what stands there by now: what somebody else has changed since stays.
 * `seen` is the value as its user saw it, `wanted` as he left it.
 */
export function carriedOver<Value>(seen: unknown, wanted: Value, now: unknown): Value {
  if (isSame(seen, wanted)) return (now ?? wanted) as Value;
  if (!isRecord(wanted) || !isRecord(now)) return wanted;
  const before = isRecord(seen) ? seen : {};
  const decided = decidedIn(before, wanted);
  const members = Object.entries(wanted).map(([name, value]) => [
    name,
    decided.includes(name) ? value : carriedOver(before[name], value, now[name]),
  ]);
  return { ...now, ...Object.fromEntries(members) } as Value;
}

export interface Entries<Entry> {
  /** How an entry is told from the others, wherever it stands. */
  identityOf: (entry: Entry) => unknown;
  /** Whoever edits the list may see only some of its entries, and takes none away. */
  isPartlySeen?: boolean;
}

/** The same for a list: entry by entry, in its user's order if he has changed that. */
export function listCarriedOver<Entry>(
  seen: readonly Entry[],
  wanted: readonly Entry[],
  now: readonly Entry[],
  { identityOf, isPartlySeen = false }: Entries<Entry>,
): Entry[] {
  const [before, after, there] = [seen, wanted, now].map(
    (list) => new Map(list.map((entry) => [identityOf(entry), entry])),
  ) as [Map<unknown, Entry>, Map<unknown, Entry>, Map<unknown, Entry>];
  const isGone = (identity: unknown) => before.has(identity) && !there.has(identity) && !isPartlySeen;
  const stays = (identity: unknown) => isPartlySeen || !before.has(identity);

  const ofUser = [...after].filter(([identity]) => !isGone(identity));
  const ofOthers = [...there].filter(([identity]) => !after.has(identity) && stays(identity));
  const entries = new Map(
    [...ofUser, ...ofOthers].map(([identity, entry]) => [
      identity,
      after.has(identity) ? carriedOver(before.get(identity), entry, there.get(identity)) : entry,
    ]),
  );
  const isReordered = !isSame([...before.keys()], [...after.keys()]);
  const order = isReordered ? [...entries.keys()] : [...there.keys(), ...entries.keys()];
  return [...new Set(order)].flatMap((identity) =>
    entries.has(identity) ? [entries.get(identity) as Entry] : [],
  );
}
