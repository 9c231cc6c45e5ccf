import { isAxiosError } from 'axios';
import { deletedCategory } from '@/bridge/codes';
import { figure, moment, required } from '@/bridge/shape';
import { address } from './address';
import { bodyAs } from './answers';
import { apiV4, UPLOAD } from './client';
import { deletionList } from './uploads';

function failureBody(error: unknown): never {
  throw isAxiosError(error) ? error.response?.data : undefined;
}

const sample = { registered_at: required(moment), oxygenation: required(figure) } as const;

/** Blood oxygen. */
export const Spo2 = {
  getSpo2List: (start: string, end: string) =>
    apiV4.get(address('/oxygenation_monitor', { start, end })).then(bodyAs([sample])),

  /** Fails with the backend's answer, or with nothing when there was none. */
  sendSpo2HistoryToService: (history: object) =>
    apiV4.post('oxygenation_monitor', history, UPLOAD).then(deletionList(deletedCategory.SPO2), failureBody),
};
