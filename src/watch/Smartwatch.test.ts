import { nativeWatchModule } from '@/bridge/nativeWatchModule';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { Smartwatch } from './Smartwatch';

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation());

it.each([
  [DEVICE_MODEL.KOVA, 10],
  [DEVICE_MODEL.TARN, 8],
])('sends a %s no more alarms than it holds', async (model, most) => {
  const set = jest.spyOn(nativeWatchModule, 'setAlarm').mockResolvedValue(undefined);
  await Smartwatch.init(model);
  const alarm = { enable: true, hour: 7, minute: 0, repeat: '1111111', type: 0, alarmName: '' };
  const alarms = Array.from({ length: 10 }, (_, index) => ({ ...alarm, position: String(index + 1) }));
  await Smartwatch.setReminder(alarms);
  expect(set).toHaveBeenCalledWith(alarms.slice(0, most));
});
