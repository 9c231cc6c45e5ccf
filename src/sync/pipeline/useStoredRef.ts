import { useRef } from 'react';
import { Storage } from '@/core/storage';
import { reportUnreadable } from '@/watch/reportUnreadable';

/** A value that is read at the moment of use, and outlives a restart. */
export function useStoredRef<Value>(key: string) {
  const ref = useRef<Value>(undefined);

  function set(value: Value | undefined) {
    ref.current = value;
    if (value === undefined) Storage.forget(key);
    else Storage.persist(key, value);
  }

  /** What was set in the meantime is newer. */
  async function load() {
    const stored = await Storage.getJsonData<Value>(key).catch(reportUnreadable);
    ref.current ??= stored ?? undefined;
  }

  return { ref, set, load, reset: () => set(undefined) };
}
