import { useRef } from 'react';
import { optional, text, unread } from '@/bridge/shape';
import { markSession } from '@/core/backend/client';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { isPresent } from '@/core/completed';
import { Storage } from '@/core/storage';
import { useLatestState } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { isSame } from '../carriedOver';

interface WatchSetting<Value, Initial> {
  /** Its key in the settings document. */
  name: string;
  /** What it is until the document is known, and after a reset. */
  initial: Initial;
  /** What the document says of it, with the default where it says nothing. Without an answer it stays as it is. */
  read(settings: UserSettings): Value | null | undefined;
  /** Writes it into the settings document, and answers that. `seen` is the value that the user changed. */
  save(value: Value, seen: Value | Initial): Promise<UserSettings>;
  /** What the paired watch gets of it, where that depends on more than the value. */
  forWatch?(value: Value): Promise<Value>;
  /** Hands it to the watch. */
  send(value: Value): Promise<unknown>;
}

/** What the watch of a model was last told. Without a value it has yet to confirm what it was told. */
const toldShape = { model: optional(text), value: unread } as const;

/** A setting of the watch: a change reaches state, settings document and watch, in this order. */
export function useWatchSetting<Value, Initial extends Value | null = Value>({
  name,
  initial,
  read,
  save,
  forWatch = async (own) => own,
  send,
}: WatchSetting<Value, Initial>) {
  const [value, setValue, get] = useLatestState<Value | Initial>(initial);
  /** The newest value that waits for no save: a refused change falls back on it. */
  const settled = useRef<Value | Initial>(initial);
  /** Stands for the newest change; there is none at the start and after a reset. */
  const newestChange = useRef<{ waitsForSave: boolean }>(undefined);
  const timesSent = useRef(0);
  /** It is stored, since the app may end before the watch confirms, or another phone change it. */
  const toldKey = `useWatchSetting-told-${name}`;

  const noteTold = (told: { value?: Value }) =>
    Storage.persist(toldKey, { model: Smartwatch.getLastPairedDeviceModel(), ...told });

  /** Whether the watch may hold something else. What it was told last isn't known where an older app has told it. */
  async function hasMissed(wanted: Value) {
    const told = await Storage.getJsonData(toldKey, toldShape).catch(() => null);
    const isOfThisModel = isPresent(told?.model) && told.model === Smartwatch.getLastPairedDeviceModel();
    return !isOfThisModel || !isSame(told.value, await forWatch(wanted));
  }

  async function handOver(next: Value) {
    timesSent.current += 1;
    const own = timesSent.current;
    const hasLeft = markSession();
    noteTold({});
    const ofWatch = await forWatch(next);
    // A newer one is on its way.
    if (timesSent.current !== own) return;
    await send(ofWatch);
    if (timesSent.current === own && !hasLeft()) noteTold({ value: ofWatch });
  }

  /** Answers what the document holds then: another phone may have changed a part of it. */
  async function saveChange(next: Value, seen: Value | Initial, change: { waitsForSave: boolean }) {
    try {
      return read(await save(next, seen)) ?? next;
    } catch (reason) {
      if (newestChange.current === change) setValue(settled.current);
      throw reason;
    } finally {
      change.waitsForSave = false;
    }
  }

  /**
   * Fails with the reason of the step that failed. When only the watch did, the value stays: a sync hands it over.
   * `seen` is for who has edited a copy for a while: the value may have become another since.
   */
  async function set(
    next: Value | null | undefined,
    saveToSettings = true,
    sendToWatch = true,
    seen: Value | Initial = get(),
  ) {
    if (!isPresent(next)) return;
    const change = { waitsForSave: saveToSettings };
    newestChange.current = change;
    setValue(next);
    const saved = saveToSettings ? await saveChange(next, seen, change) : next;
    // The user has left meanwhile.
    if (!newestChange.current) throw undefined;
    settled.current = saved;
    if (newestChange.current === change) setValue(saved);
    if (sendToWatch) await handOver(saved);
  }

  /** Takes it from the document, unless a change is on its way there: that is newer. Answers what was taken. */
  function restore(settings: UserSettings) {
    const stored = read(settings);
    if (!isPresent(stored)) return undefined;
    settled.current = stored;
    if (!newestChange.current?.waitsForSave) setValue(stored);
    return stored;
  }

  /** The same in a sync. A watch that has missed a change gets it, whatever `sendToWatch` says. */
  async function apply(settings: UserSettings, sendToWatch: boolean) {
    const stored = restore(settings);
    if (!isPresent(stored)) return;
    if (sendToWatch || ((await hasMissed(stored)) && settled.current === stored)) await handOver(stored);
  }

  /** Nothing is saved or sent, nor owed any more. */
  function resetTo(next: Value | Initial) {
    Storage.forget(toldKey);
    newestChange.current = undefined;
    settled.current = next;
    setValue(next);
  }

  return { value, get, set, apply, restore, resetTo, reset: () => resetTo(initial) };
}
