import { act } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { demonstrationRecords } from 'simulator/backend/records/demonstration';
import type { HeldExercise, RecordKind } from 'simulator/backend/records/recordKinds';
import { type SeededRandom, seededRandom } from 'simulator/life/seededRandom';
import { dayjs } from 'ui-kit/base';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { appBecomes, KINDS, recordsOf, setUpPhone, startApp, UPLOADS } from '../../test/syncingApp';
import { pass, passInSteps, passUntil, SECOND } from '../../test/time';

jest.mock('simulator/keeper', () => ({ readKept: async () => undefined, keep: async () => {} }));

const { watch } = simulator;
/** One that keeps every kind of record. */
const MODEL = DEVICE_MODEL.KOVA_VESK_GPS;
const ADDRESS = watch.watches.find(({ model }) => model === MODEL)?.address ?? '';
const DAY = 24 * 3600 * SECOND;
/** Until the watch is asked, then the watchdog's time, then the end is shown. */
const LONGEST_SYNC = (3 + 50 + 0.5) * SECOND;

/** Only uploads: a lost answer to the refresh of a token signs the user out. */
const someUploads = ({ chance }: SeededRandom) => Object.values(UPLOADS).filter(() => chance(0.5));

/** What may befall a sync. */
const EVENTS = {
  'the watch falls silent': () => watch.staySilent(),
  'the watch answers again': () => watch.staySilent(false),
  'the connection is lost': watch.dropConnection,
  'the connection is back': watch.restoreConnection,
  'the net is gone': () => Object.assign(backend, { offline: true }),
  'the net is back': () => Object.assign(backend, { offline: false }),
  'the token runs out': backend.expireTokens,
  'the backend is slow': ({ between }) => backend.disturb({ delay: between(0, 5 * SECOND), times: 10 }),
  'requests are refused': () => backend.disturb({ status: 500, times: 3 }),
  'requests are lost': () => backend.disturb({ lost: true, times: 3 }),
  'uploads outlast the watchdog': (random) =>
    someUploads(random).map((path) => backend.disturb({ path, delay: random.between(40, 70) * SECOND })),
  'nobody hears what was stored': (random) =>
    someUploads(random).map((path) => backend.disturb({ path, answerLost: true })),
  'the app is killed': () => {},
} satisfies Record<string, (random: SeededRandom) => unknown>;

type Event = keyof typeof EVENTS;

/** What tells an exercise from another: the backend's own ones are written down in less detail. */
const outlineOf = ({ at, exercise_type, records }: HeldExercise) => ({
  at,
  exercise_type,
  duration: records.duration,
  calories: records.calories,
});

/** What an account holds of the six days before today: the watch remembers no more. */
function lastDays(records: Record<string, unknown>, kind: RecordKind): object[] {
  const today = dayjs().startOf('day');
  const span = { from: today.subtract(6, 'day').valueOf(), to: today.valueOf() };
  return kind === 'exercises'
    ? recordsOf(records, kind, span).map(outlineOf)
    : recordsOf(records, kind, span);
}

async function startAndConnect() {
  const app = await startApp();
  await act(async () => {
    await app.pairing.getCachePairedDeviceModel();
    app.pairing.pairDevice(ADDRESS, MODEL);
  });
  return app;
}

async function live(random: SeededRandom, tell: (event: string) => void) {
  const { between, chance } = random;
  const oneOf = <Choice,>(choices: Choice[]) => choices[Math.floor(between(0, choices.length))] as Choice;
  const records = await setUpPhone(new Date('2026-12-14T12:00').getTime() + between(0, 7 * DAY));
  // In sight it also syncs by itself, as after each restart.
  if (chance(0.5)) await appBecomes('active');
  let app = await startApp();
  await act(() => watch.pair(MODEL));

  async function recover() {
    backend.recover();
    watch.staySilent(false);
    await act(async () => watch.restoreConnection());
  }

  for (let syncs = between(0, 5); syncs > 0; syncs -= 1) {
    tell('a sync');
    await recover();
    await app.startSync();
    for (let events = between(0, 5); events > 0; events -= 1) {
      await passInSteps(between(0, 8 * SECOND));
      const event = oneOf(Object.keys(EVENTS) as Event[]);
      tell(event);
      await act(async () => EVENTS[event](random));
      if (event !== 'the app is killed') continue;
      app.kill();
      app = await startAndConnect();
    }
    await passUntil(() => !app.isSyncing(), LONGEST_SYNC);
    const beforeMidnight = dayjs().endOf('day').diff(dayjs()) - between(0, 10 * SECOND);
    await pass(oneOf([0, between(0, DAY), Math.max(0, beforeMidnight)]));
  }

  await recover();
  await passUntil(() => app.pairing.getLink().pairState === 'CONNECTED');
  await passUntil(() => !app.isSyncing(), LONGEST_SYNC);
  // The watch and this test have to agree on what today is.
  if (!dayjs().add(20, 'second').isSame(dayjs(), 'day')) await pass(20 * SECOND);
  tell('the undisturbed sync');
  app.steps.splice(0, app.steps.length - 1);
  await app.sync();
  // Also when an earlier sync, which the watchdog ended, was still at work.
  expect(app.steps).toEqual([0, 1, 2, 3, 4, 0]);

  for (const kind of KINDS) {
    tell(`the backend's ${kind}`);
    const there = lastDays(records, kind);
    const lived = lastDays(demonstrationRecords(), kind);
    expect(lived).not.toEqual([]);
    // Each side has members of its own.
    expect(there.map((record, index) => ({ ...lived[index], ...record }))).toEqual(
      lived.map((record, index) => ({ ...there[index], ...record })),
    );
  }
  app.kill();
}

/** "7+300" is 300 of them, from 7 on. */
const [first = 1, count = 5] = process.env.SEEDS?.split('+').map(Number) ?? [];

it.each(Array.from({ length: count }, (_, index) => first + index))(
  'brings every record to the backend exactly once, whatever happens (seed %i)',
  async (seed) => {
    const story = [`Seed ${seed}`];
    const tell = (event: string) => story.push(`${dayjs().format('DD HH:mm:ss')} ${event}`);
    await live(seededRandom(`sync ${seed}`), tell).catch((error) => {
      throw new Error([...story, error].join('\n'));
    });
  },
);
