/*
 * Exercises the record routes through their bodies and answers, without a server. Each test makes
 * a backend of its own, whose calls share one account, so that what one upload stores is there for
 * the next request. A table of upload kinds drives both the test of storing and duplicates and the
 * one that spoils bodies member by member. The rest covers days across time zones, values that the
 * phone still keeps back, the demonstration account, and the life of exercises and nights.
 */
import { dayjs } from 'ui-kit/base';
import { activityTypes } from '@/bridge/codes';
import { dayOf } from '../../life/dayOf';
import type { Account } from '../routes';
import { demonstrationRecords } from './demonstration';
import { recordRoutes } from './recordRoutes';

/**
 * The range types that the queries send: with DAY the chart has slots of an hour, with WEEK slots
 * of a day.
 */
const DAY = 1;
const WEEK = 2;

/** One account's backend, asked by the name of a route. */
function backend(records: Account['records'] = {}, now = new Date('2026-12-26T15:20')) {
  // Made once for each backend and not for each request, since the routes keep what they store in
  // its `records`. Asking twice through the same function therefore meets the same data.
  const account: Account = { user: { id: '1', name: 'Ana', email: 'ana@orvalen.example' }, records };
  return async (route: string, body?: object, params: Record<string, string> = {}) => {
    // Routes are looked up by their full name, so `method` and `path` are mere filler here. An
    // unknown name gives undefined instead of throwing at the call.
    const answer = await recordRoutes[route]?.(
      { method: 'GET', path: '', query: new URLSearchParams(params), headers: {}, body },
      { account, now, params },
    );
    // biome-ignore lint/suspicious/noExplicitAny: the tests read answers as the app does, by their members' names.
    return answer as { status: number; body: any; headers?: Record<string, string> };
  };
}

/**
 * An upload answers with a list, one status for each record in the order sent.
 */
const statuses = (answer: { body: { status: number }[] }) => answer.body.map(({ status }) => status);

/**
 * Three hours of one day, so that the records made from them differ in their moment alone.
 */
const AT = ['2026-12-21T08:00:00-03:00', '2026-12-21T09:00:00-03:00', '2026-12-21T10:00:00-03:00'];
const date = '2026-12-21T00:00:00-03:00';

/**
 * All 400 minutes are light sleep and none awake. The moment it is registered is also the end of
 * its one phase, so nights with different moments count as different records.
 */
const night = (registered_at = date) => ({
  registered_at,
  total_sleep_minutes: 400,
  light_sleep_minutes: 400,
  deep_sleep_minutes: 0,
  rem_sleep_minutes: 0,
  wake_up_minutes: 0,
  sleep_score: 80,
  breath_quality: 92,
  awrr_status: 1,
  records: [{ start: date, end: registered_at, sleep_type: 2 }],
});
const breaths = [{ date, respiratory_rate: 14 }];
const breathing = (registered_at = date) => [{ registered_at, records: breaths }];

const values = [{ timestamp: date, value: 500 }];
/**
 * The activity query needs these even when the phone keeps nothing back, hence `always` in the
 * table below.
 */
const goals = {
  steps_goal_other_values: values,
  calories_daily_goal_other_values: values,
  exercise_time_daily_goal_other_values: values,
  steps_daily_goal_other_values: values,
};
/**
 * The 20th is a Sunday, and the uploads of the 21st fall on the second day of this week.
 */
const THE_WEEK = { start: '2026-12-20', range_type: WEEK, timezone_offset: -3 };

/** Of each kind an upload, what it comes to, and what a query adds: always, and while the phone keeps records back. */
const KINDS = [
  {
    path: 'heart_rate_monitor',
    body: (at: string[]) => ({
      heartRateMonitor: [
        { date, avgValues: at.map((registeredAt) => ({ registeredAt, heartRate: 60, max: 70, min: 50 })) },
      ],
    }),
    week: { mean: 60, max: 70, min: 50 },
    keptBack: { other_values: values },
  },
  {
    path: 'stress_monitor',
    // 65 lies in the level from 60 to 80, so three readings in three different hours give it a
    // share of 1 and 3 hours.
    body: (at: string[]) => ({
      stress_monitor: [
        { date, avgValues: at.map((registered_at) => ({ registered_at, stress: 65, max: 70, min: 50 })) },
      ],
    }),
    week: { mean: 65, medium_stress_percentage: 1, medium_stress_hours: 3, high_stress_percentage: 0 },
    keptBack: { other_values: [{ timestamp: Date.parse(date), value: 40 }] },
  },
  {
    path: 'calory_monitor',
    // Each hour burns 60 + 40 = 100, so three make 300. The mean is 300 as well, because the days
    // of the week without records do not lower it.
    body: (at: string[]) => ({
      calories_monitor: [
        {
          date,
          total_values: at.map((registered_at) => ({
            registered_at,
            rest_calories: 60,
            activity_calories: 40,
          })),
        },
      ],
    }),
    week: { total_calories: 300, mean_calories: 300 },
    keptBack: { other_values: [{ timestamp: '2026-12-21 10:00', rest_calories: 60, activity_calories: 0 }] },
  },
  {
    path: 'activity_monitor',
    // The steps are 300, 600 and 900 against an hourly goal of 500. Two of the hours reach it,
    // which is why the total movement time is 2.
    body: (at: string[]) => ({
      activity_monitor: [
        {
          date,
          records: at.map((registered_at, index) => ({
            registered_at,
            calories: 40,
            exercise_time: 10,
            steps: 300 * (index + 1),
            steps_goal: 500,
            calories_daily_goal: 500,
            exercise_time_daily_goal: 30,
            steps_daily_goal: 12,
          })),
        },
      ],
    }),
    week: { total_calories: 120, total_exercise_time: 30, total_movement_time: 2 },
    always: goals,
    keptBack: {
      calories_other_values: values,
      exercise_time_other_values: values,
      steps_other_values: values,
    },
  },
  {
    path: 'steps_monitor',
    body: (at: string[]) => ({
      stepsMonitors: at.map((registered_at) => ({ registered_at, steps: 1000, calories: 40, distance: 700 })),
    }),
    week: { total_steps: 3000, total_calories: 120, total_distance: 2100 },
    keptBack: {
      pedometer_other_values: values,
      calories_other_values: values,
      distance_other_values: values,
    },
  },
  {
    path: 'sleep_monitor',
    // Three nights of 400 minutes come to 1200 in total and 400 on average, although they all end
    // on the same day.
    body: (at: string[]) => ({
      disable_one_day_rule: false,
      sleep_monitor: at.map((end) => ({ ...night(end), respiratory_rate_records: breaths })),
    }),
    week: { total_sleep_time: 1200, mean_sleep_time: 400, mean_sleep_score: 80 },
    keptBack: { other_values: [night()], respiratory_rate_other_values: breathing() },
  },
];

// The second upload repeats two records and adds one. The sums of the week then show that the
// repeated ones were counted once: had they been stored again, the totals would be those of five
// records.
it.each(KINDS)(
  'stores what is new of $path, and answers 409 for what it holds',
  async ({ path, body, week, always }) => {
    const ask = backend();
    expect(statuses(await ask(`POST /${path}`, body(AT.slice(0, 2))))).toEqual([201, 201]);
    expect(statuses(await ask(`POST /${path}`, body(AT)))).toEqual([409, 409, 201]);
    expect((await ask(`POST /${path}_by_range`, { ...THE_WEEK, ...always })).body).toMatchObject(week);
  },
);

/** Of a watch that told nothing but when it began. */
const BARE_EXERCISE = {
  smart_watch_slug: '',
  registered_at: '2026-12-21T10:30:00.000Z',
  exercise_origin: '',
  records: {
    general: {},
    heart_rate: {},
    steps: {},
    duration: {},
    distance: { meters: null },
    altitude: { meters: 0, elevationGainInMeters: 0 },
    speed: {},
    calories: {},
    pace: {},
    spo2: {},
  },
};

/**
 * A group given here replaces the bare one entirely, as the spread does not merge what lies
 * inside.
 */
const exerciseWith = (groups: object, exercise_type: number | string = activityTypes.run) => ({
  ...BARE_EXERCISE,
  exercise_type,
  records: { ...BARE_EXERCISE.records, ...groups },
});

/**
 * The name expected in the refusal, next to the body that should cause it.
 */
type Mistake = [member: string, body: object];

/** The body with one member at a time left out, misspelt or of the wrong kind, however deep it lies. */
function mistakesIn(body: object, mayLack: string[] = []): Mistake[] {
  return Object.entries(body).flatMap(([member, value]): Mistake[] => {
    // Null and plain values are leaves and have nothing deeper to spoil. `mayLack` is not handed
    // down, so it excuses members of the outermost body alone.
    const deeper = value instanceof Object ? mistakesIn(value) : [];
    // The keys of an array are its indexes, which are no members to misspell. Just the mistakes
    // inside its items count, each sent as a list of that one spoilt item; an empty array yields
    // none.
    if (Array.isArray(body)) return deeper.map(([inner, item]) => [inner, [item]]);
    // An undefined member stands for one that was left out.
    const without = { ...body, [member]: undefined };
    // Up to three mistakes for each member, then the deeper ones wrapped in an otherwise right
    // body. For `steps: 1000` these are no `steps`, a `steps_` in its place, and `steps: 'muito'`.
    // A text becomes an object instead, as another text might not be of the wrong kind. An
    // optional member skips the first, but its misspelling must still be refused.
    return [
      ...(mayLack.includes(member) ? [] : [[member, without] satisfies Mistake]),
      [`${member}_`, { ...without, [`${member}_`]: value }],
      [member, { ...body, [member]: typeof value === 'string' ? {} : 'muito' }],
      ...deeper.map(([inner, wrong]): Mistake => [inner, { ...body, [member]: wrong }]),
    ];
  });
}

describe('a body', () => {
  // Keeps console.warn silent throughout these tests, which provoke refusals by the dozen.
  beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));

  // Where a query has a single list of kept back values, that list may be missing. Where it has
  // several, they belong together, so leaving out one while the others are sent is a mistake.
  // Sleep, for example, needs its nights and their breathing side by side.
  it.each<{ route: string; body: object; mayLack?: string[] }>([
    ...KINDS.flatMap(({ path, body, always, keptBack }) => [
      { route: `POST /${path}`, body: body([date]) },
      {
        route: `POST /${path}_by_range`,
        body: { ...THE_WEEK, ...always, ...keptBack },
        mayLack: Object.keys(keptBack).length === 1 ? ['other_values'] : [],
      },
    ]),
    {
      route: 'POST /sleep_respiratory_rate_by_range',
      body: { ...THE_WEEK, other_values: breathing() },
      mayLack: ['other_values'],
    },
    {
      route: 'POST /oxygenation_monitor',
      body: { oxygenation_monitor: [{ registered_at: date, oxygenation: 97 }] },
    },
    { route: 'POST /exercises', body: BARE_EXERCISE },
  ])(
    'of $route is refused for any member that is wrong, and is told which',
    async ({ route, body, mayLack }) => {
      // One backend takes all the spoilt bodies of a route and then the right one.
      const ask = backend();
      for (const [member, wrong] of mistakesIn(body, mayLack))
        expect(await ask(route, wrong)).toEqual({
          status: 422,
          body: { title: expect.stringContaining(`.${member}`) },
        });
      // Shows that the refusals came from the mistakes: the same body unspoilt is accepted.
      expect(await ask(route, body)).toMatchObject({ status: 200 });
    },
  );

  // Mistakes that the generated ones do not reach: no body at all, null or a text for a number, a
  // moment without its offset from UTC, groups that are only half told, a pool swim without its
  // pool, an effort of 0, and a misspelt or missing member in a change. A refusal must come before
  // the record is looked up, as none of these backends holds an exercise or a night.
  it.each([
    ['POST /steps_monitor', undefined],
    ['POST /oxygenation_monitor', { oxygenation_monitor: [{ registered_at: date, oxygenation: null }] }],
    ['POST /oxygenation_monitor', { oxygenation_monitor: [{ registered_at: date, oxygenation: '97' }] }],
    [
      'POST /oxygenation_monitor',
      { oxygenation_monitor: [{ registered_at: '2026-12-21T08:00:00', oxygenation: 97 }] },
    ],
    ['POST /exercises', exerciseWith({ calories: { calories: 90 } })],
    ['POST /exercises', exerciseWith({ pace: { paceByKm: [{ minutesPace: 5 }] } })],
    ['POST /exercises', exerciseWith({ sportPlan: { planType: 1, activityTitle: 'Tiros curtos' } })],
    ['POST /exercises', exerciseWith({}, activityTypes.poolSwimming)],
    ['PUT /exercises/effort', { exercise_id: '1', effort: 0 }],
    ['PUT /exercises', { exercise_id: '1', customName: 'Patins' }],
    ['PUT /sleep/rating', { sleep_id: '1' }],
  ])('of %s is refused: %j', async (route, body) => {
    expect(await backend()(route, body)).toMatchObject({ status: 422 });
  });

  // The first record of the upload is right and the second lacks its value. If the first had been
  // stored before the second was checked, sending it again would answer 409 instead of 201.
  it('that is refused leaves none of its records behind', async () => {
    const ask = backend();
    const right = { registered_at: date, oxygenation: 97 };
    await ask('POST /oxygenation_monitor', { oxygenation_monitor: [right, { registered_at: AT[0] }] });
    expect(statuses(await ask('POST /oxygenation_monitor', { oxygenation_monitor: [right] }))).toEqual([201]);
  });
});

// 23:30 at -03:00 is 02:30 UTC on the 22nd, and 08:00 on the 22nd at +05:30. The same reading thus
// belongs to slot 23 of one day or slot 8 of the next, depending on the offset that the query
// gives.
it('counts a late evening to the day that it was where the phone is', async () => {
  const ask = backend();
  const avgValues = [{ registeredAt: '2026-12-21T23:30:00-03:00', heartRate: 61, max: 61, min: 61 }];
  await ask('POST /heart_rate_monitor', { heartRateMonitor: [{ date, avgValues }] });

  const dayAt = async (start: string, timezone_offset: number) =>
    (await ask('POST /heart_rate_monitor_by_range', { start, range_type: DAY, timezone_offset })).body;
  expect((await dayAt('2026-12-21', -3)).chart_data[23]).toEqual({
    start_date: '2026-12-21T23:00:00-03:00',
    value: 61,
    max: 61,
    min: 61,
  });
  // A period without any reading has an empty chart, not 24 empty slots.
  expect((await dayAt('2026-12-22', -3)).chart_data).toEqual([]);
  expect((await dayAt('2026-12-22', 5.5)).chart_data[8]).toMatchObject({ value: 61 });
});

// The first hour is both uploaded and sent along with the query, the second is only sent along.
// Each burns 60, so the total must be 120; counting the first twice would make it 180.
it('counts what the phone still keeps back, but not twice', async () => {
  const ask = backend();
  const burned = { rest_calories: 60, activity_calories: 0 };
  const [first, second] = AT.map((timestamp) => ({ timestamp, ...burned }));
  await ask('POST /calory_monitor', {
    calories_monitor: [{ date, total_values: [{ registered_at: first?.timestamp, ...burned }] }],
  });
  const query = { start: '2026-12-21', range_type: DAY, timezone_offset: -3, other_values: [first, second] };
  expect((await ask('POST /calory_monitor_by_range', query)).body.total_calories).toBe(120);
});

describe('the demonstration account', () => {
  const demonstration = () => backend(demonstrationRecords(new Date('2026-12-26T15:20').getTime()));
  // dayjs gives the offset in minutes and the queries take hours. It is that of the machine
  // running the tests, because the dates given without an offset are read in its local time too.
  const timezone_offset = dayjs('2026-12-26').utcOffset() / 60;

  it('has weeks whose mean is that of their days', async () => {
    const ask = demonstration();
    const pulse = (start: string, range_type: number) =>
      ask('POST /heart_rate_monitor_by_range', { start, range_type, timezone_offset });
    const means = [];
    // The seven days from Sunday the 13th to Saturday the 19th, each asked as a period of its own.
    for (let day = 13; day < 20; day++) means.push((await pulse(`2026-12-${day}`, DAY)).body.mean);

    const { body: week } = await pulse('2026-12-13', WEEK);
    expect(week.chart_data.map(({ value }: { value: number }) => value)).toEqual(means);
    // The days' means are already rounded, which can shift their average by up to a half, and the
    // week's mean is rounded once more. Together that allows a difference of 1, so exact equality
    // would be too strict.
    expect(Math.abs(week.mean - means.reduce((sum, value) => sum + value) / 7)).toBeLessThanOrEqual(1);
  });

  it('already holds what a watch of the same person uploads, up to the last full hour', async () => {
    const ask = demonstration();
    const now = new Date('2026-12-26T15:20').getTime();
    // The rest of a reading, with its `max` and `min`, is passed on under the same names.
    const avgValues = dayOf('2026-12-26', now).heartRate.map(({ at, value, ...range }) => ({
      registeredAt: dayjs(at).format(),
      heartRate: value,
      ...range,
    }));
    const answered = statuses(
      await ask('POST /heart_rate_monitor', { heartRateMonitor: [{ date, avgValues }] }),
    );
    // It is 15:20, so the demonstration holds the hours before 15:00 and answers 409 for them.
    // What was measured from 15:00 on is new to it.
    expect(answered).toEqual(
      avgValues.map(({ registeredAt }) => (dayjs(registeredAt).hour() < 15 ? 409 : 201)),
    );
  });

  it('gives every exercise once, page by page, and the last day of a period with them', async () => {
    const ask = demonstration();
    // A Sunday, and the midnight at which the Saturday eight weeks later begins.
    const period = { start: dayjs('2026-10-25').toISOString(), end: dayjs('2026-12-19').toISOString() };
    // A page large enough for the whole period serves as the measure for the small pages below.
    const all = (await ask('GET /exercises', undefined, { ...period, page_size: '100' })).body.exercises;
    // The newest exercise comes first. It is from the 19th although `end` is the midnight at which
    // that day begins, so the last day counts in full.
    expect(dayjs(all[0].registered_at).format('YYYY-MM-DD')).toBe('2026-12-19');

    const paged = [];
    // Starts with an empty token to enter the loop; being falsy, it is not sent with the first
    // query. The loop ends when an answer gives null for the next page.
    for (let page_token: string | undefined = ''; page_token !== null; ) {
      const query: Record<string, string> = { ...period, page_size: '4', ...(page_token && { page_token }) };
      const { body } = await ask('GET /exercises', undefined, query);
      paged.push(...body.exercises);
      page_token = body.next_page_token;
    }
    // Compares the order too, so an exercise that is repeated, skipped or moved between pages
    // fails here.
    expect(paged).toEqual(all);
  });
});

describe('an exercise', () => {
  const exercise = exerciseWith({ steps: { total: 9 } });

  // The bounds of what is accepted: nulls, empty lists and a type given as text; a pool swim with
  // its pool; and a run with recovery time, pace, route and training plan.
  it.each([
    exerciseWith({ heart_rate: { bpm: null, values: [], heartRateZones: null }, geolocation: [] }, '2'),
    exerciseWith({ swimming: { poolSize: 25 } }, activityTypes.poolSwimming),
    exerciseWith({
      general: { recoveryTimeDate: '2026-12-22 08:00:00' },
      pace: {
        paceByKm: [{ averageBpm: 150, distanceInKm: 0.4, minutes: 5, seconds: 48, secondsDuration: 139 }],
      },
      geolocation: [{ latitude: -23.5, longitude: -46.6 }],
      sportPlan: {
        planType: 1,
        activityBpmControl: 87,
        sportPlanActionsResume: [{ type: 1, time: 300, actionBpmControl: 87 }],
      },
    }),
  ])('is taken with as much or as little as its watch has told: %#', async (told) => {
    expect(statuses(await backend()('POST /exercises', told))).toEqual([201]);
  });

  // The id is the last segment of the `location` header. The changes name it in their body, while
  // the query takes it as a parameter of the route.
  it('is reached by the id that its upload answers', async () => {
    const ask = backend();
    const { headers } = await ask('POST /exercises', exercise);
    const id = headers?.location?.split('/').at(-1) ?? '';
    await ask('PUT /exercises', { exercise_id: id, custom_name: 'Patins' });
    await ask('PUT /exercises/effort', { exercise_id: id, effort: 4 });
    expect((await ask('GET /exercises/:id', undefined, { id })).body).toMatchObject({
      ...exercise,
      id,
      custom_name: 'Patins',
      effort: 4,
    });
  });

  // A deletion has to leave a trace: the repeated upload answers 409 as for a record still held,
  // gives no location, and the exercise does not come back to the list.
  it('stays deleted when the watch uploads it again', async () => {
    const ask = backend();
    const { headers } = await ask('POST /exercises', exercise);
    await ask('DELETE /exercises/:id', undefined, { id: headers?.location?.split('/').at(-1) ?? '' });
    const again = await ask('POST /exercises', exercise);
    expect([statuses(again), again.headers]).toEqual([[409], undefined]);
    expect((await ask('GET /last_exercises/:count', undefined, { count: '3' })).body).toEqual([]);
  });
});

// Follows one night through three states: only sent along by the phone, uploaded with a rating,
// and rated anew. Its id must be usable from the moment that the backend holds it.
it("has an id for a night only once it holds it, and keeps the night's rating", async () => {
  const ask = backend();
  const today = night('2026-12-26T06:40:00-03:00');
  const lent = { other_values: [today], respiratory_rate_other_values: breathing(today.registered_at) };
  const nightOf = async (others?: object) => {
    const query = { start: '2026-12-26', range_type: DAY, timezone_offset: -3, ...others };
    return (await ask('POST /sleep_monitor_by_range', query)).body.chart_data[0];
  };
  // The phone alone has this night yet, so there is nothing that a rating could be stored on.
  expect(await nightOf(lent)).toMatchObject({ id: '00000000-0000-0000-0000-000000000000', rating: null });

  const rated = { ...today, respiratory_rate_records: [], rating: 2 };
  await ask('POST /sleep_monitor', { disable_one_day_rule: true, sleep_monitor: [rated] });
  // The phone still sends its copy along, without a rating. The 2 shows that the night held wins
  // over the copy.
  const { id, rating } = await nightOf(lent);
  expect(rating).toBe(2);
  await ask('PUT /sleep/rating', { sleep_id: id, rating: 3 });
  // Asked without the phone's copy, so the night and its new rating can only come from the
  // records.
  expect(await nightOf()).toMatchObject({ id, rating: 3 });
});
