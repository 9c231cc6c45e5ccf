/*
 * Runs the alarm store against a simulated watch, through saving, reading back, lost answers, new
 * pairings and the sign-out. Most tests start a signed-in app with a model that keeps its own
 * alarms, then compare what the app shows with the last list that the watch was sent. Alarms are
 * mostly told apart by their hour, the factory alarm being the one at 6. Tests that restart the
 * app close it first and edit its storage in between.
 */
import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { type Alarm, mapAppReminderToCoreReminder } from '@/core/alarm';
import { decoded, WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../test/freshPhone';
import { startSignedIn } from '../../../test/startSignedIn';
import { answered, pass } from '../../../test/time';
import { useReminderContext } from './reminder';

const { watch } = globalThis.simulator;

/**
 * The part of an alarm that is the same in the app's form and in the watch's.
 */
const RINGING = { hour: 7, minute: 15, repeat: '1111100', type: 42, snoozeDuration: 10, snoozeRepeat: 3 };
/**
 * The date goes to the watch with an alarm but is not there when the alarm is read back.
 */
const MADE_ON = { day: 26, month: 12, year: 2026 };
const ALARM: Alarm = { ...RINGING, ...MADE_ON, enable: 1, position: 1 };
/**
 * The watch's form has a boolean `enable`, a text as position and a name even if it is empty,
 * where `ALARM` has numbers and no name.
 */
const READ_BACK = { ...RINGING, enable: true, position: '1', alarmName: '' };

/**
 * What the simulated watch holds before anyone has set an alarm: 06:30, switched off.
 */
const FACTORY = { ...READ_BACK, enable: false, hour: 6, minute: 30 };
/**
 * All of these share position 1, so the tests below rely on the hour to tell them apart.
 */
const at = (hour: number): Alarm => ({ ...ALARM, hour });

/**
 * The actions are taken once, at the start, while `alarms` and `hours` are functions, so each call
 * reads the store's current state.
 */
async function start() {
  const app = await startSignedIn(DEVICE_MODEL.KOVA_VESK, useReminderContext);
  const alarms = () => app.now().data.reminder;
  return { ...app, ...app.now().actions, alarms, hours: () => alarms().map(({ hour }) => hour) };
}

/**
 * Undefined as long as the simulated watch has recorded no list of alarms.
 */
const hoursOnWatch = () => watch.settings.setAlarm?.[0].map(({ hour }) => hour);

beforeEach(freshPhone);

it('hands the watch its alarms in its own form, and takes from it only what it knows of them', async () => {
  const app = await start();
  await answered(app.syncWatchData);
  expect(app.alarms()).toEqual([FACTORY]);
  await answered(() => app.saveReminder([ALARM, { ...ALARM, enable: 0, position: 2, alarmName: 'Chá' }]));
  const second = { ...READ_BACK, enable: false, position: '2', alarmName: 'Chá' };
  expect(watch.settings.setAlarm?.[0]).toEqual([
    { ...READ_BACK, ...MADE_ON },
    { ...second, ...MADE_ON },
  ]);

  // After this second reading the alarms lose their date, as the store now shows what the watch
  // tells. The settings document stays without reminders.
  await answered(app.syncWatchData);
  expect(app.alarms()).toEqual([READ_BACK, second]);
  expect((await WatchSettings.getWatchSettings()).reminders).toBeUndefined();
});

it('changes the alarms that the watch holds by then, and none that the app has never seen', async () => {
  const app = await start();
  await answered(() => app.saveReminder([at(8)]));
  // The app saved one alarm without having read the watch first, so the factory alarm at 6 is
  // unknown to it and must survive.
  expect(hoursOnWatch()).toEqual([8, 6]);
  const setByWearer = [at(8), at(6), at(22)].map(mapAppReminderToCoreReminder);
  // Goes past the store, as if the alarm at 22 had been set on the watch itself.
  await answered(() => Smartwatch.setReminder(setByWearer));
  // The app has seen 8 and 6 and now wants 6, so 8 alone is removed. Applied to the watch's 8, 6
  // and 22 this leaves 6 and 22.
  await answered(() => app.saveReminder(app.alarms().filter(({ hour }) => hour !== 8)));
  expect(hoursOnWatch()).toEqual([6, 22]);
  expect(app.hours()).toEqual([6, 22]);
});

it.each([
  ['gets the alarms that it has missed', DEVICE_MODEL.KOVA_VESK, [7, 6]],
  ['of another model keeps its own', DEVICE_MODEL.KOVA_VESK_GPS, [6]],
])('a watch that is asked for its alarms %s', async (_, model, hours) => {
  const app = await start();
  // The silent watch lets the save run into its timeout, yet the app goes on showing the alarm.
  watch.staySilent();
  await expect(answered(() => app.saveReminder([ALARM]), 20000)).rejects.toThrow('Timeout Error');
  expect(app.alarms()).toEqual([ALARM]);
  watch.staySilent(false);
  // With the same model the missed alarm at 7 is delivered by the next sync. A watch of another
  // model must not inherit it and keeps its factory alarm.
  if (model !== DEVICE_MODEL.KOVA_VESK) await act(() => watch.pair(model));
  await answered(app.syncWatchData);
  expect(app.hours()).toEqual(hours);
  // A watch that was sent nothing has no recorded list, so [6] takes its place in the comparison.
  expect(hoursOnWatch() ?? [6]).toEqual(hours);
});

it('takes the alarms of a watch that has missed a change, when the phone has lost that', async () => {
  let app = await start();
  await answered(app.syncWatchData);
  watch.staySilent();
  await answered(() => app.saveReminder([at(8)]).catch(() => {}), 20000);
  watch.staySilent(false);
  app.close();
  // Removed while no app is running, so the next start finds neither the alarm at 8 nor a sign
  // that the watch still lacks it. The watch's own list then wins.
  await Storage.removeData('useReminderContext-reminder');
  app = await start();
  await answered(async () => app.loadCache());
  await answered(app.syncWatchData);
  expect(app.hours()).toEqual([6]);
});

it('gives the watch the alarms that an older app still owed it', async () => {
  let app = await start();
  await answered(app.syncWatchData);
  app.close();
  // An older app stored the bare list here, and under a second key the model that had not received
  // it yet.
  await Storage.storeJsonData('useReminderContext-reminder', [FACTORY, at(8)]);
  await Storage.storeJsonData('useWatchSetting-owed-reminders', DEVICE_MODEL.KOVA_VESK);
  app = await start();
  await answered(async () => app.loadCache());
  await answered(app.syncWatchData);
  expect(hoursOnWatch()).toEqual([6, 8]);
  // The old debt must be settled once: if it were still there, this sync would bring the alarms at
  // 6 and 8 back.
  await answered(() => app.saveReminder([]));
  await answered(app.syncWatchData);
  expect(hoursOnWatch()).toEqual([]);
});

it("shows each new watch's own alarms, which are the document's for some models", async () => {
  const app = await start();
  await answered(() => app.saveReminder([at(8)]));
  async function hoursWith(model: DeviceModel) {
    await act(() => watch.pair(model));
    await pass();
    return app.hours();
  }
  // The alarm at 8 went to the first watch and not into the document, which is where this model's
  // alarms come from.
  expect(await hoursWith(DEVICE_MODEL.KOVA)).toEqual([]);
  await answered(() => app.saveReminder([at(23)]));
  // Both models read the document, so the alarm at 23 moves on with the user.
  expect(await hoursWith(DEVICE_MODEL.TARN)).toEqual([23]);
  // A new pairing clears the alarms known from the last watch, and nothing is shown until the sync
  // has asked this one.
  expect(await hoursWith(DEVICE_MODEL.KOVA_VESK)).toEqual([]);
  await answered(app.syncWatchData);
  expect(app.hours()).toEqual([8, 6]);
});

it('keeps what the user saves while the watch is asked for its alarms', async () => {
  const app = await start();
  // Not awaited yet, so that the save below falls between the question and the end of the sync.
  const readBack = app.syncWatchData();
  await pass(100);
  await answered(() => app.saveReminder([ALARM]));
  await readBack;
  // Neither side may lose the alarm at 7 to the older list that was being read.
  expect([app.hours(), hoursOnWatch()]).toEqual([
    [7, 6],
    [7, 6],
  ]);
});

it('drops what the watch tells after its user has left', async () => {
  const app = await start();
  // The sign-out may make the pending sync fail, and that must not fail the test.
  const readBack = app.syncWatchData().catch(() => {});
  await app.signOut();
  // Plays the watch's late answer by hand. It must reach neither the store nor the cache, where
  // the next user would find it.
  await act(async () => DeviceEventEmitter.emit('history-reminders', { lembretes: [READ_BACK] }));
  await readBack;
  expect(app.alarms()).toEqual([]);
  expect(await Storage.getJsonData('useReminderContext-reminder')).toBeNull();
});

it('takes alarms that the backend holds by position, with their days and names as texts', async () => {
  const app = await start();
  // Integer keys are walked in ascending order, so entry 0 comes first although it is written
  // last. The name '7' and the days '0000011' must stay texts: as numbers the days would lose
  // their leading zeros.
  const held = { 1: { ...ALARM, position: '2', repeat: '0000011' }, 0: { ...ALARM, alarmName: '7' } };
  await answered(() => app.saveReminderFromUserSettings(decoded({ reminders: held }), true));
  expect(watch.settings.setAlarm?.[0]).toMatchObject([
    { position: '1', repeat: '1111100', alarmName: '7' },
    { position: '2', repeat: '0000011' },
  ]);
});
