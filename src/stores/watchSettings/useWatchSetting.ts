import { useRef } from 'react';
import { text } from '@/bridge/shape';
import { Storage } from '@/core/storage';
import { useLatestState } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';

/** Whether the document has a value: an empty one may be absent or null there. */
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

interface WatchSetting<Value, Initial> {
  /** Its key in the settings document. */
  name: string;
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
  name,
  initial,
  save,
  send,
  keep,
}: WatchSetting<Value, Initial>) {
  const [value, setValue, get] = useLatestState<Value | Initial>(initial);
  /** The newest value that waits for no save: a refused change falls back on it. */
  const settled = useRef<Value | Initial>(initial);
  /** Stands for the newest change; there is none at the start and after a reset. */
  const newestChange = useRef<{ waitsForSave: boolean }>(undefined);
  const timesSent = useRef(0);
  /** Holds the model that has yet to confirm a change. It is stored, since the app may end before it does. */
  const owedKey = `useWatchSetting-owed-${name}`;

  async function isOwed() {
    const model = await Storage.getJsonData(owedKey, text).catch(() => null);
    return isPresent(model) && model === Smartwatch.getLastPairedDeviceModel();
  }

  async function handOver(next: Value) {
    timesSent.current += 1;
    const own = timesSent.current;
    await send(next);
    if (timesSent.current === own) Storage.forget(owedKey);
  }

  function show(next: Value | Initial) {
    setValue(next);
    keep?.(next);
  }

  /** Fails with the reason of the step that failed. When only the watch did, the value stays: a sync hands it over. */
  async function set(next: Value | null | undefined, saveToSettings = true, sendToWatch = true) {
    if (!isPresent(next)) return;
    const change = { waitsForSave: saveToSettings };
    newestChange.current = change;
    show(next);
    if (saveToSettings)
      await save(next)
        .finally(() => {
          change.waitsForSave = false;
        })
        .catch((reason) => {
          if (newestChange.current === change) show(settled.current);
          throw reason;
        });
    // The user has left meanwhile.
    if (!newestChange.current) throw undefined;
    settled.current = next;
    if (!sendToWatch) return;
    Storage.persist(owedKey, Smartwatch.getLastPairedDeviceModel());
    await handOver(next);
  }

  /** Takes what a sync brings. A watch that has missed a change gets it, whatever `sendToWatch` says. */
  async function apply(next: Value | null | undefined, sendToWatch: boolean) {
    if (!isPresent(next)) return;
    // A change that is on its way to the document is newer than the document.
    if (newestChange.current?.waitsForSave) settled.current = next;
    else await set(next, false, false);
    if (sendToWatch || ((await isOwed()) && settled.current === next)) await handOver(next);
  }

  /** Takes what the phone remembers, unless something newer was set. Nothing is saved or sent. */
  function restore(stored: Value | null | undefined) {
    if (!isPresent(stored) || newestChange.current) return;
    settled.current = stored;
    setValue(stored);
  }

  /** Nothing is saved or sent, nor owed any more. */
  function resetTo(next: Value | Initial) {
    Storage.forget(owedKey);
    newestChange.current = undefined;
    settled.current = next;
    setValue(next);
  }

  return { value, get, set, apply, isOwed, restore, resetTo, reset: () => resetTo(initial) };
}
