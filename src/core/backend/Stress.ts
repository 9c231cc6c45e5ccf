import { deletedCategory } from '@/bridge/codes';
import { body, titleError, uploadError } from './answers';
import { apiV4 } from './client';
import { deletionList } from './uploads';

export const Stress = {
  sendStressHistoryToService: (history: object) =>
    apiV4.post('/stress_monitor', history).then(deletionList(deletedCategory.STRESS), uploadError),

  getStressByRange: (query: object) => apiV4.post('stress_monitor_by_range', query).then(body, titleError),
};
