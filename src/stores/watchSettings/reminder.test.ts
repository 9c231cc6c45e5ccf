import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import type { Alarm } from '@/core/alarm';
import { decoded, WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import { freshPhone } from '../../../test/freshPhone';
import { startSignedIn } from '../../../test/startSignedIn';
import { answered, pass } from '../../../test/time';
import { useReminderContext } from './reminder';

const { watch } = globalThis.simulator;

const RINGING = { hour: 7, minute: 15, repeat: '1111100', type: 42, snoozeDuration: 10, snoozeRepeat: 3 };
const MADE_ON = { day: 26, month: 12, year: 2026 };
const ALARM: Alarm = { ...RINGING, ...MADE_ON, enable: 1, position: 1 };
const READ_BACK = { ...RINGING, enable: true, position: '1', alarmName: '' };

const localCopy = () => Storage.getJsonData('useReminderContext-reminder');

async function start() {
  const app = await startSignedIn(DEVICE_MODEL.KOVA_VESK, useReminderContext);
  return { ...app, ...app.now().actions, alarms: () => app.now().data.reminder };
}

beforeEach(freshPhone);

it('hands the watch its alarms in its own form, and takes from it only what it knows of them', async () => {
  const app = await start();
  await answered(() =>
    app.saveReminder([ALARM, { ...ALARM, enable: 0, position: 2, alarmName: 'Chá' }], false),
  );
  const second = { ...READ_BACK, enable: false, position: '2', alarmName: 'Chá' };
  expect(watch.settings.setAlarm?.[0]).toEqual([
    { ...READ_BACK, ...MADE_ON },
    { ...second, ...MADE_ON },
  ]);

  await answered(app.syncWatchData);
  expect(app.alarms()).toEqual([READ_BACK, second]);
  expect(await localCopy()).toEqual([READ_BACK, second]);
  expect((await WatchSettings.getWatchSettings()).reminders).toBeUndefined();
});

it('has no alarms when the watch has none, and keeps its own when the watch is silent', async () => {
  const app = await start();
  await answered(() => app.saveReminder([], false));
  await answered(() => app.saveReminder([ALARM], false, false));

  watch.staySilent();
  await expect(answered(app.syncWatchData, 20000)).rejects.toThrow(
    'Timeout Error: getDataFromWatch - history-reminders',
  );
  expect(app.alarms()).toEqual([ALARM]);

  watch.staySilent(false);
  await answered(app.syncWatchData);
  expect(app.alarms()).toEqual([]);
  expect(await localCopy()).toEqual([]);
});

it.each([
  ['gets the alarms that it has missed', DEVICE_MODEL.KOVA_VESK, 7],
  ['of another model keeps its own', DEVICE_MODEL.KOVA_VESK_GPS, 6],
])('a watch that is asked for its alarms %s', async (_, model, hour) => {
  const app = await start();
  watch.staySilent();
  await expect(answered(() => app.saveReminder([ALARM], false), 5000)).rejects.toThrow();
  watch.staySilent(false);
  await act(() => watch.pair(model));
  // The second answer shows what the watch holds after the first.
  await answered(app.syncWatchData);
  await answered(app.syncWatchData);
  expect(app.alarms()).toMatchObject([{ hour }]);
});

it("shows each new watch's own alarms, which are the document's for some models", async () => {
  const app = await start();
  await answered(() => app.saveReminder([ALARM], false));
  async function alarmsOn(model: DeviceModel) {
    await act(() => watch.pair(model));
    await pass();
    return app.alarms();
  }
  expect(await alarmsOn(DEVICE_MODEL.KOVA)).toEqual([]);
  const late = { ...ALARM, position: '1', hour: 23 };
  await answered(() => app.saveReminder([late]));
  expect(await alarmsOn(DEVICE_MODEL.TARN)).toEqual([late]);
  expect(await localCopy()).toEqual([late]);
  expect(await alarmsOn(DEVICE_MODEL.KOVA_VESK)).toEqual([]);
  await answered(app.syncWatchData);
  expect(app.alarms()).toEqual([READ_BACK]);
});

it('drops what the watch read out before the user saved', async () => {
  const app = await start();
  const readBack = app.syncWatchData();
  await pass(100);
  await answered(() => app.saveReminder([ALARM], false));
  await readBack;
  expect(app.alarms()).toEqual([ALARM]);
  expect(await localCopy()).toEqual([ALARM]);
});

it('drops what the watch tells after its user has left', async () => {
  const app = await start();
  const readBack = app.syncWatchData().catch(() => {});
  await app.signOut();
  await act(async () => DeviceEventEmitter.emit('history-reminders', { lembretes: [READ_BACK] }));
  await readBack;
  expect(app.alarms()).toEqual([]);
  expect(await localCopy()).toBeNull();
});

it('takes alarms that the backend holds by position, with their days and names as texts', async () => {
  const app = await start();
  const held = { 1: { ...ALARM, position: '2', repeat: '0000011' }, 0: { ...ALARM, alarmName: '7' } };
  await answered(() => app.saveReminderFromUserSettings(decoded({ reminders: held }), true));
  expect(watch.settings.setAlarm?.[0]).toMatchObject([
    { position: '1', repeat: '1111100', alarmName: '7' },
    { position: '2', repeat: '0000011' },
  ]);
});
