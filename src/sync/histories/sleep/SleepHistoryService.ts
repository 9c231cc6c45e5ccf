import { isCancel } from 'axios';
import type { RangeQuery } from '@/core/backend/ranges';
import { Sleep } from '@/core/backend/Sleep';
import { Logger } from '@/core/logger';
import { forgetCachedRanges } from '@/core/rangeCache';
import { readFromWatch } from '@/watch/readFromWatch';
import { Smartwatch } from '@/watch/Smartwatch';
import { upload } from '../../pipeline/upload';
import { mapApiSleepRespiratoryRateToApp, mapSleepByRageBackendToApp, type SleepUpload } from './mappers';

export const SleepHistoryService = {
  getSleepDataFromWatch: () =>
    readFromWatch(Smartwatch.getHistorySleep, 'history-sleep', 'historysleep').catch((error) => {
      if (!isCancel(error)) Logger.error('Erro o recuperar dados de sono do relógio', error);
      throw error;
    }),

  /** Answers the nights that the backend held already. */
  sendHistoryToService: (body: SleepUpload) =>
    upload(body.sleep_monitor, () => Sleep.sendSleepHistoryToService(body)),

  getSleepByRange: (query: RangeQuery) => Sleep.getSleepByRange(query).then(mapSleepByRageBackendToApp),

  getSleepRespiratoryRateByRange: (query: RangeQuery) =>
    Sleep.getSleepRespiratoryRateByRange(query).then(mapApiSleepRespiratoryRateToApp),

  updateSleepRating: (sleepId: string, rating: number) =>
    Sleep.updateSleepRating(sleepId, rating).finally(forgetCachedRanges),
};
