import { useRef } from 'react';
import type { WatchHistoryDay } from '@/bridge/records';
import { type Reader, text, unread } from '@/bridge/shape';
import { Storage } from '@/core/storage';
import { isToday } from '@/watch/isToday';

/**
 * Today's readings that the watch hasn't averaged yet: they are never uploaded, but go with questions. For their sake
 * the days of the last sync are stored.
 */
export function useOtherValues<Reading>(
  lastSyncKey: string,
  readDay: Reader<WatchHistoryDay<unknown, Reading>>,
) {
  type Days = WatchHistoryDay<unknown, Reading>[];
  const otherValues = useRef<Reading[]>(undefined);

  function ofToday(days: Days) {
    const readings = days.find(isToday)?.items.otherValues;
    return readings?.length ? readings : undefined;
  }

  return {
    get: () => otherValues.current,

    receive(days: Days) {
      Storage.persist(lastSyncKey, days);
      otherValues.current = ofToday(days) ?? otherValues.current;
    },

    /** What came from the watch in the meantime is newer. */
    async load() {
      const stored = await Storage.getJsonData(lastSyncKey, [{ date: text, items: unread }]);
      // Nobody waits at the start for the other days to be read.
      otherValues.current ??= ofToday((stored ?? []).filter(isToday).map(readDay));
    },

    reset() {
      otherValues.current = undefined;
    },
  };
}
