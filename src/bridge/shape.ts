import { dayjs } from 'ui-kit/base';

/** Reads what came from outside. Null and missing become what the type promises. */
export type Reader<Value> = (value: unknown) => Value;

interface Members {
  readonly [name: string]: Shape;
}

/** What a value from outside should be, written as it looks: `{ name: text, days: [{ steps: figure }] }`. */
export type Shape = Reader<unknown> | readonly [entry: Shape] | Members;

type Flat<Type> = { [Name in keyof Type]: Type[Name] };

type OptionalNames<M> = { [Name in keyof M]: undefined extends Shaped<M[Name]> ? Name : never }[keyof M];

/** The type of what has been read so. */
export type Shaped<S> =
  S extends Reader<infer Value>
    ? Value
    : S extends readonly [infer Entry]
      ? Shaped<Entry>[]
      : Flat<
          { -readonly [Name in Exclude<keyof S, OptionalNames<S>>]: Shaped<S[Name]> } & {
            -readonly [Name in OptionalNames<S>]?: Shaped<S[Name]>;
          }
        >;

/** What a backend, a watch or the phone's storage gave, but not what was asked for. Its message tells no value. */
class Unreadable extends TypeError {}

const isNone = (value: unknown): value is null | undefined | '' =>
  value === null || value === undefined || value === '';

const isList = (shape: Shape): shape is readonly [Shape] => Array.isArray(shape);
const isRecord = (shape: Shape): shape is Members => typeof shape === 'object' && !isList(shape);

/** A record with members, but none of those that are named, is another one. */
const names = (members: Members, value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  (Object.keys(members).some((name) => name in value) || Object.keys(value).length === 0);

const hasCome = (shape: Shape, value: unknown) => (isRecord(shape) ? names(shape, value) : !isNone(value));

function entriesOf(value: unknown): unknown[] {
  if (isNone(value)) return [];
  if (!Array.isArray(value)) throw new Unreadable('no list');
  return value;
}

function listOf(entry: Shape, value: unknown) {
  return entriesOf(value).flatMap((item) => {
    try {
      return [readAs(entry, item)];
    } catch {
      return [];
    }
  });
}

function membersOf(members: Members, value: Record<string, unknown>) {
  const read: Record<string, unknown> = {};
  // A sync reads thousands: their names aren't listed anew for each.
  for (const name in members) {
    const shape = members[name] as Shape;
    const came = value[name];
    const member = isRecord(shape) && !names(shape, came) ? membersOf(shape, {}) : readAs(shape, came);
    if (member !== undefined) read[name] = member;
  }
  return read;
}

/** Lists lose the entries that can't be read; a record that can't be one at all is a failure. */
export function readAs<const S extends Shape>(shape: S, value: unknown): Shaped<S>;
export function readAs(shape: Shape, value: unknown): unknown {
  if (typeof shape === 'function') return shape(value);
  if (isList(shape)) return listOf(shape[0], value);
  if (!names(shape, value)) throw new Unreadable(`no record with ${Object.keys(shape).join(', ')}`);
  return membersOf(shape, value);
}

/** A list whose entries are of no use without each other: when one can't be read, all of it is refused. */
export const whole =
  <const S extends Shape>(entry: S) =>
  (value: unknown): Shaped<S>[] =>
    entriesOf(value).map((item) => readAs(entry, item));

/** A record as it came, with whatever members. */
export function anyRecord(value: unknown) {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) throw new Unreadable('no record');
  return value as Record<string, unknown>;
}

/** A record whose names nobody knows beforehand, such as one by model. It loses the members that can't be read. */
export const recordOf =
  <const S extends Shape>(shape: S) =>
  (value: unknown): Record<string, Shaped<S>> =>
    Object.fromEntries(
      Object.entries(anyRecord(value)).flatMap(([name, member]) =>
        readAs([shape], [member]).map((read) => [name, read]),
      ),
    );

/** A number, also as digits. Stays out where there is none: a measure that wasn't taken isn't 0. */
export const measure = (value: unknown) =>
  isNone(value) || !Number.isFinite(Number(value)) ? undefined : Number(value);

/** A number; 0 for none. */
export const figure = (value: unknown) => measure(value) ?? 0;

/** Empty for none. */
export const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** One of the values, or the last. */
export const oneOf =
  <const Value>(...values: Value[]) =>
  (value: unknown) =>
    values.find((own) => own === value) ?? (values.at(-1) as Value);

export const flag = (value: unknown) => value === true;

/** As it came, for what may be a number or a text, nobody looks at, or is too long to be read every second. */
export const unread = <Value>(value: unknown) => (value ?? undefined) as Value | undefined;

/** Stays out where nothing came. */
export const optional =
  <const S extends Shape>(shape: S): Reader<Shaped<S> | undefined> =>
  (value) =>
    hasCome(shape, value) ? readAs(shape, value) : undefined;

/** Null where nothing came. A body to be sent may do without it. */
export const nullable =
  <const S extends Shape>(shape: S): Reader<Shaped<S> | null | undefined> =>
  (value) =>
    hasCome(shape, value) ? readAs(shape, value) : null;

/** Without it nothing can be made of its record. */
export const required =
  <const S extends Shape>(shape: S): Reader<NonNullable<Shaped<S>>> =>
  (value) => {
    if (!hasCome(shape, value)) throw new Unreadable('a member is missing');
    return readAs(shape, value) as NonNullable<Shaped<S>>;
  };

/** A date, with or without its time. */
export function moment(value: unknown) {
  if (typeof value !== 'string' || (Number.isNaN(Date.parse(value)) && !dayjs(value).isValid()))
    throw new Unreadable('no date');
  return value;
}
