import { controls as backend } from 'simulator/backend/faults';
import 'simulator/watch';
import { act, renderHook } from '@testing-library/react-native';
import { dayjs } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { ActionType, activityTypes, PlanType } from '@/bridge/codes';
import { Store } from '@/container';
import { Api } from '@/core/backend/Api';
import { apiV4, forgetToken } from '@/core/backend/client';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { Logger } from '@/core/logger';
import { useRangeCache } from '@/core/rangeCache';
import { crashReporting } from '@/platform/services/crashReporting';
import { ActivityHistoryService as service } from './ActivityHistoryService';
import { mapCoreActivityExtendedToAppActivity } from './mappers';

const { watch } = globalThis.simulator;

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/** Lets time pass until it has settled. */
async function awaited<Value>(answer: Promise<Value>) {
  let isSettled = false;
  const settle = () => {
    isSettled = true;
  };
  answer.then(settle, settle);
  while (!isSettled) await pass(0.1);
  return answer;
}

let users = 0;

beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 4, 13, 10) }));

/** A new user, with a new watch. */
beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  backend.recover();
  watch.reset();
  const email = `runner${++users}@orvalen.example`;
  await awaited(Api.User.signUp('Rita', email, 'segredo123'));
  await awaited(Api.User.validateToken(email, backend.codes[email] ?? ''));
  await awaited(Api.Login.signIn(email, 'segredo123'));
  const stores = renderHook(() => {}, { wrapper: Store });
  await act(() => watch.pair(DEVICE_MODEL.KOVA_VESK_GPS));
  // The stores would upload every exercise themselves.
  stores.unmount();
});

const onWatch = () => awaited(service.syncHistoryActivityFromWatch());
const startsOnWatch = async () => (await onWatch()).map(({ startDate }) => startDate);

/** The watch's record of an exercise that is done now. */
async function exercise(start = () => watch.startExercise(), seconds = 5) {
  start();
  await pass(seconds);
  watch.endExercise();
  return (await onWatch()).at(-1) ?? {};
}

async function uploadedExercise(type?: number) {
  const record = await exercise(() => watch.startExercise(type));
  return (await awaited(service.sendActivityToService(record))) ?? '';
}

const interval = { actionType: ActionType.Running, timeInSeconds: 600, lowHeart: 120, highHeart: 160 };
const DAY_PLAN = {
  date: '2026-05-13',
  title: 'Dia 1',
  distanceInMeters: 3000,
  actionNumCount: 1,
  actionContent: [interval],
};

it.each([
  [
    'a run with its route',
    () => watch.startExercise(activityTypes.run),
    {
      name: 'Corrida',
      exerciseOrigin: 'Watch',
      locations: expect.arrayContaining([expect.objectContaining({ accuracy: 5 })]),
      paceByKm: [{ minutesPace: 5, secondsPace: 48 }, {}],
    },
  ],
  [
    'a swim',
    () => watch.startExercise(activityTypes.poolSwimming),
    { name: 'Natação na piscina', averageFrequency: 26, averageSwolf: 48, tripsNumber: 10, poolSize: 25 },
  ],
  [
    'a day of a running plan',
    () => BrevanoCore.startRunningPlanActivity(DAY_PLAN, '2026-05-13', PlanType.Run5Km),
    {
      exerciseOrigin: 'Phone',
      sportPlan: { planType: PlanType.Run5Km, sportPlanActionsResume: [{ type: ActionType.Running }] },
    },
  ],
])('brings %s back from the backend as the watch has recorded it', async (_, start, marks) => {
  const record = await exercise(start, 400);
  const id = await awaited(service.sendActivityToService(record));
  const stored = await awaited(service.getActivityById(id ?? ''));
  expect(stored).toMatchObject(marks);
  expect(stored).toEqual({
    ...mapCoreActivityExtendedToAppActivity({ ...record, id }),
    exerciseOrigin: record.activityOrigin,
    sportPlan: record.sportPlan,
    effort: null,
  });
});

it('deletes an exercise on the watch only when the backend held it already', async () => {
  const record = await exercise();
  const before = await startsOnWatch();
  const id = await awaited(service.sendActivityToService(record));
  expect(await startsOnWatch()).toEqual(before);
  await awaited(service.sendActivityToService(record));
  expect(await startsOnWatch()).toEqual(before.filter((start) => start !== record.startDate));
  expect(await awaited(service.getLatestActivity(3))).toMatchObject([{ id }]);
});

it('knows an exercise as stored by an answer that only names it', async () => {
  backend.disturb({ path: '/exercises', changed: () => null });
  expect(await awaited(service.sendActivityToService(await exercise()))).toBeTruthy();
});

it('deletes on the watch what its user has deleted, though the answer names no exercise', async () => {
  const record = await exercise();
  const id = await awaited(service.sendActivityToService(record));
  await awaited(service.deleteExercise(id ?? ''));
  expect(await awaited(service.sendActivityToService(record))).toBe('');
  expect(await startsOnWatch()).not.toContain(record.startDate);
});

it.each([{ status: 500 }, { answerLost: true }])('leaves it on the watch after %j', async (fault) => {
  const logged = jest.spyOn(Logger, 'error').mockImplementation();
  const record = await exercise();
  backend.disturb({ path: '/exercises', ...fault });
  expect(await awaited(service.sendActivityToService(record))).toBeNull();
  expect(await startsOnWatch()).toContain(record.startDate);
  // As text: the failure itself holds the request.
  expect(logged.mock.calls).toEqual([['ERRO AO ENVIAR ATIVIDADE: ', expect.any(String)]]);
});

it('stores no exercise without a start, which every sync would store anew', async () => {
  jest.spyOn(Logger, 'error').mockImplementation();
  expect(await awaited(service.sendActivityToService({ type: activityTypes.run }))).toBeNull();
  expect(await awaited(service.getLatestActivity(3))).toEqual([]);
});

it('neither deletes nor reports anything for a user who has left meanwhile', async () => {
  const faults = [jest.spyOn(Logger, 'error'), jest.spyOn(crashReporting, 'recordError')];
  const record = await exercise();
  await awaited(service.sendActivityToService(record));
  backend.disturb({ delay: 2000, times: 2 });
  const answers = Promise.allSettled([service.sendActivityToService(record), service.getLatestActivity(3)]);
  await pass(1);
  forgetToken();
  expect(await awaited(answers)).toMatchObject([{ value: null }, { status: 'rejected' }]);
  expect(await startsOnWatch()).toContain(record.startDate);
  for (const fault of faults) expect(fault).not.toHaveBeenCalled();
});

it('tells the backend which video an exercise followed', async () => {
  const post = jest.spyOn(apiV4, 'post');
  await awaited(service.sendActivityToService(await exercise(), '12'));
  await uploadedExercise();
  expect(post.mock.calls.map(([path]) => path)).toEqual(['/exercises?video_id=12', '/exercises']);
});

it('finds the exercises of local days, of one kind or of all', async () => {
  const run = await uploadedExercise(activityTypes.run);
  const ride = await uploadedExercise(activityTypes.cycling);
  const found = async (...query: Parameters<typeof service.getActivityHistoryBetweenDates>) =>
    (await awaited(service.getActivityHistoryBetweenDates(...query))).map(({ id }) => id);
  expect(await found('2026-05-10', '2026-05-13')).toEqual([ride, run]);
  expect(await found('2026-05-10', '2026-05-13', activityTypes.run)).toEqual([run]);
  // On one model 0 is a code like any other.
  expect(await found('2026-05-10', '2026-05-13', 0)).toEqual([]);
  expect(await found('2026-05-06', '2026-05-12')).toEqual([]);
});

it('finds every exercise of a month that has more than one answer holds', async () => {
  const starts = Array.from({ length: 230 }, (_, index) =>
    dayjs('2026-04-01T00:00')
      .add(index * 187, 'minute')
      .format(),
  );
  await awaited(
    Promise.all(
      starts.map((startDate) => service.sendActivityToService({ type: activityTypes.yoga, startDate })),
    ),
  );
  const found = await awaited(service.getActivityHistoryBetweenDates('2026-04-01', '2026-04-30'));
  expect(found.map(({ startDate }) => startDate).sort()).toEqual(starts);
});

describe.each([
  ['made', undefined],
  ['made, but never confirmed', { answerLost: true }],
])('a cached period shows a change that was %s', (_, fault) => {
  const yesterday = () => ({ type: activityTypes.yoga, startDate: dayjs().subtract(1, 'day').format() });

  it.each<[string, (id: string) => Promise<unknown>, object[]]>([
    ['an upload', () => service.sendActivityToService(yesterday()), [{}, {}]],
    ['a name', (id) => service.updateCustomName(id, 'Peteca'), [{ customName: 'Peteca' }]],
    ['a rating', (id) => service.updateExerciseEffort(id, 3), [{ effort: 3 }]],
    ['a deletion', (id) => service.deleteExercise(id), []],
  ])('%s', async (_, change, expected) => {
    jest.spyOn(Logger, 'error').mockImplementation();
    const cached = renderHook(useRangeCache).result.current;
    const period = { start: '2026-05-11', end: '2026-05-12' };
    const history = () =>
      awaited(cached(period, () => service.getActivityHistoryBetweenDates(period.start, period.end)));
    const id = await awaited(service.sendActivityToService(yesterday()));
    await history();
    await pass(1);
    if (fault) backend.disturb(fault);
    await awaited(Promise.allSettled([change(id ?? '')]));
    expect(await history()).toMatchObject(expected);
  });
});

it('fails, and reports it, when the backend does', async () => {
  const report = jest.spyOn(crashReporting, 'recordError');
  await expect(awaited(service.getActivityById('1'))).rejects.toBe('Exercício não encontrado.');
  backend.disturb({ status: 500, times: 2 });
  for (const question of [() => service.getLatestActivity(3), service.getExercicesCustomNames])
    await expect(awaited<unknown>(question())).rejects.toMatchObject({ response: { status: 500 } });
  expect(report).toHaveBeenCalledTimes(3);
});

it('gives up on a silent watch', async () => {
  watch.staySilent();
  await expect(onWatch()).rejects.toEqual(
    expect.objectContaining({ message: 'Timeout Error: getDataFromWatch - history-activity-v2' }),
  );
});
