/*
 * Looks up which of four extra sync tasks a watch model takes part in. The table is a Record over
 * DeviceModel, so the compiler demands an entry for a newly added model, and the lookup finds a
 * list for whatever is typed as one.
 */
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';

type Task = 'weather' | 'sleep' | 'calories' | 'movement';

/** What a sync does for a model beside what it does for each. */
const TASKS_OF_MODELS: Record<DeviceModel, Task[]> = {
  [DEVICE_MODEL.SELA_GPS]: ['weather', 'calories'],
  [DEVICE_MODEL.SELA_SPORT]: ['sleep', 'calories'],
  [DEVICE_MODEL.KOVA]: ['sleep', 'calories'],
  [DEVICE_MODEL.KOVA_VESK]: ['weather', 'sleep', 'calories', 'movement'],
  [DEVICE_MODEL.KOVA_VESK_GPS]: ['weather', 'sleep', 'calories', 'movement'],
  [DEVICE_MODEL.KOVA_GPS]: ['weather', 'sleep', 'calories', 'movement'],
  [DEVICE_MODEL.TARN]: ['weather', 'sleep'],
  [DEVICE_MODEL.KOVA_VESK_PIRO]: ['weather', 'sleep'],
};

export const hasTask = (model: DeviceModel, task: Task) => TASKS_OF_MODELS[model].includes(task);
