import { dayjs } from 'ui-kit/base';
import { deletedCategory } from '@/bridge/codes';
import { figure, moment, required, type Shaped } from '@/bridge/shape';
import { address } from './address';
import { body, bodyAs, failedAnswer, titleError } from './answers';
import { apiV4, UPLOAD } from './client';
import type { RangeQuery } from './ranges';
import { deletionList } from './uploads';

/** The odd spelling is the backend's. */
const listedDay = {
  registred_at: required(moment),
  steps: figure,
  calories: figure,
  distance: figure,
} as const;
export type ListedDay = Shaped<typeof listedDay>;

export const Pedometer = {
  getPedometerList: (userId: string, start: Date, end: Date) =>
    apiV4
      .get(address('/steps_monitor', { start: dayjs(start).format(), end: dayjs(end).format(), userId }))
      .then(bodyAs([listedDay])),

  sendPedometerHistoryToService: (userId: string, history: object) =>
    apiV4
      .post(address('/steps_monitor', { userId }), history, UPLOAD)
      .then(deletionList(deletedCategory.PEDOMETER), failedAnswer),

  getPedometerListByRange: (query: RangeQuery) =>
    apiV4.post('steps_monitor_by_range', query).then(body, titleError),
};
