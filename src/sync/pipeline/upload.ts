import type { DeletionRecord, WatchHistoryDay } from '@/bridge/records';
import { inThisSession } from '@/core/backend/client';
import { noteFailedUpload } from '@/core/backend/uploads';
import { forgetCachedRanges } from '@/core/rangeCache';
import { inWireForm } from '@/core/time';
import { markPairing } from '@/watch/markPairing';
import { Smartwatch } from '@/watch/Smartwatch';
import { letGo } from '@/watch/watchOwners';

/** Sends records, if there are any, and has the watch delete those that the backend held already. */
export async function upload(records: object[], send: () => Promise<DeletionRecord[]>) {
  if (records.length === 0) return;
  const wasUnpaired = markPairing();
  try {
    const held = await inThisSession(send());
    const ofWatch = letGo(held);
    if (!wasUnpaired()) Smartwatch.deleteSavedData(ofWatch);
    return held;
  } catch (failure) {
    noteFailedUpload();
    throw failure;
  } finally {
    // The cached periods go also after a failure: the records may have arrived, and only the answer got lost.
    forgetCachedRanges();
  }
}

/** The days that have averaged readings, as they are uploaded: `sent` gives a reading the backend's names. */
export const averagedDays = <Reading extends { timestamp: string }>(
  days: WatchHistoryDay<Reading, unknown>[],
  list: string,
  sent: (reading: Reading, time: string) => object,
) =>
  days
    .filter(({ items }) => items.avgValues.length > 0)
    .map(({ date, items }) => ({
      date: inWireForm(date),
      [list]: items.avgValues.map((reading) => sent(reading, inWireForm(reading.timestamp))),
    }));
