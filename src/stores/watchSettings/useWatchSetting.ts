import { useRef } from 'react';
import { useLatestState } from '@/core/store';

/** Neither absent nor null: the document may hold both. */
export const isPresent = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;

interface WatchSetting<Value, Initial> {
  /** What it is at the start and after a reset. */
  initial: Initial;
  /** Writes it into the settings document. */
  save(value: Value): Promise<unknown>;
  /** Hands it to the watch. */
  send(value: Value): Promise<unknown>;
  /** For a setting with a copy of its own on the phone: hears of every value that is set or taken back. */
  keep?(value: Value | Initial): void;
}

/** A setting of the watch: a change reaches state, settings document and watch, in this order. */
export function useWatchSetting<Value, Initial extends Value | null = Value>({
  initial,
  save,
  send,
  keep,
}: WatchSetting<Value, Initial>) {
  const [value, setValue, get] = useLatestState<Value | Initial>(initial);
  /** The newest value that waits for no save: a refused change falls back on it. */
  const settled = useRef<Value | Initial>(initial);
  /** Stands for the newest change; there is none at the start and after a reset. */
  const newestChange = useRef<object>(undefined);

  function show(next: Value | Initial) {
    setValue(next);
    keep?.(next);
  }

  /** Fails with the reason of the step that failed. When only the watch did, the value stays: a sync hands it over. */
  async function set(next: Value | null | undefined, saveToSettings = true, sendToWatch = true) {
    if (!isPresent(next)) return;
    const change = {};
    newestChange.current = change;
    show(next);
    if (saveToSettings)
      await save(next).catch((reason) => {
        if (newestChange.current === change) show(settled.current);
        throw reason;
      });
    // Its user has left meanwhile.
    if (!newestChange.current) throw undefined;
    settled.current = next;
    if (sendToWatch) await send(next);
  }

  /** Takes what the phone remembers, unless something newer was set. Nothing is saved or sent. */
  function restore(stored: Value | null | undefined) {
    if (!isPresent(stored) || newestChange.current) return;
    settled.current = stored;
    setValue(stored);
  }

  /** Nothing is saved or sent. */
  function resetTo(next: Value | Initial) {
    newestChange.current = undefined;
    settled.current = next;
    setValue(next);
  }

  return { value, get, set, restore, resetTo, reset: () => resetTo(initial) };
}
