/*
 * Carries heart rate history between the watch, the backend and the app. Its two kinds of failure
 * differ: a failed upload is mostly logged and passed over, while a failed question reaches the
 * caller.
 */
import { isCancel } from 'axios';
import { HeartRate, type HeartRateQuery } from '@/core/backend/HeartRate';
import { readFromWatch } from '@/watch/readFromWatch';
import { Smartwatch } from '@/watch/Smartwatch';
import { printRecords } from '../../pipeline/printRecords';
import { upload } from '../../pipeline/upload';
import { mapHeartRateBackHistoryByRangeToAppHistory } from './mappers';

export const HeartRateHistoryService = {
  getHeartRateDataFromWatch: () =>
    readFromWatch(Smartwatch.getHistoryHeartRate, 'history-heart-rate', 'historyheartrate'),

  /** Fails only when its user has left: what didn't arrive stays on the watch for the next sync. */
  async sendHistoryToService(userId: string, body?: { heartRateMonitor: object[] }) {
    printRecords('Enviando esse histórico ao backend: ', body);
    // Without a body there is nothing to upload, and the call still succeeds.
    if (!body) return;
    await upload(body.heartRateMonitor, () => HeartRate.sendHeartRateHistoryToService(userId, body)).catch(
      (error) => {
        // A cancelled request must stop the caller's work too; any other error ends here, so the
        // caller can't tell that sending failed.
        if (isCancel(error)) throw error;
        console.log('send HR history to service error', error);
      },
    );
  },

  getHeartRateByRange: (query: HeartRateQuery) =>
    HeartRate.getHeartRateByRange(query).then(mapHeartRateBackHistoryByRangeToAppHistory),

  getHistoryOnInterval: (userId: string, start: Date, end: Date) =>
    HeartRate.getHeartRateList(userId, start, end).catch((error) => {
      // Logged and thrown again, so callers must handle the rejection themselves.
      console.log('getHistoryOnInterval Error', error);
      throw error;
    }),
};
