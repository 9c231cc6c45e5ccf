import type { PedometerDay } from '@/bridge/records';
import type { Answer } from '@/core/backend/answers';
import { Pedometer } from '@/core/backend/Pedometer';
import { buildSettings } from '@/core/buildSettings';
import { ENV_TYPE } from '@/core/environment';
import { readFromWatch } from '@/watch/readFromWatch';
import { Smartwatch } from '@/watch/Smartwatch';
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
    if (buildSettings.ENV === ENV_TYPE.DEBUG) console.log('Enviando esses passos: ', body);
    const deleted = await upload(body.stepsMonitors, () =>
      Pedometer.sendPedometerHistoryToService(userId, body),
    ).catch((answer?: Answer<{ title?: string } | undefined>) => {
      console.log('Erro ao enviar pedometro');
      throw answer?.data?.title;
    });
    if (deleted) console.log('Pedometro enviado com sucesso!');
    return deleted;
  },

  getPedometerListByRange: (query: object) =>
    Pedometer.getPedometerListByRange(query).then(mapBackendPedometerHistoryByRangeToAppHistory),

  async getHistoryBetweenDates(userId: string, start?: Date, end?: Date) {
    if (!start || !end) throw 'Data inicial ou final não informada';
    return PedometerMapper.mapBackendHistoryPedometerToApp(
      await Pedometer.getPedometerList(userId, start, end),
    );
  },
};
