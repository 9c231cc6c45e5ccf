/*
 * Carries calorie history from the watch to the backend and back to the app. Records are printed
 * both when they arrive and before they are sent, and range answers pass through the mapper. A
 * failed read or upload isn't caught here, so it reaches the caller.
 */
import { Calorie, type CalorieQuery } from '@/core/backend/Calorie';
import { readFromWatch } from '@/watch/readFromWatch';
import { Smartwatch } from '@/watch/Smartwatch';
import { printRecords } from '../../pipeline/printRecords';
import { upload } from '../../pipeline/upload';
import { mapCalorieBackHistoryByRangeToAppHistory } from './mappers';

export const CalorieHistoryService = {
  async getCalorieHistoryDataFromWatch() {
    const historyCalorie = await readFromWatch(
      Smartwatch.getHistoryCalorie,
      'history-calorie',
      'historyCalorie',
    );
    printRecords('Veio do relógio: ', { historyCalorie });
    return historyCalorie;
  },

  async sendHistoryToService(body: { calories_monitor: object[] }) {
    printRecords('Enviando esse histórico ao backend: ', body);
    await upload(body.calories_monitor, () => Calorie.sendCalorieHistoryToService(body));
  },

  getCalorieByRange: (query: CalorieQuery) =>
    Calorie.getCalorieByRange(query).then(mapCalorieBackHistoryByRangeToAppHistory),
};
