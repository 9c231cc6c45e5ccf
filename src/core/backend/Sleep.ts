import { isAxiosError } from 'axios';
import { deletedCategory } from '@/bridge/codes';
import { Logger } from '../logger';
import { body, titleError, uploadError, whole } from './answers';
import { apiV4, UPLOAD } from './client';
import type { RangeQuery } from './ranges';
import { deletionList } from './uploads';

function reported(error: unknown): never {
  Logger.error('[Sleep]', String(error));
  throw error;
}

function failedUpload(error: unknown): never {
  if (isAxiosError(error)) return uploadError(error);
  throw error;
}

export const Sleep = {
  getSleepByRange: (query: RangeQuery) =>
    apiV4.post('/sleep_monitor_by_range', query).then(body, titleError).catch(reported),

  getSleepRespiratoryRateByRange: (query: RangeQuery) =>
    apiV4.post('/sleep_respiratory_rate_by_range', query).then(body, titleError).catch(reported),

  sendSleepHistoryToService: (history: object) =>
    apiV4
      .post('/sleep_monitor', history, UPLOAD)
      .then(deletionList(deletedCategory.SLEEP))
      .catch(failedUpload)
      .catch(reported),

  updateSleepRating: (sleep_id: string, rating: number) =>
    apiV4.put('/sleep/rating', { sleep_id, rating }).then(whole).catch(failedUpload).catch(reported),
};
