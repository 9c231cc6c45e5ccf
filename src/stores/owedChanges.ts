import { anyRecord, optional } from '@/bridge/shape';
import { Storage } from '@/core/storage';
import { isRecord, isSame } from './carriedOver';

/** What a record on the account has yet to get, though its user entered it and isn't asked again. */
interface OwedChanges<Members> {
  changes: Partial<Members>;
  /** What the account had in their place at the last try: where that is another now, it is newer than ours. */
  seen?: Partial<Members>;
}

export interface AccountRecord<Members, Written> {
  /** Where the phone keeps what is owed. */
  owedKey: string;
  read: () => Promise<Members>;
  write: (record: Members, changes: Partial<Members>) => Promise<Written>;
}

const owedShape = { changes: anyRecord, seen: optional(anyRecord) } as const;

/** What a full storage doesn't take. */
const unstored = new Map<string, unknown>();

const keptAt = async <Members>(key: string) =>
  (unstored.get(key) ??
    (await Storage.getJsonData(key, owedShape).catch(() => null))) as OwedChanges<Members> | null;

async function keep<Members>(key: string, owed: OwedChanges<Members>) {
  unstored.delete(key);
  await Storage.storeJsonData(key, owed).catch(() => unstored.set(key, owed));
}

export function forgetOwed(key: string) {
  unstored.delete(key);
  Storage.forget(key);
}

export async function getOwed<Members>(key: string): Promise<Partial<Members> | undefined> {
  return (await keptAt<Members>(key))?.changes;
}

/** Keeps changes until the account has them, also over a restart. */
export const owe = async <Members>(key: string, changes: Partial<Members>) =>
  keep(key, { changes: { ...(await getOwed<Members>(key)), ...changes } });

const picked = <Members extends object>(record: Members, names: string[]) =>
  Object.fromEntries(names.map((name) => [name, record[name as keyof Members] ?? null])) as Partial<Members>;

/** What is held in the place of a change. Of a record only the members that are owed: others may change meanwhile. */
function heldInPlace<Members>(held: Partial<Members>, changes: Partial<Members>, name: string) {
  const [value, owed]: unknown[] = [held, changes].map((record) => record[name as keyof Members] ?? null);
  return isRecord(value) && isRecord(owed) ? Object.keys(owed).map((member) => value[member]) : value;
}

/** Writes changes, and what is still owed, over the record as the account holds it now: the phone's may be old. */
export async function writeChanges<Members extends object, Written>(
  { owedKey, read, write }: AccountRecord<Members, Written>,
  changes: Partial<Members> = {},
) {
  const owed = await keptAt<Members>(owedKey);
  const record = await read();
  if (!owed) return write(record, changes);

  const names = Object.keys(owed.changes);
  const now = picked(record, names);
  const isNewest = (name: string) =>
    !owed.seen || isSame(heldInPlace(owed.seen, owed.changes, name), heldInPlace(now, owed.changes, name));
  const due = picked(owed.changes, names.filter(isNewest));
  void keep<Members>(owedKey, { changes: due, seen: now });
  const written = await write(record, { ...due, ...changes });
  forgetOwed(owedKey);
  return written;
}

/** The answers that no later try would change. */
const FINAL_REFUSALS = [400, 422];

/** Tries again. Answers what was written, if anything was owed. */
export async function payOwed<Members extends object, Written>(record: AccountRecord<Members, Written>) {
  if (!(await getOwed<Members>(record.owedKey))) return;
  return writeChanges(record).catch((failure) => {
    // Each later change would be refused with it.
    if (FINAL_REFUSALS.includes(failure?.status)) forgetOwed(record.owedKey);
    throw failure;
  });
}
