/*
 * Moves movement history between the watch, the backend and the app. It keeps no state: the caller
 * reads the days, maps them to a body and sends that, while answers for a range are mapped to the
 * app's form before they are returned.
 */
import { ActivityMonitor, type ActivityMonitorQuery } from '@/core/backend/ActivityMonitor';
import { readFromWatch } from '@/watch/readFromWatch';
import { Smartwatch } from '@/watch/Smartwatch';
import { printRecords } from '../../pipeline/printRecords';
import { upload } from '../../pipeline/upload';
import { mapActivityMonitorBackHistoryByRangeToApp } from './mappers';

export const ActivityMonitorService = {
  syncActivityMonitorFromWatch: () =>
    readFromWatch(Smartwatch.getHistoryActivityMonitor, 'history-activity-monitor', 'historyActivityMonitor'),

  async sendActivityMonitorToService(body: { activity_monitor: object[] }) {
    printRecords('Enviando esse histórico ao backend: ', body);
    // The request is wrapped in a function, so it isn't started here but by upload.
    await upload(body.activity_monitor, () => ActivityMonitor.sendActivityMonitorToService(body));
  },

  getActivityMonitorByRange: (query: ActivityMonitorQuery) =>
    ActivityMonitor.getActivityMonitorByRange(query).then(mapActivityMonitorBackHistoryByRangeToApp),
};
