import { Spo2 } from '@/core/backend/Spo2';
import { readFromWatch } from '@/watch/readFromWatch';
import { Smartwatch } from '@/watch/Smartwatch';
import { upload } from '../../pipeline/upload';
import type { OxygenationSample } from './mappers';

/** 0 while nobody is signed in. It is never sent: the backend knows its user by his token. */
export type UserId = string | 0;

export const Spo2HistoryService = {
  getSpo2DataFromWatch: () => readFromWatch(Smartwatch.getHistorySpo2, 'history-spo2', 'historyspo2'),

  getHistoryOnInterval: (_userId: UserId, start: string, end: string): Promise<OxygenationSample[]> =>
    Spo2.getSpo2List(start, end),

  sendHistoryToService: (body: { oxygenation_monitor: OxygenationSample[] }) =>
    upload(body.oxygenation_monitor, () => Spo2.sendSpo2HistoryToService(body)),
};
