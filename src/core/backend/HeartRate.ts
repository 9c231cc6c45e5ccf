import { dayjs } from 'ui-kit/base';
import { deletedCategory } from '@/bridge/codes';
import { address } from './address';
import { body, failedAnswer, titleError, titleText } from './answers';
import { apiV4 } from './client';
import { deletionList } from './uploads';

export const HeartRate = {
  getHeartRateList: (userId: string, start: Date, end: Date) =>
    apiV4
      .get(
        address('/heart_rate_monitor', {
          userId,
          start: dayjs(start).format(),
          end: dayjs(end).format(),
        }),
      )
      .then(body, titleText),

  sendHeartRateHistoryToService: (userId: string, history: object) =>
    apiV4
      .post(address('/heart_rate_monitor', { userId }), history)
      .then(deletionList(deletedCategory.HEART_HERT), failedAnswer),

  getHeartRateByRange: (query: object) =>
    apiV4.post('heart_rate_monitor_by_range', query).then(body, titleError),
};
