/*
 * Tests the step history through its store, against a simulated watch and backend under a clock
 * that the tests set. `openSteps` opens the store and wraps its actions, and `uploads` reads back
 * the bodies posted. The cases cover what goes up and when, how today's count joins the questions,
 * and what is left after failures, midnight, journeys, a reset or a change of user. Where today's
 * count matters a sync has to come first, as that is what fills it.
 */
import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { buildSettings } from '@/core/buildSettings';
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
import { PedometerHistoryService } from './pedometer/PedometerHistoryService';
import { usePedometerHistoryContext } from './pedometerHistory';

/**
 * 2026-12-23 is a Wednesday and weeks begin on Sunday, so its week runs from the 20th to the 26th
 * and Wednesday is index 3 of the chart.
 */
const [LAST_WEEK, TODAY] = ['2026-12-16', '2026-12-23'];
const HOUR = 60 * 60 * 1000;

const uploads = () =>
  posted<{ stepsMonitors: { registered_at: string; steps: number; calories: number; distance: number }[] }>(
    '/steps_monitor',
  ).map(({ stepsMonitors }) => stepsMonitors);

async function openSteps() {
  const { now } = await openHistory(usePedometerHistoryContext);
  const { actions, data } = now();
  return {
    ...actions,
    // `data` was taken at opening, but `todayValue` is a ref, so `current` still gives the newest
    // count.
    today: () => data.todayValue.current,
    sync: () => settled(actions.syncHistoryData('7')),
    week: async () => (await actions.getWeeklyHistory(TODAY)).pedometerChartData.map(({ value }) => value),
  };
}

setUpHistoryTests();

it('uploads every day but today, until the backend says that it holds them', async () => {
  const steps = await openSteps();
  // Three syncs make two uploads: once the backend has answered the second by saying it holds the
  // days, the third has nothing left to send.
  for (const _sync of [1, 2, 3]) await steps.sync();
  const earlier = [17, 18, 19, 20, 21, 22].map((day) => `2026-12-${day}T00:00:00-03:00`);
  expect(uploads().map((days) => days.map((day) => day.registered_at))).toEqual([earlier, earlier]);
});

it("counts today's steps into the week, the month and the year", async () => {
  const steps = await openSteps();
  await steps.sync();
  const { pedometer = 0, calorie = 0, distance = 0 } = steps.today() ?? {};
  // Six days went up, the 17th to the 22nd, and today makes the seventh. From index 3 on they
  // belong to this week, which so far has four days to divide by; indexes 0 to 2 fall in the week
  // before.
  const days = [...(uploads()[0] ?? []), { steps: pedometer, calories: calorie, distance }];
  const total = (figure: 'steps' | 'calories' | 'distance', from = 0, to = 7) =>
    days.slice(from, to).reduce((sum, day) => sum + day[figure], 0);

  expect(pedometer).toBeGreaterThan(0);
  expect(await steps.getWeeklyHistory(TODAY)).toMatchObject({
    totalSteps: total('steps', 3),
    meanCalories: Math.round(total('calories', 3) / 4),
    previousPeriodTotalCalories: total('calories', 0, 3),
    previousPeriodTotalDistance: total('distance', 0, 3),
  });
  // Charts count from 0: the 23rd is entry 22 of the month, December entry 11 of the year.
  expect((await steps.getMonthlyHistory(TODAY)).distanceChartData[22]?.value).toBe(distance);
  expect((await steps.getAnnualHistory(TODAY)).caloriesChartData[11]?.value).toBe(total('calories'));
});

it('leaves them under their own day after midnight, until a sync brings the whole day', async () => {
  const steps = await openSteps();
  await steps.sync();
  const counted = steps.today()?.pedometer ?? 0;
  await pass(9 * HOUR);
  // Entries 3 and 4 are Wednesday and Thursday: the old count stays with Wednesday and doesn't
  // leak into the new day.
  expect((await steps.week()).slice(3, 5)).toEqual([counted, 0]);
  await steps.sync();
  expect((await steps.week())[3]).toBeGreaterThan(counted);
});

it("keeps Saturday's steps in their week when the next one has begun", async () => {
  jest.setSystemTime(new Date('2026-12-26T22:00'));
  const steps = await openSteps();
  await steps.sync();
  const onSaturday = await steps.week();
  // From 22:00 on Saturday to 01:00 on Sunday: the 27th begins a week of its own, which must not
  // receive Saturday's count.
  await pass(3 * HOUR);
  expect(await steps.week()).toEqual(onSaturday);
  expect((await steps.getWeeklyHistory('2026-12-27')).totalSteps).toBe(0);
});

it.each([
  ['today would begin yesterday', 'America/Sao_Paulo', '2026-12-23T15:20:00-03:00', 6],
  ['the watch has begun tomorrow', 'Asia/Tokyo', '2026-12-24T10:20:00+09:00', 5],
])('uploads no unfinished day after a journey to the west, where %s', async (_, from, moment, over) => {
  travelTo(from);
  jest.setSystemTime(new Date(moment));
  await signInNewUser();
  const steps = await openSteps();
  await settled(PedometerHistoryService.getHistoryPedometerFromWatch());
  travelTo('America/Los_Angeles');
  await steps.sync();
  // In Los Angeles it is the 23rd in both cases. The watch from São Paulo has the 17th to the 22nd
  // behind it, six days; the one from Tokyo starts at the 18th and has begun the 24th, so five are
  // over.
  expect(uploads()[0]).toHaveLength(over);
  await steps.week();
  expect(posted('/steps_monitor_by_range')).toMatchObject([
    { pedometer_other_values: [{ timestamp: '2026-12-23T08:00:00.000Z' }] },
  ]);
});

it.each([
  [{ status: 500 }, 'Serviço indisponível no momento.'],
  [{ lost: true }, undefined],
  [{ answerLost: true }, undefined],
])('fails with an upload that meets %j, and makes up for it', async (fault, reason) => {
  const steps = await openSteps();
  backend.disturb({ path: '/steps_monitor', ...fault });
  await expect(steps.sync()).rejects.toBe(reason);
  expect(steps.today()).toMatchObject({ date: '2026-12-23T03:00:00.000Z', provider: 'Kova Vesk' });
  await steps.sync();
  const stored = await PedometerHistoryService.getHistoryBetweenDates('7', new Date(LAST_WEEK), new Date());
  expect(stored.map(({ pedometer }) => pedometer)).toEqual(uploads()[0]?.map((day) => day.steps));
});

it("keeps today's steps while the watch says nothing, and forgets them when it has none", async () => {
  const steps = await openSteps();
  await steps.sync();
  watch.staySilent();
  await expect(steps.sync()).rejects.toThrow('Timeout Error');
  expect(steps.today()).toBeDefined();

  // The watch stays silent, so the emitted empty list is its one answer; it clears today's count,
  // and the strict comparison shows that no other values go with the question.
  const sync = steps.syncHistoryData('7');
  act(() => DeviceEventEmitter.emit('history-pedometer', { historypedometer: [] }));
  await settled(sync);
  await steps.week();
  expect(posted('/steps_monitor_by_range')).toStrictEqual([
    { start: '2026-12-20', range_type: 2, timezone_offset: -3 },
  ]);
});

it("forgets today's steps and the past weeks at its reset", async () => {
  const steps = await openSteps();
  await steps.sync();
  await steps.getWeeklyHistory(LAST_WEEK);
  await steps.getWeeklyHistory(LAST_WEEK);
  expect(posted('/steps_monitor_by_range')).toHaveLength(1);
  steps.resetMonitoringPedometerHistory();
  await signInNewUser();
  expect((await steps.getWeeklyHistory(LAST_WEEK)).totalSteps).toBe(0);
  expect(await steps.week()).toEqual([]);
});

it('gives the next user nothing of what the watch answers late', async () => {
  const steps = await openSteps();
  const sync = steps.syncHistoryData('7');
  await signInNewUser();
  await expect(settled(sync)).rejects.toThrow();
  expect([uploads(), steps.today()]).toEqual([[], undefined]);
});

it("prints no steps in a tester's build", async () => {
  jest.replaceProperty(buildSettings, 'ENV', 'qa');
  await (await openSteps()).sync();
  expect(JSON.stringify(jest.mocked(console.log).mock.calls)).not.toContain('registered_at');
});

it('lists no days without an end', () =>
  expect(PedometerHistoryService.getHistoryBetweenDates('7', new Date())).rejects.toBe(
    'Data inicial ou final não informada',
  ));

it('takes an answer without figures for a failure, not for weeks without a step', async () => {
  const steps = await openSteps();
  backend.disturb({ path: '/steps_monitor_by_range', changed: () => undefined });
  await expect(settled(steps.getWeeklyHistory(LAST_WEEK))).rejects.toThrow();
});
