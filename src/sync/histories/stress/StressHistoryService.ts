/*
 * Connects the stress history with the watch and the backend: readings come from the one, go to
 * the other through the shared upload, and return as a period's figures under the app's names.
 */
import { Stress, type StressQuery } from '@/core/backend/Stress';
import { readFromWatch } from '@/watch/readFromWatch';
import { Smartwatch } from '@/watch/Smartwatch';
import { upload } from '../../pipeline/upload';
import { mapStressBackHistoryByRangeToAppHistory } from './mappers';

export const StressHistoryService = {
  getStressDataFromWatch: () => readFromWatch(Smartwatch.getHistoryStress, 'history-stress', 'historystress'),

  // Drops the records that `upload` returns, as its caller expects no result.
  async sendHistoryToService(body: { stress_monitor: object[] }) {
    await upload(body.stress_monitor, () => Stress.sendStressHistoryToService(body));
  },

  getStressByRange: (query: StressQuery) =>
    Stress.getStressByRange(query).then(mapStressBackHistoryByRangeToAppHistory),
};
