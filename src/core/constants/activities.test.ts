import { activityTypes } from '@/bridge/codes';
import { ACTIVITY_NAME, ACTIVITY_TYPE_BY_PROVIDER } from './activities';
import { DEVICE_MODEL } from './deviceModels';

const { KOVA, KOVA_VESK, KOVA_VESK_PIRO, SELA_GPS, TARN } = DEVICE_MODEL;

// Two keys share the name "Academia", and one model has codes that differ from the others' for the same name.
it.each([
  [KOVA, ACTIVITY_NAME.GYM, activityTypes.fitness],
  [TARN, ACTIVITY_NAME.GYM, activityTypes.fitness],
  [KOVA_VESK, ACTIVITY_NAME.GYM, activityTypes.gymWorkout],
  [KOVA_VESK, ACTIVITY_NAME.BMX, activityTypes.bmx],
  [KOVA_VESK_PIRO, ACTIVITY_NAME.BMX, activityTypes.mountainCycling],
  [KOVA_VESK_PIRO, ACTIVITY_NAME.RELAY_RACE, activityTypes.other],
  [SELA_GPS, ACTIVITY_NAME.BIKE, 1],
  [KOVA, ACTIVITY_NAME.RUNNING_GPS, undefined],
])('on %s "%s" has the code %p', (model, activity, code) => {
  expect(ACTIVITY_TYPE_BY_PROVIDER[model]?.[activity]).toBe(code);
});
