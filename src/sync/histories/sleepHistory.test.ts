import { figure, recordOf } from '@/bridge/shape';
import { apiV4 } from '@/core/backend/client';
import { Logger } from '@/core/logger';
import { Storage } from '@/core/storage';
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
import { useSleepHistoryContext } from './sleepHistory';

const [YESTERDAY, TODAY] = ['2026-12-22', '2026-12-23'];
const HELD_BACK_ID = '00000000-0000-0000-0000-000000000000';
const HOUR = 60 * 60 * 1000;

type Upload = { disable_one_day_rule: boolean; sleep_monitor: { registered_at: string }[] };

/** The days of the month in each upload. */
const uploaded = () =>
  posted<Upload>('/sleep_monitor').map(({ sleep_monitor }) =>
    sleep_monitor.map(({ registered_at }) => new Date(registered_at).getDate()),
  );

async function openSleep() {
  const { now, signOut } = await openHistory(useSleepHistoryContext);
  const { actions } = now();
  return {
    ...actions,
    signOut,
    sync: () => settled(actions.syncHistoryData()),
    nightOf: async (day: string) => (await actions.getDailyHistory(day)).chartData[0],
  };
}

async function openSynced() {
  const sleep = await openSleep();
  await sleep.sync();
  return sleep;
}

setUpHistoryTests();

describe('a sync', () => {
  it("uploads every night but today's, until the backend says that it holds them", async () => {
    const sleep = await openSynced();
    await sleep.sync();
    await sleep.sync();
    const earlier = [17, 18, 19, 20, 21, 22];
    expect(uploaded()).toEqual([earlier, earlier]);
    expect(posted('/sleep_monitor')[0]).toMatchObject({ disable_one_day_rule: false });

    await pass(12 * HOUR);
    await sleep.sync();
    expect(uploaded().at(-1)).toEqual([23]);
  });

  it('fails with its upload, and sends the nights again', async () => {
    const sleep = await openSleep();
    backend.disturb({ path: '/sleep_monitor', status: 500 });
    await expect(sleep.sync()).rejects.toBeTruthy();
    expect(await sleep.nightOf(YESTERDAY)).toBeUndefined();
    await sleep.sync();
    expect((await sleep.nightOf(YESTERDAY))?.totalSleepTime).toBeGreaterThan(0);
  });

  it("fails with a silent watch, and keeps today's night", async () => {
    const sleep = await openSynced();
    const logged = jest.spyOn(Logger, 'error');
    watch.staySilent();
    await expect(sleep.sync()).rejects.toThrow('Timeout Error: getDataFromWatch - history-sleep');
    expect(logged).toHaveBeenCalledWith('Erro o recuperar dados de sono do relógio', expect.any(Error));
    expect((await sleep.nightOf(TODAY))?.id).toBe(HELD_BACK_ID);
  });

  it('knows from its stages when a night began, where the backend tells nothing else', async () => {
    const sleep = await openSynced();
    const night = await sleep.nightOf(TODAY);
    backend.disturb({
      path: '/sleep_monitor_by_range',
      changed: (answer) =>
        JSON.parse(JSON.stringify(answer), (name, value) =>
          /^sleep_|_range_model$/.test(name) && name !== 'sleep_type' ? null : value,
        ),
    });
    expect(await sleep.nightOf(TODAY)).toEqual(night);
  });

  it("holds today's night back also after a journey to the west", async () => {
    const sleep = await openSynced();
    travelTo('Pacific/Pago_Pago');
    await sleep.sync();
    expect(posted<Upload>('/sleep_monitor').map((body) => body.sleep_monitor.length)).toEqual([6, 6]);
  });

  it('gives the next user nothing of what the watch answers late', async () => {
    const sleep = await openSynced();
    const sync = sleep.syncHistoryData();
    await signInNewUser();
    await expect(settled(sync)).rejects.toThrow();
    expect(uploaded()).toHaveLength(1);
  });

  it.each([
    ['the watch', 0],
    ['its upload', 1000],
  ])('reports no fault when its user leaves while it waits for %s', async (_, after) => {
    const sleep = await openSleep();
    const logged = jest.spyOn(Logger, 'error').mockClear();
    backend.disturb({ path: '/sleep_monitor', delay: 3000 });
    const ended = Promise.allSettled([sleep.syncHistoryData()]);
    await pass(after);
    await signInNewUser();
    await settled(ended);
    expect(logged).not.toHaveBeenCalled();
  });
});

describe('the periods', () => {
  it("have today's night in them, with its stages and its breathing", async () => {
    const sleep = await openSynced();
    const day = await sleep.getDailyHistory(TODAY);
    const stages = new Map(day.chartData[0]?.records.map((stage) => [stage.sleepType, stage.sleepColor]));
    expect(Object.fromEntries(stages)).toMatchObject({ 2: '#0CF4F1', 3: '#242C2C', 4: '#0070AF' });
    expect(day.totalSleepTime).toBe(day.totalLightSleepTime + day.totalDeepSleepTime + day.totalRemSleepTime);

    const breathing = await sleep.getDailyRespiratoryRateHistory(TODAY);
    expect(breathing).toEqual(day.respiratoryRateMonitorsByRangeModel);
    expect(breathing.min).toBeGreaterThan(0);
    expect(breathing.mean).toBeGreaterThan(breathing.min);
    expect(breathing.max).toBeGreaterThan(breathing.mean);

    const week = await sleep.getWeeklyHistory(TODAY);
    expect(week.chartData.map(({ totalSleepTime }) => Math.sign(totalSleepTime))).toEqual([
      1, 1, 1, 1, 0, 0, 0,
    ]);
    expect((await sleep.getMonthlyHistory(TODAY)).chartData[22]?.id).toBe(HELD_BACK_ID);
    expect((await sleep.getWeeklyRespiratoryRateHistory(TODAY)).chartData).toHaveLength(7);
    expect((await sleep.getMonthlyRespiratoryRateHistory(TODAY)).chartData).toHaveLength(31);
  });

  it('have no heart rate whose time cannot be read', async () => {
    const sleep = await openSleep();
    const heart_rate_chart_data = ['', 'noite', null, `${TODAY}T02:00:00`].map((start_date) => ({
      start_date,
    }));
    jest.spyOn(apiV4, 'post').mockResolvedValueOnce({ data: { heart_rate_chart_data } });
    const { heartRateChartData } = await sleep.getDailyHistory(TODAY);
    expect(heartRateChartData.map(({ startDate }) => startDate)).toEqual([`${TODAY}T02:00:00`]);
  });

  it('that are over are asked once, without what is held back', async () => {
    const sleep = await openSynced();
    for (const _time of [1, 2]) {
      await sleep.getDailyHistory(YESTERDAY);
      await sleep.getDailyRespiratoryRateHistory(YESTERDAY);
    }
    for (const path of ['/sleep_monitor_by_range', '/sleep_respiratory_rate_by_range'])
      expect(posted(path)).toStrictEqual([{ start: YESTERDAY, range_type: 1, timezone_offset: -3 }]);
  });

  it('keep the held-back night under its day after midnight', async () => {
    const sleep = await openSynced();
    const both = () => Promise.all([sleep.nightOf(TODAY), sleep.getDailyRespiratoryRateHistory(TODAY)]);
    const before = await both();
    await pass(9 * HOUR);
    expect(await both()).toEqual(before);
    expect(await sleep.nightOf('2026-12-24')).toBeUndefined();
  });

  it.each([
    ['with its rating', 0],
    ['after midnight', 10],
  ])('are asked without a night that has gone up %s', async (_, hours) => {
    const sleep = await openSynced();
    if (hours === 0) await sleep.updateSleepRatingDaily(HELD_BACK_ID, 2, TODAY);
    await pass(hours * HOUR);
    await sleep.sync();
    jest.mocked(apiV4.post).mockClear();
    expect((await sleep.nightOf(TODAY))?.id).not.toBe(HELD_BACK_ID);
    await sleep.getDailyRespiratoryRateHistory(TODAY);
    for (const path of ['/sleep_monitor_by_range', '/sleep_respiratory_rate_by_range'])
      expect(posted(path)).toStrictEqual([{ start: TODAY, range_type: 1, timezone_offset: -3 }]);
  });

  it('show the next user nothing of the last one', async () => {
    const sleep = await openSynced();
    await sleep.getDailyHistory(YESTERDAY);
    await sleep.signOut();
    await signInNewUser();
    expect([await sleep.nightOf(YESTERDAY), await sleep.nightOf(TODAY)]).toEqual([undefined, undefined]);
  });
});

describe('a rating', () => {
  it("takes today's night up with it", async () => {
    const sleep = await openSynced();
    const put = jest.spyOn(apiV4, 'put');
    await sleep.updateSleepRatingDaily(HELD_BACK_ID, 2, TODAY);
    expect(posted('/sleep_monitor').at(-1)).toMatchObject({
      disable_one_day_rule: true,
      sleep_monitor: [{ rating: 2 }],
    });
    expect(put).not.toHaveBeenCalled();
    const night = await sleep.nightOf(TODAY);
    expect(night?.rating).toBe(2);
    expect(night?.id).not.toBe(HELD_BACK_ID);
  });

  it('can be changed on the screen that gave it', async () => {
    const sleep = await openSynced();
    await sleep.updateSleepRatingDaily(HELD_BACK_ID, 2, TODAY);
    await sleep.updateSleepRatingDaily(HELD_BACK_ID, 3, TODAY);
    expect((await sleep.getWeeklyHistory(TODAY)).chartData[3]?.rating).toBe(3);
  });

  it.each([
    [TODAY, '/sleep_monitor'],
    [YESTERDAY, '/sleep/rating'],
  ])('of %s is not overwritten by a slower one before it', async (day, path) => {
    const sleep = await openSynced();
    const id = (await sleep.nightOf(day))?.id ?? '';
    backend.disturb({ path, delay: 3000 });
    await settled(Promise.all([2, 3].map((rating) => sleep.updateSleepRatingDaily(id, rating, day))));
    expect((await sleep.nightOf(day))?.rating).toBe(3);
  });

  it("that waits for the one before it doesn't go up as the next user's", async () => {
    const sleep = await openSynced();
    backend.disturb({ path: '/sleep_monitor', delay: 3000 });
    const ended = Promise.allSettled(
      [2, 3].map((rating) => sleep.updateSleepRatingDaily(HELD_BACK_ID, rating, TODAY)),
    );
    await pass(1000);
    await sleep.signOut();
    await signInNewUser();
    await settled(ended);
    expect(await sleep.nightOf(TODAY)).toBeUndefined();
  });

  it('reaches its night also when it is given after midnight', async () => {
    const sleep = await openSynced();
    await pass(9 * HOUR);
    await sleep.updateSleepRatingDaily(HELD_BACK_ID, 1, TODAY);
    expect((await sleep.nightOf(TODAY))?.rating).toBe(1);
  });

  it("reaches its night from a screen that was opened before the next morning's sync", async () => {
    const sleep = await openSynced();
    await pass(18 * HOUR);
    await sleep.sync();
    await sleep.updateSleepRatingDaily(HELD_BACK_ID, 1, TODAY);
    const week = await sleep.getWeeklyHistory(TODAY);
    expect(week.chartData.slice(3, 5).map(({ rating }) => rating)).toEqual([1, undefined]);
  });

  it('fails with its upload, and goes up with its night on a later day, past a restart too', async () => {
    let sleep = await openSynced();
    backend.disturb({ path: '/sleep_monitor', status: 500 });
    await expect(sleep.updateSleepRatingDaily(HELD_BACK_ID, 3, TODAY)).rejects.toThrow('indisponível');
    await sleep.sync();
    expect(await sleep.nightOf(TODAY)).toMatchObject({ id: HELD_BACK_ID, rating: 3 });

    sleep = await openSleep();
    await settled(Promise.resolve(sleep.loadCachedData()));
    expect(await sleep.nightOf(TODAY)).toMatchObject({ id: HELD_BACK_ID, rating: 3 });

    await pass(24 * HOUR);
    await sleep.sync();
    const week = await sleep.getWeeklyHistory(TODAY);
    expect(week.chartData.slice(2, 5).map(({ rating }) => rating)).toEqual([undefined, 3, undefined]);
  });

  it('stays on the phone only until the backend says that it holds its night', async () => {
    const sleep = await openSynced();
    const kept = () => Storage.getJsonData('useSleepHistoryContext-keptRatings', recordOf(figure));
    await sleep.updateSleepRatingDaily(HELD_BACK_ID, 3, TODAY);
    expect(Object.values((await kept()) ?? {})).toEqual([3]);
    await pass(24 * HOUR);
    await sleep.sync();
    expect(await kept()).toEqual({});
    expect((await sleep.nightOf(TODAY))?.rating).toBe(3);
  });

  it.each([
    ['arrives', {}, 2],
    ['arrives unanswered', { answerLost: true }, 2],
    ['is refused', { status: 500 }, undefined],
  ])('of an earlier night shows at once, and as the backend has it when it %s', async (_, fault, kept) => {
    const sleep = await openSynced();
    const id = (await sleep.nightOf(YESTERDAY))?.id ?? '';
    backend.disturb({ path: '/sleep/rating', delay: 1000, ...fault });
    const outcome = Promise.allSettled([sleep.updateSleepRatingDaily(id, 2, YESTERDAY)]);
    expect((await sleep.nightOf(YESTERDAY))?.rating).toBe(2);
    const [{ status }] = await settled(outcome);
    expect(status).toBe(Object.keys(fault).length > 0 ? 'rejected' : 'fulfilled');
    expect((await sleep.nightOf(YESTERDAY))?.rating).toBe(kept);
  });

  it("that failed is not the next user's", async () => {
    const sleep = await openSynced();
    backend.disturb({ path: '/sleep_monitor', lost: true });
    await sleep.updateSleepRatingDaily(HELD_BACK_ID, 3, TODAY).catch(() => {});
    sleep.resetSleepStore();
    await sleep.sync();
    expect(await sleep.nightOf(TODAY)).toMatchObject({ id: HELD_BACK_ID, rating: undefined });
  });
});
