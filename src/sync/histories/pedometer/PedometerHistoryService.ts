/*
 * Carries the steps between watch, backend and app: it reads the watch's days, uploads them, and
 * asks the backend for ranges or listed days. The mappers translate at each crossing, so callers
 * handle the app's names alone. Failures are logged, if at all, and passed on for the caller to
 * handle.
 */
import type { PedometerDay } from '@/bridge/records';
import type { Answer } from '@/core/backend/answers';
import { Pedometer } from '@/core/backend/Pedometer';
import type { RangeQuery } from '@/core/backend/ranges';
import { readFromWatch } from '@/watch/readFromWatch';
import { Smartwatch } from '@/watch/Smartwatch';
import { printRecords } from '../../pipeline/printRecords';
import { upload } from '../../pipeline/upload';
import {
  mapBackendPedometerHistoryByRangeToAppHistory,
  mapCorePedometerHistoryToAppHistory,
  PedometerMapper,
} from './mappers';

export const PedometerHistoryService = {
  getHistoryPedometerFromWatch: () =>
    readFromWatch(Smartwatch.getHistoryPedometer, 'history-pedometer', 'historypedometer')
      .then(mapCorePedometerHistoryToAppHistory)
      .catch((error) => {
        console.log('Erro o recuperar dados de Pedometer do relógio', error);
        throw error;
      }),

  /** Answers the days that the backend held already. Fails with the backend's message, or with nothing. */
  async syncHistoryPedometerToService(userId: string, days: PedometerDay[]) {
    const body = PedometerMapper.mapHistoryPedometerToService(days);
    printRecords('Enviando esses passos: ', body);
    const deleted = await upload(body.stepsMonitors, () =>
      Pedometer.sendPedometerHistoryToService(userId, body),
    ).catch((answer?: Answer<{ title?: string } | undefined>) => {
      console.log('Erro ao enviar pedometro');
      // A failure without an answer has no `title` to read, so the promise then rejects with
      // `undefined`; a caller can't count on an `Error`.
      throw answer?.data?.title;
    });
    if (deleted) console.log('Pedometro enviado com sucesso!');
    return deleted;
  },

  getPedometerListByRange: (query: RangeQuery) =>
    Pedometer.getPedometerListByRange(query).then(mapBackendPedometerHistoryByRangeToAppHistory),

  async getHistoryBetweenDates(userId: string, start?: Date, end?: Date) {
    // The string itself is thrown, not an `Error`, and as the method is async it arrives as a
    // rejection.
    if (!start || !end) throw 'Data inicial ou final não informada';
    return PedometerMapper.mapBackendHistoryPedometerToApp(
      await Pedometer.getPedometerList(userId, start, end),
    );
  },
};
