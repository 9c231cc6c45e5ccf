import { deletedCategory } from '@/bridge/codes';
import { body, titleError, uploadError } from './answers';
import { apiV4 } from './client';
import { deletionList } from './uploads';

/** Daily movement. */
export const ActivityMonitor = {
  sendActivityMonitorToService: (history: object) =>
    apiV4
      .post('/activity_monitor', history)
      .then(deletionList(deletedCategory.ACTIVITY_MONITOR), uploadError),

  getActivityMonitorByRange: (query: object) =>
    apiV4.post('activity_monitor_by_range', query).then(body, titleError),
};
