import { isAxiosError, isCancel } from 'axios';
import { deletedCategory } from '@/bridge/codes';
import { Logger } from '../logger';
import { body, titleError, titleOf, uploadError, whole } from './answers';
import { apiV4, UPLOAD } from './client';
import type { RangeQuery } from './ranges';
import { deletionList } from './uploads';

/** Logs a failure and passes it on in that form. An answer withheld from a user who has left is no fault. */
const reported = (inForm: (error: unknown) => never) => (error: unknown) => {
  if (!isCancel(error)) Logger.error('[Sleep]', titleOf(error) ?? String(error));
  return inForm(error);
};

function failedUpload(error: unknown): never {
  if (isAxiosError(error)) return uploadError(error);
  throw error;
}

export const Sleep = {
  getSleepByRange: (query: RangeQuery) =>
    apiV4.post('/sleep_monitor_by_range', query).then(body, reported(titleError)),

  getSleepRespiratoryRateByRange: (query: RangeQuery) =>
    apiV4.post('/sleep_respiratory_rate_by_range', query).then(body, reported(titleError)),

  sendSleepHistoryToService: (history: object) =>
    apiV4
      .post('/sleep_monitor', history, UPLOAD)
      .then(deletionList(deletedCategory.SLEEP))
      .catch(reported(failedUpload)),

  updateSleepRating: (sleep_id: string, rating: number) =>
    apiV4.put('/sleep/rating', { sleep_id, rating }).then(whole, reported(failedUpload)),
};
