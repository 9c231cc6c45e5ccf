/*
 * Plays made-up stories of two phones on one account against a simulated backend, under fake
 * timers, and fails with the story when phones, watches and account disagree at the end. The seed
 * decides who does what next, and nextDeeds narrows the choice to what that user's state allows.
 * Afterwards both phones are put back in working order and synced in turn, and a third phone signs
 * in for comparison. When a single seed is run and fails, the story is replayed with steps left
 * out until a short one with the same fault remains.
 */
import { state as backend, stateLoaded } from 'simulator/backend/state';
import { seededRandom } from 'simulator/life/seededRandom';
import { dayjs } from 'ui-kit/base';
import { contradictions, watchContradictions } from '../../test/phones/agreement';
import { pass, passUntil, SECOND } from '../../test/phones/clock';
import { User } from '../../test/phones/user';
import { Wishes } from '../../test/phones/wishes';

const HOUR = 3600 * SECOND;

/** What the users do, and what happens to them. */
const DEEDS = {
  'signs in': (user) => user.signsIn(),
  'signs out': (user) => user.signsOut(),
  'pairs a watch': (user) => user.pairsWatch(),
  'opens a screen': (user) => user.opensScreen(),
  'changes more': (user) => user.changesSomething(),
  'leaves the screen': (user) => user.leavesScreen(),
  'sets something on the watch': (user) => user.setsOnWatch(),
  syncs: ({ app }) => app.startSync(),
  'ends the app': (user) => user.endsApp(),
  'starts the app': (user) => user.startApp(),
  async 'puts the phone away'({ app, random }) {
    app.becomes('background');
    // Gives the app a second to deal with going into the background before the clock jumps by one
    // to fifty hours.
    await pass(SECOND);
    // Its timers stand still meanwhile.
    jest.setSystemTime(Math.round(Date.now() + random.between(HOUR, 50 * HOUR)));
    app.becomes('active');
  },
  'loses the net': ({ app }) => Object.assign(app.backend, { offline: true }),
  'is back in the net': ({ app }) => Object.assign(app.backend, { offline: false }),
  'is refused by the backend': ({ app }) => app.backend.disturb({ status: 500, times: 3 }),
  'gets no answers': ({ app }) => app.backend.disturb({ path: '/user/settings', answerLost: true, times: 2 }),
  'gets slow answers'(user) {
    user.isSlow = true;
    user.app.backend.disturb({ delay: user.random.between(SECOND, 8 * SECOND), times: 5 });
  },
  'leaves the watch behind': ({ app }) => app.watch.dropConnection(),
  'is back at the watch': ({ app }) => app.watch.restoreConnection(),
} satisfies Record<string, (user: User) => unknown>;

type Deed = keyof typeof DEEDS;

const AT_ANY_TIME: Deed[] = [
  'syncs',
  'ends the app',
  'loses the net',
  'is back in the net',
  'is refused by the backend',
  'gets no answers',
  'gets slow answers',
  'leaves the watch behind',
  'is back at the watch',
];

/**
 * Repeats a deed so that a pick by index hits it more often. Zero times gives an empty list, which
 * rules the deed out.
 */
const often = (deed: Deed, times = 8) => Array.from({ length: times }, () => deed);

/** What can come next, the likeliest several times. */
function nextDeeds(user: User): Deed[] {
  // The first condition that holds decides, so the order counts: a user who is signed out can do
  // nothing but sign in, whether the app runs or not.
  if (!user.isSignedIn) return ['signs in'];
  if (!user.isRunning) return ['starts the app'];
  if (user.isWaiting) return AT_ANY_TIME;
  const onWatch = often('sets something on the watch', user.canSetOnWatch ? 2 : 0);
  if (!user.isHome) return [...AT_ANY_TIME, ...onWatch, 'changes more', ...often('leaves the screen')];
  // Without a watch, pairing is pushed hard. At home, with nothing to set on the watch, the list
  // has 9 + 2 + 2 + 10 + 8 = 31 entries, 10 of them pairing; with a watch it is 1 of 22.
  const pairing = often('pairs a watch', user.app.model() ? 1 : 10);
  return [
    ...AT_ANY_TIME,
    ...onWatch,
    'signs out',
    'puts the phone away',
    ...often('syncs', 2),
    ...pairing,
    ...often('opens a screen'),
  ];
}

interface Step {
  name: string;
  deed: Deed;
  /** The seed of what is left open. */
  luck: string;
}

/** Plays the steps, or makes them up. Answers them, their story, and what the phones don't agree on in the end. */
async function play(seed: string, given?: Step[]) {
  const { between } = seededRandom(seed);
  jest.setSystemTime(new Date('2026-12-14T12:00').getTime() + Math.round(between(0, 48 * HOUR)));
  // Parsed anew for each play, so that what one play does to the account can't leak into the next
  // or into a shortened replay.
  Object.assign(backend, { accounts: [JSON.parse(account)], sessions: [] });

  const story: string[] = [];
  const tell = (event: string) => story.push(`${dayjs().format('DD HH:mm:ss')} ${event}`);
  const wishes = new Wishes();
  const ana = new User('Ana', wishes, tell, seed);
  const bia = new User('Bia', wishes, tell, seed);
  const newcomer = new User('a new phone', wishes, tell, seed);

  // Goes second by second so that each user hears of the other's doings while time passes. A
  // started second counts in full: 2500 ms makes three rounds.
  async function passHearing(milliseconds: number) {
    for (let passed = 0; passed < milliseconds; passed += SECOND) {
      await pass(SECOND);
      ana.hears(bia);
      bia.hears(ana);
    }
  }

  async function take({ name, deed, luck }: Step) {
    const user = name === ana.name ? ana : bia;
    // In a shortened replay an earlier step may be gone on which this one depended, such as the
    // start of the app. The deed is then skipped and not recorded.
    if (!nextDeeds(user).includes(deed)) return false;
    // The step brings its own seed, so what the deed leaves open turns out the same when steps
    // before it are left out.
    user.random = seededRandom(luck);
    tell(`${name} ${deed}`);
    await DEEDS[deed](user);
    await passHearing(user.random.between(0, 10 * SECOND));
    return true;
  }

  function nextStep(index: number): Step {
    const user = between(0, 2) < 1 ? ana : bia;
    const deeds = nextDeeds(user);
    const deed = deeds[Math.floor(between(0, deeds.length))] as Deed;
    return { name: user.name, deed, luck: `${seed} ${index}` };
  }

  /** Nothing stands in anybody's way any more. */
  async function findPeace(user: User) {
    if (!user.isSignedIn) await user.signsIn();
    if (!user.isRunning) user.startApp();
    user.app.backend.recover();
    user.isSlow = false;
    user.app.watch.restoreConnection();
    await passHearing(40 * SECOND);
    if (!user.app.model()) await user.pairsWatch();
    // Leaving one screen need not bring the user home, so this repeats, with time in between for
    // what leaving sets off.
    while (!user.isHome) {
      await user.leavesScreen();
      await passHearing(25 * SECOND);
    }
  }

  async function sync({ app }: User) {
    // Waits out a sync that is already running. The second after the start keeps the next wait
    // from ending at once on an app that has not begun yet.
    await passUntil(app.isIdle, 180 * SECOND);
    app.startSync();
    await pass(SECOND);
    await passUntil(app.isIdle, 180 * SECOND);
  }

  const steps: Step[] = [];
  // A made-up count may be a fraction: 12.3 makes 13 rounds, with the indexes 0 to 12.
  const count = given?.length ?? between(5, 45);
  try {
    for (let index = 0; index < count; index += 1) {
      const step = given?.[index] ?? nextStep(index);
      if (await take(step)) steps.push(step);
    }
    tell('Peace');
    for (const user of [ana, bia]) await findPeace(user);
    // The phones alternate for three rounds because what one sends up reaches the other at that
    // one's next sync, and an answer to it needs a further turn.
    for (const user of [ana, bia, ana, bia, ana, bia]) await sync(user);

    // What the account holds, a phone shows that has never seen it.
    await newcomer.signsIn();
    // The same model as Ana's, so that the two watches can be compared.
    await newcomer.pairsWatch(ana.app.model() ?? undefined);
    await sync(newcomer);
    const found = [
      ...(await contradictions([ana, bia, newcomer], wishes)),
      ...[ana, bia].flatMap((user) => watchContradictions(user, newcomer)),
    ];
    return { steps, story, found };
  } catch (error) {
    // An error becomes the fault of this play, so that the shortening can compare it like a
    // contradiction.
    return { steps, story, found: [String(error)] };
  } finally {
    // Runs after a failure too; an app left alive would go on into the next play.
    for (const user of [ana, bia, newcomer]) user.endApp();
  }
}

type Play = Awaited<ReturnType<typeof play>>;

/** What a fault is about. */
const matterOf = ({ found: [first = ''] }: Play) => first.split(/[:,]/)[0];

/** The shortest story that ends with the same fault. */
async function shortened(seed: string, whole: Play) {
  let shortest = whole;
  // Halves the length of the piece that is left out: a story of 10 steps is tried without pieces
  // of 5, then 3, 2 and 1.
  for (let length = whole.steps.length; length > 1; ) {
    length = Math.ceil(length / 2);
    for (let start = 0; start < shortest.steps.length; ) {
      const isLeftOut = (_: Step, index: number) => index >= start && index < start + length;
      const attempt = await play(
        seed,
        shortest.steps.filter((step, index) => !isLeftOut(step, index)),
      );
      // With the same fault the shorter story is kept and `start` stays, since the following steps
      // have moved up to it. Otherwise the piece was needed, and the next one is tried.
      if (matterOf(attempt) === matterOf(whole)) shortest = attempt;
      else start += length;
    }
  }
  return shortest;
}

/** As it is before anybody has changed anything. */
let account: string;

beforeAll(async () => {
  await stateLoaded();
  account = JSON.stringify({ ...backend.accounts[0], records: {} });
  jest.useFakeTimers();
});

/** "7+300" is 300 of them, from 7 on. */
const [first = 1, count = 5] = process.env.SEEDS?.split('+').map(Number) ?? [];

// "7+300" gives the seeds 7 to 306. A bare "7" still runs five, so looking at one seed takes
// "7+1".
it.each(Array.from({ length: count }, (_, index) => `${first + index}`))(
  'two phones of one account, their watches and the backend agree in the end (seed %s)',
  async (seed) => {
    jest.spyOn(console, 'log').mockImplementation(() => {});
    let outcome = await play(seed);
    // Who looks at one seed wants to know why.
    if (outcome.found.length > 0 && count === 1) outcome = await shortened(seed, outcome);
    const story = [`Seed ${seed}`, ...outcome.story].join('\n');
    if (outcome.found.length > 0) throw new Error([story, ...outcome.found].join('\n'));
    // A run of one seed shows its story even when everybody agrees.
    if (count === 1) process.stdout.write(`${story}\n`);
  },
  600 * SECOND,
);
