import { useRef } from 'react';
import type { Shape, Shaped } from '@/bridge/shape';
import { Storage } from '@/core/storage';
import { reportUnreadable } from '@/watch/reportUnreadable';

/** A value that is read at the moment of use, and outlives a restart. */
export function useStoredRef<const S extends Shape>(key: string, shape: S) {
  type Value = Shaped<S>;
  const ref = useRef<Value>(undefined);

  function set(value: Value | undefined) {
    ref.current = value;
    if (value === undefined) Storage.forget(key);
    else Storage.persist(key, value);
  }

  /** What was set in the meantime is newer. */
  async function load() {
    const stored = await Storage.getJsonData(key, shape).catch(reportUnreadable);
    ref.current ??= stored ?? undefined;
  }

  return { ref, set, load, reset: () => set(undefined) };
}
