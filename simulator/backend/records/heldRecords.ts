import type { BackendAnswer } from '../http';
import { type RouteContext, recordsOf } from '../routes';
import { demonstrated } from './demonstration';
import type { Span } from './periods';
import type { HeldRecords, RecordKind } from './recordKinds';

/** By their moments. Of a deleted record `null` stays: the watch may still have it, and can't bring it back. */
type Kept<Kind extends RecordKind> = Record<number, HeldRecords[Kind] | null>;

const keptOf = <Kind extends RecordKind>({ account }: RouteContext, kind: Kind) =>
  recordsOf<Kept<Kind>>(account, kind, {});

const ALWAYS: Span = { from: 0, to: Number.POSITIVE_INFINITY };

/**
 * The account's records of a kind in the order of time. What the phone has not uploaded yet counts as well, unless
 * it has arrived meanwhile.
 */
export function held<Kind extends RecordKind>(
  context: RouteContext,
  kind: Kind,
  { from, to }: Span = ALWAYS,
  notUploaded: HeldRecords[Kind][] = [],
): HeldRecords[Kind][] {
  const kept = keptOf(context, kind);
  const changed = new Set(Object.keys(kept).map(Number));
  const records = [
    ...demonstrated(context, kind, { from, to }).filter(({ at }) => !changed.has(at)),
    ...Object.values(kept).filter((record) => record !== null),
  ];
  const arrived = (at: number) => records.some((record) => record.at === at);
  return [...records, ...notUploaded.filter(({ at }) => !arrived(at))]
    .filter(({ at }) => at >= from && at < to)
    .sort((one, other) => one.at - other.at);
}

/** Puts the record in the place of the one of that moment; `null` deletes it. */
export function replace<Kind extends RecordKind>(
  context: RouteContext,
  kind: Kind,
  at: number,
  record: HeldRecords[Kind] | null,
) {
  keptOf(context, kind)[at] = record;
}

/** Stores what is new, and answers every record with a status of its own; its id is the time that it came with. */
export function upload<Kind extends RecordKind>(
  context: RouteContext,
  kind: Kind,
  records: [id: string, record: HeldRecords[Kind]][],
): BackendAnswer {
  const kept = keptOf(context, kind);
  const moments = records.map(([, { at }]) => at);
  const span = { from: Math.min(...moments), to: Math.max(...moments) + 1 };
  const demonstration = new Set(demonstrated(context, kind, span).map(({ at }) => at));
  const store = (record: HeldRecords[Kind]) => {
    if (record.at in kept || demonstration.has(record.at)) return 409;
    kept[record.at] = record;
    return 201;
  };
  return { status: 200, body: records.map(([id, record]) => ({ id, status: store(record) })) };
}
