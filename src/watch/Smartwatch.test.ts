import { nativeWatchModule } from '@/bridge/nativeWatchModule';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { Smartwatch } from './Smartwatch';

const ALARM = { enable: true, hour: 7, minute: 0, repeat: '1111111', type: 0, alarmName: '' };

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation());

it.each([
  [DEVICE_MODEL.KOVA, 10],
  [DEVICE_MODEL.TARN, 8],
])('sends a %s no more alarms than it holds', async (model, most) => {
  const set = jest.spyOn(nativeWatchModule, 'setAlarm').mockResolvedValue(undefined);
  await Smartwatch.init(model);
  const alarms = Array.from({ length: 10 }, (_, index) => ({ ...ALARM, position: String(index + 1) }));
  await Smartwatch.setReminder(alarms);
  expect(set).toHaveBeenCalledWith(alarms.slice(0, most));
});

it('leaves out an alarm that is off before one that is to ring', async () => {
  const set = jest.spyOn(nativeWatchModule, 'setAlarm').mockResolvedValue(undefined);
  await Smartwatch.init(DEVICE_MODEL.TARN);
  const alarms = Array.from({ length: 9 }, (_, hour) => ({
    ...ALARM,
    enable: hour > 0,
    hour,
    position: `${hour + 1}`,
  }));
  await Smartwatch.setReminder(alarms);
  const sent = set.mock.lastCall?.[0].map(({ hour, position }) => [hour, position]);
  expect(sent).toEqual([1, 2, 3, 4, 5, 6, 7, 8].map((hour) => [hour, `${hour}`]));
});
