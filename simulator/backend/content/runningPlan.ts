/*
 * Composes running plans day by day, and keeps one for each account. `compose` walks the calendar
 * from the start date and fills the chosen weekdays with the results of `training`, which grow
 * longer from the first to the last. The template route only shows such a plan, while the POST
 * route stores it; both go through `compose`, so equal choices give equal plans. Reading the
 * stored plan links its days to the exercises that were run for it.
 */
import { dayjs } from 'ui-kit/base';
import { ActionType, PlanType } from '@/bridge/codes';
import { aDay, aNumber, taking } from '../demands';
import { held } from '../records/heldRecords';
import { DONE, type Routes, recordsOf, refusal } from '../routes';

const { FastWalking, Running, MediumPaceRunning, FastRunning } = ActionType;

interface PlanRequest {
  planType: number;
  /** 1, 2 or 3: a choice of weekdays. */
  trainingDays: number;
  /** "YYYY-MM-DD" */
  plannedStartDate: string;
  /**
   * In years; the heart rates of each step are worked out from it.
   */
  userAge: number;
}

/** Weekdays by `trainingDays`; a week begins on Sunday. */
const WEEKDAYS: Record<number, number[]> = { 1: [1, 3, 5], 2: [2, 4, 6], 3: [0, 3, 5] };

interface Programme {
  weeks: number;
  /** The pace that the plan trains, and the one that its intervals reach. */
  paces: [steady: ActionType, quick: ActionType];
  /** Of running in the first and in the last training. */
  minutes: [first: number, last: number];
}

const PROGRAMMES: Record<number, Programme> = {
  [PlanType.Run3Km]: { weeks: 3, paces: [Running, MediumPaceRunning], minutes: [10, 20] },
  [PlanType.Run5Km]: { weeks: 5, paces: [Running, FastRunning], minutes: [15, 32] },
  [PlanType.Run10Km]: { weeks: 7, paces: [MediumPaceRunning, FastRunning], minutes: [24, 60] },
};

/** Metres a second, and the share of the highest heart rate to keep within. */
const PACE: Record<ActionType, { speed: number; effort: [number, number] }> = {
  [FastWalking]: { speed: 1.6, effort: [0.5, 0.62] },
  [Running]: { speed: 2.3, effort: [0.62, 0.74] },
  [MediumPaceRunning]: { speed: 2.7, effort: [0.7, 0.82] },
  [FastRunning]: { speed: 3.3, effort: [0.8, 0.9] },
};

type Step = [type: ActionType, minutes: number];

interface Training {
  title: string;
  /**
   * Gets the minutes of running for this training, and may share them out between quick steps and
   * pauses. Lengths may be fractions of a minute; `training` rounds them.
   */
  steps: (minutes: number, paces: Programme['paces']) => Step[];
}

/** The trainings of a week, for so many minutes of running. */
const TRAININGS: [Training, ...Training[]] = [
  {
    title: 'Corrida e caminhada',
    // The running is split into four equal parts, but each pause stays at 2 minutes however long
    // the training gets.
    steps: (minutes, [steady]) =>
      [1, 2, 3, 4].flatMap((): Step[] => [
        [steady, minutes / 4],
        [FastWalking, 2],
      ]),
  },
  {
    title: 'Tiros curtos',
    // Ten equal parts in turn, so only half of the minutes are run at the quick pace: 15 minutes
    // give five bursts of 1.5 and five walks of 1.5.
    steps: (minutes, [, quick]) =>
      [1, 2, 3, 4, 5].flatMap((): Step[] => [
        [quick, minutes / 10],
        [FastWalking, minutes / 10],
      ]),
  },
  { title: 'Ritmo constante', steps: (minutes, [steady]) => [[steady, minutes]] },
];

/**
 * Stands at both ends of each training, so it is the cooling down as well. Its minutes come on top
 * of those of the programme.
 */
const WARM_UP: Step = [FastWalking, 5];

function training(programme: Programme, order: number, userAge: number) {
  const { weeks, paces, minutes } = programme;
  const [first, last] = minutes;
  // The kinds take turns. As each choice of weekdays has three days, a full week holds one of each
  // kind.
  const { title, steps } = TRAININGS[order % TRAININGS.length] ?? TRAININGS[0];
  // Grows in equal steps from `first` to `last`; the -1 makes the last training reach `last`
  // exactly. Over 3 weeks there are 9 trainings, so 10 to 20 minutes gives 10 for order 0, 15 for
  // order 4 and 20 for order 8.
  const running = first + ((last - first) * order) / (weeks * TRAININGS.length - 1);
  // The common estimate of the highest heart rate: at 30 years it is 190, and fast walking should
  // then stay between 95 and 118.
  const highest = 220 - userAge;
  const actionContent = [WARM_UP, ...steps(running, paces), WARM_UP].map(([actionType, length]) => {
    const [low, high] = PACE[actionType].effort;
    return {
      actionType,
      timeInSeconds: Math.round(length * 6) * 10,
      lowHeart: Math.round(highest * low),
      highHeart: Math.round(highest * high),
    };
  });
  // Adds up the rounded times, so the distance fits the steps as shown. The first training of the
  // 3 km plan has 1080 seconds of walking and 600 of running: 1728 + 1380 = 3108 metres, given as
  // 3100.
  const meters = actionContent.reduce(
    (sum, { actionType, timeInSeconds }) => sum + PACE[actionType].speed * timeInSeconds,
    0,
  );
  return {
    title,
    distanceInMeters: Math.round(meters / 100) * 100,
    actionNumCount: actionContent.length,
    actionContent,
  };
}

/** A rest day is in the list too: so the plan's first week is the one that it is to begin in. */
function compose({ planType, trainingDays, plannedStartDate, userAge }: PlanRequest) {
  const programme = PROGRAMMES[planType];
  const weekdays = WEEKDAYS[trainingDays];
  const start = dayjs(plannedStartDate);
  // Unknown choices and unreadable dates end here without a plan, which the routes turn into a
  // 422.
  if (!programme || !weekdays || !start.isValid()) return;
  const dayPlanContent = [];
  // `days` moves on each time, `order` only on a training day, so the list ends with the last
  // training. Nine trainings on Monday, Wednesday and Friday, begun on a Monday, make 19 days. A
  // list of weekdays must not be empty, or the loop would not end.
  for (let order = 0, days = 0; order < programme.weeks * TRAININGS.length; days++) {
    const day = start.add(days, 'day');
    const content = weekdays.includes(day.day())
      ? training(programme, order++, userAge)
      : { title: 'Descanso', distanceInMeters: 0, actionNumCount: 0 };
    dayPlanContent.push({ date: day.format('YYYY-MM-DD'), ...content });
  }
  return { plannedStartDate, planType, dayNumCount: dayPlanContent.length, dayPlanContent };
}

interface HeldPlan {
  /**
   * Undefined both before a plan is made and after it is deleted.
   */
  plan?: ReturnType<typeof compose>;
}

const NEW_PLAN = {
  planType: aNumber,
  // Here the app writes the name of the choice with a double n.
  trainningDays: aNumber,
  plannedStartDate: aDay,
  exerciseType: aNumber,
  userAge: aNumber,
};

const IMPOSSIBLE = refusal(422, 'Não foi possível montar este plano de corrida.');

export const runningPlanRoutes: Routes = {
  'GET /sportPlan/template': ({ query }) => {
    const body = compose({
      planType: Number(query.get('planType')),
      trainingDays: Number(query.get('trainingDays')),
      plannedStartDate: query.get('plannedStartDate') ?? '',
      userAge: Number(query.get('userAge')),
    });
    return body ? { status: 200, body } : IMPOSSIBLE;
  },

  'GET /sportPlan': (_request, context) => {
    const { plan } = recordsOf<HeldPlan>(context.account, 'runningPlan', {});
    if (!plan) return refusal(404, 'Você ainda não tem um plano de corrida.');
    // Only exercises recorded as part of a plan count, not any other run of that day.
    const runs = held(context, 'exercises').filter(({ records }) => records.sportPlan);
    const dayPlanContent = plan.dayPlanContent.map((day) => {
      const run = runs.find(({ at }) => dayjs(at).isSame(day.date, 'day'));
      // Makes a new day instead of writing into the stored one, so the link is worked out afresh
      // at each reading. The exercise's time serves as its id.
      return run ? { ...day, exerciseId: String(run.at) } : day;
    });
    return { status: 200, body: { ...plan, dayPlanContent } };
  },

  'POST /sportPlan': taking(NEW_PLAN, ({ trainningDays, ...rest }, { account }) => {
    // Puts the app's spelling of the field back into the one that `compose` reads.
    const plan = compose({ ...rest, trainingDays: trainningDays });
    if (!plan) return IMPOSSIBLE;
    // Replaces an earlier plan, and only after the new one has proved possible.
    recordsOf<HeldPlan>(account, 'runningPlan', {}).plan = plan;
    return { status: 201, body: plan };
  }),

  'DELETE /sportPlan': (_request, { account }) => {
    recordsOf<HeldPlan>(account, 'runningPlan', {}).plan = undefined;
    return DONE;
  },
};
