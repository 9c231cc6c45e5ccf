import { deletedCategory } from '@/bridge/codes';
import { body, titleError, uploadError } from './answers';
import { apiV4 } from './client';
import { deletionList } from './uploads';

export const Calorie = {
  sendCalorieHistoryToService: (history: object) =>
    apiV4.post('/calory_monitor', history).then(deletionList(deletedCategory.CALORIE), uploadError),

  getCalorieByRange: (query: object) => apiV4.post('/calory_monitor_by_range', query).then(body, titleError),
};
