/*
 * Keeps three stored values about full syncs: whether one was done since the last pairing, whether
 * each sync shall be full, and when the last full one was. State and storage are written together,
 * and `load` brings the stored values into state.
 */
import { useState } from 'react';
import { flag, measure, type Reader } from '@/bridge/shape';
import { startAll } from '@/core/async';
import { Storage } from '@/core/storage';
import { useEffectWithCounter } from '@/core/useEffectWithCounter';
import { usePairingContext } from '@/watch/pairing';

/**
 * `initial` holds until `load` has run, `whenMissing` when storage has nothing: `always` starts as
 * true and becomes false on a phone that never stored it.
 */
function useStored<Value>(name: string, read: Reader<Value | undefined>, initial: Value, whenMissing: Value) {
  const key = `useSyncHandlerData-${name}`;
  const [value, setValue] = useState(initial);

  function update(next: Value) {
    setValue(next);
    Storage.persist(key, next);
  }

  const load = async () => setValue((await Storage.getJsonData(key, read)) ?? whenMissing);

  return [value, update, load] as const;
}

/** What decides whether a sync sends every setting to the watch. Until they are loaded, it does. */
export function useFullSyncFlags() {
  const pairingNumber = usePairingContext(({ data }) => data.pairingNumber);
  const [hasDone, updateHasDone, loadHasDone] = useStored('hasDoneFullSyncCurrentDevice', flag, true, false);
  const [always, updateAlways, loadAlways] = useStored('alwaysSyncFullUserSettings', flag, true, false);
  const [lastDate, updateDate, loadDate] = useStored<number | null>(
    'lastDateSyncFullUserSettings',
    measure,
    null,
    null,
  );

  useEffectWithCounter(
    (earlierRuns) => {
      // The first run is the mount and no new pairing. Without this, each start of the app would
      // wipe the stored values.
      if (earlierRuns === 0) return;
      updateHasDone(false);
      updateDate(null);
    },
    [pairingNumber],
  );

  return {
    hasDone,
    always,
    lastDate,
    updateAlways,
    load: () => startAll([loadHasDone, loadAlways, loadDate]),
    noteFullSyncDate: () => updateDate(Date.now()),
    noteFirstFullSync() {
      // Spares a write to storage after later syncs.
      if (!hasDone) updateHasDone(true);
    },
  };
}
