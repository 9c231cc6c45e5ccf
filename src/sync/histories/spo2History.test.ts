/*
 * Runs the oxygen store against a simulated watch and backend, from the sync to the figures of a
 * day or week and the stored summary. Most tests open the store, let the watch tell a few fixed
 * samples, and then compare what the store answers with numbers worked out by hand. The later ones
 * disturb the backend's answers to see what a failed or late request leaves behind.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { apiV4 } from '@/core/backend/client';
import { Storage } from '@/core/storage';
import { crashReporting } from '@/platform/services/crashReporting';
import {
  backend,
  openHistory,
  posted,
  settled,
  setUpHistoryTests,
  signInNewUser,
  travelTo,
  watch,
} from '../../../test/historyTests';
import { pass } from '../../../test/time';
import { useSpo2HistoryContext } from './spo2History';

const KEY = 'useSpo2HistoryContext-monitoringSpo2HistoryResumeData';
const PATH = '/oxygenation_monitor';
const NOTHING = { mean: 0, min: 0, max: 0 };

const uploads = () =>
  posted<{ oxygenation_monitor: { registered_at: string }[] }>(PATH).map((body) => body.oxygenation_monitor);

async function openOxygen() {
  const { now, signOut } = await openHistory(useSpo2HistoryContext);
  const { actions } = now();
  return {
    ...actions,
    signOut,
    // Goes through `now()` at each call, because the state read at opening would not show later
    // changes.
    summary: () => now().data.dailySummary,
    sync: () => settled(actions.syncHistoryData('7')),
    /** A sync in which the watch holds just these samples, by their times in São Paulo. */
    syncOnly(samples: Record<string, number>) {
      // The watch's own answer is held back, so that the event below is the only one. The sync has
      // to start first: an event without a listener is lost.
      watch.staySilent();
      const sync = actions.syncHistoryData('7');
      // Each sample comes as a day entry of its own, even two of the same date. The upload
      // flattens the entries, so this makes no difference to the backend.
      const historyspo2 = Object.entries(samples).map(([time, spo2Value]) => ({
        date: time,
        items: [{ date: `${time}:00-03:00`, spo2Value }],
      }));
      DeviceEventEmitter.emit('history-spo2', { historyspo2 });
      return settled(sync);
    },
  };
}

/**
 * The week asked about below begins on Sunday, 20 December: the first sample misses it by ten
 * minutes, and the second falls on its very first moment.
 */
const SAMPLES = {
  '2026-12-19T23:50': 90,
  '2026-12-20T00:00': 99,
  '2026-12-22T08:10': 95,
  '2026-12-22T08:50': 98,
};

setUpHistoryTests();

it("uploads every sample, today's too, until the backend says that it holds them", async () => {
  const oxygen = await openOxygen();
  for (const _sync of [1, 2, 3]) await oxygen.sync();
  const [first = []] = uploads();
  // Three syncs make two uploads. The second learns that the backend holds the samples, the watch
  // then deletes them, and the third has nothing to send.
  expect(uploads()).toEqual([first, first]);
  expect(new Set(first.map(({ registered_at }) => registered_at.slice(0, 10))).size).toBe(7);
  expect(oxygen.summary()).toMatchObject({
    data: { datetime: '2026-12-23', provider: 'kovavesk' },
    timestamp: Date.parse(first.at(-1)?.registered_at ?? ''),
  });
});

it('sorts a day into hours and a week into days', async () => {
  const oxygen = await openOxygen();
  await oxygen.syncOnly(SAMPLES);
  const { items: hours, ...day } = await oxygen.getDailyHistory('7', '2026-12-22');
  // (95 + 98) / 2 is 96.5, unrounded for the day as a whole. The slot of eight o'clock below has
  // the same two samples, but rounds to 97.
  expect(day).toEqual({ mean: 96.5, min: 95, max: 98 });
  expect(hours.filter(({ max }) => max > 0)).toEqual([
    { date: new Date('2026-12-22T08:00'), mean: 97, min: 95, max: 98 },
  ]);

  const { items: days, ...week } = await oxygen.getWeeklyHistory('7', '2026-12-23');
  // The mean is taken over samples, not over days: (99 + 95 + 98) / 3. The 90 of the 19th stays
  // out.
  expect(week).toEqual({ mean: 292 / 3, min: 95, max: 99 });
  expect(days.map(({ mean }) => mean)).toEqual([99, 0, 97, 0, 0, 0, 0]);
  expect(days[0]?.date).toEqual(new Date('2026-12-20T00:00'));

  // The user's id plays no part in the question, so 0 is answered like any other. An empty day
  // still has its 24 slots.
  expect(await oxygen.getDailyHistory(0, '2026-12-21')).toMatchObject({
    ...NOTHING,
    items: Array(24).fill(NOTHING),
  });
});

it('sorts them by the clock of where the phone is now', async () => {
  const oxygen = await openOxygen();
  await oxygen.syncOnly(SAMPLES);
  await oxygen.getDailyHistory('7', '2026-12-19');
  travelTo('America/Los_Angeles');
  const { items } = await oxygen.getDailyHistory('7', '2026-12-19');
  // 23:50 and 00:00 in São Paulo are 18:50 and 19:00 in Los Angeles, both on the 19th. The day was
  // already asked about before the journey, so an answer kept from then would fail here.
  expect(items.slice(18, 20).map(({ mean }) => mean)).toEqual([90, 99]);

  // On this day clocks skip the second hour.
  const { items: shortDay } = await oxygen.getDailyHistory('7', '2026-03-08');
  // Eight hours counted on from midnight would end at nine on this day, so the slots have to be
  // set by the clock.
  expect(shortDay[8]?.date.getHours()).toBe(8);
});

it('asks about a past day once, and again after an upload', async () => {
  const oxygen = await openOxygen();
  const get = jest.spyOn(apiV4, 'get');
  await oxygen.getDailyHistory('7', '2026-12-22');
  await oxygen.getDailyHistory('7', '2026-12-22');
  expect(get.mock.calls.filter(([url]) => url.startsWith(PATH))).toHaveLength(1);
  // The upload empties the cache. Without that, the answer from before these samples would come
  // again.
  await oxygen.syncOnly(SAMPLES);
  expect((await oxygen.getDailyHistory('7', '2026-12-22')).max).toBe(98);
});

it('keeps the latest day for the next start, unless a sync is quicker, and for two months', async () => {
  const oxygen = await openOxygen();
  await oxygen.syncOnly(SAMPLES);
  const summary = oxygen.summary();
  expect(summary).toMatchObject({
    data: { spo2Data: [{ spo2Value: 95 }, { spo2Value: 98 }] },
    timestamp: Date.parse('2026-12-22T08:50'),
  });
  // A reset clears the summary in memory but not the stored one, which the next call brings back.
  act(oxygen.resetSpo2History);
  expect(oxygen.summary()).toBeNull();
  await act(oxygen.getCachedData);
  expect(oxygen.summary()).toEqual(summary);

  // The stored copy is made to differ, to show that it doesn't replace a summary already held.
  await Storage.storeJsonData(KEY, { ...summary, timestamp: 0 });
  await act(oxygen.getCachedData);
  expect(oxygen.summary()).toEqual(summary);

  await signInNewUser();
  // Seen from 23 December, two months reach back to the start of 23 October. This sample is ten
  // minutes too old, so there is no summary, and the stored one goes too.
  await oxygen.syncOnly({ '2026-10-22T23:50': 97 });
  expect([oxygen.summary(), await Storage.getData(KEY)]).toEqual([null, null]);
});

it('starts without a summary that it cannot read', async () => {
  const oxygen = await openOxygen();
  await Storage.storeData(KEY, '{');
  await act(oxygen.getCachedData);
  expect(oxygen.summary()).toBeNull();
});

it('fails with its upload, reports that and reloads nothing', async () => {
  const oxygen = await openOxygen();
  const report = jest.spyOn(crashReporting, 'recordError');
  const title = 'Serviço indisponível no momento.';
  backend.disturb({ path: PATH, status: 500 });
  await expect(oxygen.sync()).rejects.toEqual({ title });
  expect(report.mock.calls).toEqual([[new Error(title), 'Erro ao sincronizar Spo2!']]);

  backend.disturb({ path: PATH, answerLost: true });
  await expect(oxygen.sync()).rejects.toBeUndefined();
  expect(oxygen.summary()).toBeNull();
});

it('keeps its summary when the reload fails', async () => {
  const oxygen = await openOxygen();
  await oxygen.syncOnly(SAMPLES);
  // The sync below has no samples and sends no upload, so this failure meets the reload.
  backend.disturb({ path: PATH, status: 500 });
  await oxygen.syncOnly({});
  expect(oxygen.summary()?.data.datetime).toBe('2026-12-22');
});

it('ends before its reload, which leaves nothing when its user has left', async () => {
  const oxygen = await openOxygen();
  // The first entry changes nothing and is used up by the upload, so that the delay of the second
  // falls on the reload.
  backend.disturb({ path: PATH });
  backend.disturb({ path: PATH, delay: 3000 });
  const ended = jest.fn();
  oxygen.syncHistoryData('7').then(ended);
  await pass(1000);
  expect(ended).toHaveBeenCalled();
  await oxygen.signOut();
  await pass(5000);
  expect(oxygen.summary()).toBeNull();
  expect((await AsyncStorage.getAllKeys()).join()).not.toContain(KEY);
});
