import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import type { Alarm } from '@/core/alarm';
import { sleep } from '@/core/async';
import { Api } from '@/core/backend/Api';
import { apiV4 } from '@/core/backend/client';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { Storage } from '@/core/storage';
import { answered, SECOND } from '../../test/time';
import { UserSettingsStoreProvider, useUserSettingsContext } from './userSettings';

const openStore = () =>
  renderHook(useUserSettingsContext, { wrapper: UserSettingsStoreProvider }).result.current.actions;

const onBackend = () => Api.WatchSettings.getWatchSettings();

const READ = { path: '/user/settings', method: 'GET' };
const SAVE = { ...READ, method: 'POST' };

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.useRealTimers();
  backend.recover();
  await Storage.clearStorage();
  await Api.Login.signIn('demo@orvalen.example', 'Orvalen2026');
  await Api.WatchSettings.updateWatchSettings({ steps_goal: 7000 });
});

it('adds a setting to those that were never read in this run', async () => {
  await openStore().setGestureEnabledInUserSettings(false);
  expect(await onBackend()).toMatchObject({ steps_goal: 7000, gesture_action: false });
});

it("changes nothing of what the user's other phone has set since", async () => {
  const { getUserSettings, setScreenTimeInUserSettings } = openStore();
  await getUserSettings();
  await Api.WatchSettings.updateWatchSettings({ steps_goal: 9000, find_phone: false });
  await act(() => setScreenTimeInUserSettings(20));
  const saved = { steps_goal: 9000, find_phone: false, screen_time: 20 };
  expect([await onBackend(), await getUserSettings()]).toEqual([saved, saved]);
});

const alarm = (hour: number) => ({ enable: 1, hour, minute: 0, repeat: '0000000', type: 0, position: '1' });
const hoursOf = (settings: UserSettings) => Object.values(settings.reminders ?? []).map(({ hour }) => hour);
const card = (id: number, isEnabled = true) => ({ id, isEnabled });

it.each<[string, UserSettings, UserSettings, UserSettings, UserSettings]>([
  [
    'alarms',
    { reminders: [alarm(6), alarm(7)] },
    { reminders: [alarm(7), alarm(8)] },
    { reminders: [alarm(6), alarm(7), alarm(22)] },
    { reminders: [alarm(7), { ...alarm(8), position: '2' }, { ...alarm(22), position: '3' }] },
  ],
  [
    'home cards',
    { highlights_card_order: [card(1), card(2), card(3)] },
    { highlights_card_order: [card(1), card(2, false), card(3)] },
    { highlights_card_order: [card(3), card(2), card(1, false), card(9)] },
    { highlights_card_order: [card(3), card(2, false), card(1, false), card(9)] },
  ],
  [
    'favourite faces',
    { favorite_wf_list: { vesk: ['1', '2'] } },
    { favorite_wf_list: { vesk: ['2', '3'] } },
    { favorite_wf_list: { vesk: ['1', '2', '4'], tarn: ['9'] } },
    { favorite_wf_list: { vesk: ['2', '3', '4'], tarn: ['9'] } },
  ],
  [
    'notifications',
    { watch_notifications: { ALL_APPS: false, SMS: true, CALLS: false } },
    { watch_notifications: { ALL_APPS: true, SMS: true, CALLS: true } },
    { watch_notifications: { ALL_APPS: false, SMS: false, CALLS: false, Uber: true } },
    { watch_notifications: { ALL_APPS: false, SMS: false, CALLS: true, Uber: true } },
  ],
  [
    'a date',
    {
      menstrual_cycle: { lastMenstrualPeriodDay: 5, lastMenstrualPeriodMonth: 1, reminderHour: 20 } as never,
    },
    {
      menstrual_cycle: { lastMenstrualPeriodDay: 7, lastMenstrualPeriodMonth: 1, reminderHour: 20 } as never,
    },
    {
      menstrual_cycle: { lastMenstrualPeriodDay: 28, lastMenstrualPeriodMonth: 2, reminderHour: 9 } as never,
    },
    { menstrual_cycle: { lastMenstrualPeriodDay: 7, lastMenstrualPeriodMonth: 1, reminderHour: 9 } as never },
  ],
])('saves of %s only what its user has changed', async (_, seen, wanted, onAccount, saved) => {
  await Api.WatchSettings.updateWatchSettings(seen);
  const { renewUserSettings, setMultipleItemsInUserSettings } = openStore();
  await act(renewUserSettings);
  await Api.WatchSettings.updateWatchSettings(onAccount);
  await act(() => setMultipleItemsInUserSettings(wanted));
  expect(await onBackend()).toEqual(saved);
});

it('ends where its user has left a switch that he pressed twice', async () => {
  const on = { watch_notifications: { SMS: true }, gesture_action: true };
  const off = { watch_notifications: { SMS: false }, gesture_action: false };
  await Api.WatchSettings.updateWatchSettings(on);
  const { renewUserSettings, setMultipleItemsInUserSettings: save } = openStore();
  await act(renewUserSettings);
  await act(() => Promise.all([save(off), save(on)]));
  expect(await onBackend()).toEqual(on);
});

it('removes nothing of a list that this phone has never read', async () => {
  await Api.WatchSettings.updateWatchSettings({ reminders: [alarm(6)] });
  const { setRemindersInUserSettings } = openStore();
  await act(() => setRemindersInUserSettings([alarm(8)]));
  expect(hoursOf(await onBackend())).toEqual([8, 6]);
});

it.each([
  ['a 404', () => backend.disturb({ path: '/user/settings', status: 404 })],
  ['{}', () => jest.spyOn(apiV4, 'get').mockResolvedValueOnce({ status: 200, data: {} })],
  ['[]', () => jest.spyOn(apiV4, 'get').mockResolvedValueOnce({ status: 200, data: [] })],
])('goes on from what the phone knows when it is answered %s', async (_, disturb) => {
  const { renewUserSettings, setScreenTimeInUserSettings } = openStore();
  await act(renewUserSettings);
  disturb();
  await act(() => setScreenTimeInUserSettings(20));
  expect(await onBackend()).toEqual({ steps_goal: 7000, screen_time: 20 });
});

it("keeps the switches of apps that only the user's other phone has", async () => {
  const { setNotificationsInUserSettings, oweUserSettings, payOwedUserSettings } = openStore();
  const switchesOnBackend = async () => (await onBackend()).watch_notifications;
  await Api.WatchSettings.updateWatchSettings({ watch_notifications: { CALLS: true, Telegram: false } });
  await setNotificationsInUserSettings({ ALL_APPS: true, CALLS: true, Uber: true });
  const both = { ALL_APPS: false, CALLS: true, Telegram: false, Uber: true };
  expect(await switchesOnBackend()).toEqual(both);
  await oweUserSettings({ watch_notifications: { ALL_APPS: false, CALLS: false, Uber: true } });
  await act(payOwedUserSettings);
  expect(await switchesOnBackend()).toEqual({ ...both, CALLS: false });
});

it('owes the account only what its user has changed of a setting', async () => {
  const { renewUserSettings, oweUserSettings, payOwedUserSettings } = openStore();
  const sports = { plates: [1, 2], paired_model: 'Kova Vesk' };
  await Api.WatchSettings.updateWatchSettings({
    watch_notifications: { SMS: false, CALLS: false },
    exercise_change: sports,
  });
  await act(renewUserSettings);
  const ofOther = { plates: [3], paired_model: 'Kova Vesk' };
  await Api.WatchSettings.updateWatchSettings({
    watch_notifications: { SMS: true, CALLS: false },
    exercise_change: ofOther,
  });
  await oweUserSettings({ watch_notifications: { SMS: false, CALLS: true }, exercise_change: sports });
  await act(payOwedUserSettings);
  expect(await onBackend()).toEqual({
    watch_notifications: { SMS: true, CALLS: true },
    exercise_change: ofOther,
  });
});

it('still owes a switch when another one was changed elsewhere after a first try', async () => {
  const { renewUserSettings, oweUserSettings, payOwedUserSettings } = openStore();
  await Api.WatchSettings.updateWatchSettings({ watch_notifications: { SMS: false, CALLS: false } });
  await act(renewUserSettings);
  await oweUserSettings({ watch_notifications: { SMS: true, CALLS: false } });
  backend.disturb({ ...SAVE, status: 500 });
  await act(() => payOwedUserSettings().catch(() => {}));
  await Api.WatchSettings.updateWatchSettings({ watch_notifications: { SMS: false, CALLS: true } });
  await act(payOwedUserSettings);
  expect(await onBackend()).toEqual({ watch_notifications: { SMS: true, CALLS: true } });
});

it('saves nothing while the other settings can not be read', async () => {
  const { setGestureEnabledInUserSettings, getUserSettings } = openStore();
  backend.disturb({ path: '/user/settings', status: 500 });
  await expect(setGestureEnabledInUserSettings(false)).rejects.toBe('Serviço indisponível no momento.');
  expect(await getUserSettings()).toMatchObject({ steps_goal: 7000 });
});

it('saves nothing over settings that were answered empty', async () => {
  const { setGestureEnabledInUserSettings } = openStore();
  jest.spyOn(apiV4, 'get').mockResolvedValueOnce({ status: 200, data: '' });
  await expect(setGestureEnabledInUserSettings(false)).rejects.toBeUndefined();
  expect(await onBackend()).toEqual({ steps_goal: 7000 });
});

it('keeps every change of saves that overlap, but for the one that fails', async () => {
  const { getUserSettings, ...actions } = openStore();
  await getUserSettings();
  backend.disturb({ ...SAVE, delay: 30 });
  backend.disturb({ ...SAVE, status: 500 });
  const outcomes = await Promise.allSettled([
    actions.setGestureEnabledInUserSettings(false),
    actions.setFindPhoneInUserSettings(false),
    actions.setScreenTimeInUserSettings(20),
  ]);
  expect(outcomes.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
  const saved = await onBackend();
  expect(saved).toMatchObject({ gesture_action: false, screen_time: 20 });
  expect(saved).not.toMatchObject({ find_phone: false });
});

it('remembers nothing of a change that the backend refused', async () => {
  const { getUserSettings, setScreenTimeInUserSettings } = openStore();
  await setScreenTimeInUserSettings(20);
  backend.disturb({ path: '/user/settings', status: 500 });
  await setScreenTimeInUserSettings(30).catch(() => {});
  expect(await getUserSettings()).toMatchObject({ screen_time: 20 });
});

describe('alarms whose save got no answer', () => {
  const isDone = (save: () => Promise<unknown>) =>
    act(() =>
      save().then(
        () => true,
        () => false,
      ),
    );
  const inOrder = (hours: number[]) => hours.toSorted((one, other) => one - other);
  const CHANGED = [10, 22, 5];

  it.each<[string, { arrives: boolean; isAsked: boolean; onOtherPhone?: number[] }, number[], number[]]>([
    ['he changes it again', { arrives: true, isAsked: true }, CHANGED, [5, 10, 22]],
    ['the same without a net at first', { arrives: true, isAsked: false }, CHANGED, [5, 10, 22]],
    ['he tries the same again', { arrives: true, isAsked: false }, [8, 22, 5], [5, 8, 22]],
    ['he deletes another one', { arrives: true, isAsked: false }, [7, 5], [5, 7]],
    [
      'the other phone adds the same',
      { arrives: false, isAsked: false, onOtherPhone: [7, 8, 22, 5] },
      [7, 22, 5, 6],
      [5, 6, 7, 8, 22],
    ],
    [
      'the other phone changes the same',
      { arrives: false, isAsked: true, onOtherPhone: [8, 22, 5] },
      [7, 22, 5, 6],
      [5, 6, 8, 22],
    ],
  ])(
    'become what their users make of them: %s',
    async (_, { arrives, isAsked, onOtherPhone }, wanted, left) => {
      const { result } = renderHook(useUserSettingsContext, { wrapper: UserSettingsStoreProvider });
      const { getUserSettings, setRemindersInUserSettings } = result.current.actions;
      const shown = () => Object.values(result.current.data.userSettings?.reminders ?? {}) as Alarm[];
      const hold = (hours: number[]) =>
        Api.WatchSettings.updateWatchSettings({ reminders: hours.map(alarm) });
      const save = (hours: number[]) => isDone(() => setRemindersInUserSettings(hours.map(alarm), shown()));
      await hold([7, 22]);
      await act(() => getUserSettings());
      await hold([7, 22, 5]);

      backend.disturb({ ...SAVE, [arrives ? 'answerLost' : 'lost']: true });
      backend.disturb({ ...READ, delay: 1 });
      if (!isAsked) backend.disturb({ ...READ, lost: true });
      expect(await save([8, 22])).toBe(arrives && isAsked);
      backend.recover();
      expect(inOrder(shown().map(({ hour }) => hour))).toEqual([5, arrives && isAsked ? 8 : 7, 22]);

      if (onOtherPhone) await hold(onOtherPhone);
      expect(await save(wanted)).toBe(true);
      expect(inOrder(hoursOf(await onBackend()))).toEqual(left);
    },
  );

  it('are saved as they were changed while that save was under way', async () => {
    await Api.WatchSettings.updateWatchSettings({ reminders: [alarm(7), alarm(22)] });
    const { renewUserSettings, setRemindersInUserSettings: save } = openStore();
    await act(renewUserSettings);
    await Api.WatchSettings.updateWatchSettings({ reminders: [alarm(7), alarm(22), alarm(5)] });
    backend.disturb({ ...SAVE, lost: true });
    await act(() =>
      Promise.allSettled([
        save([alarm(8), alarm(22)], [alarm(7), alarm(22)]),
        save([alarm(9), alarm(22)], [alarm(8), alarm(22)]),
      ]),
    );
    expect(inOrder(hoursOf(await onBackend()))).toEqual([5, 9, 22]);
  });

  it('are not told as deleted where the account still has them at the time that they were changed to', async () => {
    await Api.WatchSettings.updateWatchSettings({ reminders: [alarm(6), alarm(7)] });
    const { renewUserSettings, setRemindersInUserSettings } = openStore();
    await act(renewUserSettings);
    const save = (...hours: number[]) =>
      isDone(() => setRemindersInUserSettings(hours.map(alarm), [alarm(6), alarm(7)]));
    backend.disturb({ ...SAVE, answerLost: true });
    backend.disturb(READ);
    backend.disturb({ ...READ, lost: true });
    expect(await save(6, 8)).toBe(false);
    backend.disturb({ ...SAVE, lost: true });
    expect(await save(6)).toBe(false);
  });
});

/** The store of a phone that knows these settings. From here on time passes only when it is told to. */
async function openKnowing(settings: UserSettings) {
  jest.useFakeTimers();
  await Api.WatchSettings.updateWatchSettings(settings);
  const actions = openStore();
  await answered(actions.renewUserSettings);
  return actions;
}

it.each<[string, object[], boolean]>([
  ['after the first got lost', [{ lost: true }, {}], true],
  ['as the first arrives', [{ delay: 8 * SECOND }, { delay: 5 * SECOND, lost: true }], false],
  ['before the first arrives', [{ delay: 12 * SECOND }, { lost: true }], false],
  ['before the first arrives, after another one', [{ delay: 12 * SECOND }, {}, { lost: true }], false],
])('tells the truth of a change that turns another back: %s', async (_, faults, isSaved) => {
  const actions = await openKnowing({ gesture_action: true });
  for (const fault of faults) backend.disturb({ ...SAVE, ...fault });
  const saves = () => [
    actions.setGestureEnabledInUserSettings(false),
    ...faults.slice(1, -1).map(() => actions.setScreenTimeInUserSettings(20)),
    actions.setGestureEnabledInUserSettings(true),
  ];
  const outcomes = await answered(() => Promise.allSettled<unknown>(saves()), 20 * SECOND);
  expect(outcomes?.at(-1)?.status).toBe(isSaved ? 'fulfilled' : 'rejected');
  expect((await onBackend()).gesture_action).toBe(isSaved);
});

it('saves a change that failed and is made again while another one is on its way', async () => {
  const actions = await openKnowing({ gesture_action: true });
  for (const fault of [{ lost: true }, { delay: 3 * SECOND }]) backend.disturb({ ...SAVE, ...fault });
  await answered(() => {
    actions.setGestureEnabledInUserSettings(false).catch(() => {});
    actions.setFindPhoneInUserSettings(false);
  });
  await answered(() => actions.setGestureEnabledInUserSettings(false), 5 * SECOND);
  expect(await onBackend()).toEqual({ gesture_action: false, find_phone: false });
});

it("undoes nothing of another phone's with a change that is made while one is on its way", async () => {
  const favorites = (...ids: string[]) => ({ favorite_wf_list: { vesk: ids } });
  const { setFavoriteWfListInUserSettings: save } = await openKnowing(favorites('1'));
  await Api.WatchSettings.updateWatchSettings(favorites('1', '9'));
  backend.disturb({ ...SAVE, delay: 3 * SECOND });
  await answered(() => void save(['1', '2'], 'vesk'));
  await answered(() => save(['1', '2', '3'], 'vesk'), 5 * SECOND);
  expect(await onBackend()).toEqual(favorites('1', '2', '3', '9'));
});

it('takes a change for saved that the account holds beside what another phone has changed since', async () => {
  const { renewUserSettings, setGestureEnabledInUserSettings, getUserSettings } = openStore();
  await act(renewUserSettings);
  backend.disturb({ ...SAVE, answerLost: true });
  backend.disturb(READ);
  backend.disturb({
    ...READ,
    changed: (held) => ({ ...Object(held), steps_goal: '9000' }),
  });
  await act(() => setGestureEnabledInUserSettings(false));
  expect(await getUserSettings()).toEqual({ steps_goal: 9000, gesture_action: false });
});

it('undoes nothing that was saved while the storage was full, not even after a restart', async () => {
  const { getUserSettings, setScreenTimeInUserSettings } = openStore();
  await getUserSettings();
  const write = jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('disk full'));
  await setScreenTimeInUserSettings(20);
  expect(await getUserSettings()).toMatchObject({ screen_time: 20 });
  write.mockRestore();
  const { setFindPhoneInUserSettings } = openStore();
  await act(() => setFindPhoneInUserSettings(false));
  expect(await onBackend()).toMatchObject({ screen_time: 20, find_phone: false });
});

it('leaves no trace of saves that a sign-out overtakes', async () => {
  const { getUserSettings, resetUserSettings, ...actions } = openStore();
  await getUserSettings();
  const post = jest.spyOn(apiV4, 'post');
  const saves = Promise.allSettled([
    actions.setScreenTimeInUserSettings(20),
    actions.setFindPhoneInUserSettings(false),
  ]);
  while (post.mock.calls.length === 0) await null;
  act(resetUserSettings);
  await saves;
  expect(post).toHaveBeenCalledTimes(1);
  expect(await Storage.getData('watchsettings')).toBeNull();
});

it('hands nobody the settings of a user who signed out while they were read', async () => {
  const { getUserSettings, resetUserSettings } = openStore();
  const get = jest.spyOn(apiV4, 'get');
  const settings = getUserSettings();
  while (get.mock.calls.length === 0) await null;
  act(resetUserSettings);
  await expect(settings).rejects.toBeUndefined();
});

it('posts and reads each kind of value in its own form', async () => {
  const document: UserSettings = {
    steps_goal: 5000,
    gesture_action: false,
    is_am_pm: null,
    automatic_not_disturb: { onOff: true },
    reminders: [],
    screen_time: null,
  };
  const post = jest.spyOn(apiV4, 'post');
  await Api.WatchSettings.updateWatchSettings(document);
  expect(JSON.parse(JSON.stringify(post.mock.lastCall?.[1]))).toEqual({
    steps_goal: '5000',
    gesture_action: false,
    is_am_pm: null,
    automatic_not_disturb: '{"onOff":true}',
    reminders: '[]',
  });
  jest.spyOn(apiV4, 'get').mockResolvedValue({
    data: { a: '12', b: 'celular', c: '["07"]', d: ['07', 'x'], e: '"07"' },
  });
  expect(await onBackend()).toEqual({ a: 12, b: 'celular', c: ['07'], d: { 0: '07', 1: 'x' }, e: '07' });
});

it('sends back what nobody touched as it came, also after a restart', async () => {
  const untouched = {
    version: '1.10',
    id: '12345678901234567891',
    word: 'null',
    switched: 'true',
    record: '{ "id": 12345678901234567891 }',
  };
  await apiV4.post('/user/settings', { ...untouched, screen_time: '5.0' });
  for (const seconds of [20, 10]) {
    const { setScreenTimeInUserSettings } = openStore();
    await act(() => setScreenTimeInUserSettings(seconds));
    expect(await Api.WatchSettings.getWireSettings()).toEqual({ ...untouched, screen_time: String(seconds) });
  }
});

it('gives an account what every one must have, also in place of 0 or nothing, and not in place of a choice', async () => {
  await Api.WatchSettings.updateWatchSettings({ screen_time: 0, distance_unit: 'miles' });
  const { completeUserSettings } = openStore();
  await act(() => completeUserSettings({ screen_time: 5, distance_unit: 'km' }));
  expect(await onBackend()).toMatchObject({ screen_time: 5, distance_unit: 'miles' });
});

it('tells a user without a speedometer from one whose speedometer is out of reach', async () => {
  const { getSpeedometer, patchSpeedometer } = openStore();
  expect(await getSpeedometer()).toEqual({ read: true });
  backend.disturb({ path: '/user/speedometer', lost: true, times: 2 });
  expect(await getSpeedometer()).toEqual({ read: false });
  expect(await patchSpeedometer(['bpm'])).toBe(false);
  expect(await act(() => patchSpeedometer(['bpm']))).toBe(true);
  expect(await act(getSpeedometer)).toEqual({ read: true, speedometer: ['bpm'] });
});

it('forgets no new speedometer over a late answer about the old one', async () => {
  const { result } = renderHook(useUserSettingsContext, { wrapper: UserSettingsStoreProvider });
  const { getSpeedometer, patchSpeedometer } = result.current.actions;
  jest
    .spyOn(apiV4, 'get')
    .mockImplementationOnce(() => sleep(30).then(() => ({ data: { speedometer: ['bpm'] } })));
  await act(() => Promise.all([getSpeedometer(), patchSpeedometer(['calories'])]));
  expect(result.current.data.speedometer).toEqual(['calories']);
});
