import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';

type Task = 'weather' | 'sleep' | 'calories' | 'movement' | 'profile';

/** What a sync does for each model beside exercises, steps, heart rate, blood oxygen, stress and the settings. */
const TASKS_OF_MODELS: Record<DeviceModel, Task[]> = {
  [DEVICE_MODEL.SELA_GPS]: ['weather', 'calories'],
  [DEVICE_MODEL.SELA_SPORT]: ['sleep', 'calories', 'profile'],
  [DEVICE_MODEL.KOVA]: ['sleep', 'calories', 'profile'],
  [DEVICE_MODEL.KOVA_VESK]: ['weather', 'sleep', 'calories', 'movement', 'profile'],
  [DEVICE_MODEL.KOVA_VESK_GPS]: ['weather', 'sleep', 'calories', 'movement', 'profile'],
  [DEVICE_MODEL.KOVA_GPS]: ['weather', 'sleep', 'calories', 'movement', 'profile'],
  [DEVICE_MODEL.TARN]: ['weather', 'sleep', 'profile'],
  [DEVICE_MODEL.KOVA_VESK_PIRO]: ['weather', 'sleep', 'profile'],
};

export const hasTask = (model: DeviceModel, task: Task) => TASKS_OF_MODELS[model].includes(task);
