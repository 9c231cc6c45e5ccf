import { readAs, required, type Shape, type Shaped, unread } from '@/bridge/shape';

/** What a store keeps of today for a home card: the value, and when it was made (as text once read from storage). */
export type TodaySnapshot<Value> = { data: Value; timestamp: Date | number | string };

const snapshot = { data: required(unread), timestamp: required(unread<number | string>) } as const;

/** Reads a stored snapshot whose value has the shape. */
export const snapshotOf =
  <const S extends Shape>(shape: S) =>
  (value: unknown): TodaySnapshot<Shaped<S>> => {
    const { data, timestamp } = readAs(snapshot, value);
    return { data: readAs(shape, data), timestamp };
  };
