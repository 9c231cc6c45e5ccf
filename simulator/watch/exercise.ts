import { dayjs } from 'ui-kit/base';
import { activityTypes } from '@/bridge/codes';
import type { NativeWatchModule } from '@/bridge/nativeWatchModule';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { diary, writeDiary } from '../life/diary';
import { mean } from '../life/figures';
import { HOUR } from '../life/moments';
import { answer, emit, watchInTouch } from './answers';
import { figuresPerMinute, measuredAfter } from './measures';
import { type PlanRun, planProgress, planSeconds, planSummary } from './planProgress';
import { type PairedWatch, pairedWatch, remember } from './state';

/** The states of an exercise, as the watch numbers them. */
const STARTED = 2;
const RESUMED = 3;
const PAUSED = 4;

/** Why a watch starts no exercise. */
const ALREADY_RUNNING = 1;
const LOW_BATTERY = 2;
const PLAN_WITHOUT_ACTIONS = 5;

const LOWEST_BATTERY = 10;
/** A watch ends a forgotten exercise by itself. */
const LONGEST = 6 * HOUR;

/** Free exercises and those of a running plan speak by events of their own, and end with another state. */
const FREE = {
  error: 'activity-error',
  started: 'activity-started-v2',
  status: 'activity-status-v2',
  update: 'activity-update-v2',
  completed: 'activity-completed-v2',
  over: 5,
} as const;
const PLANNED = {
  error: 'running-plan-activity-error',
  started: 'running-plan-activity-started',
  status: 'running-plan-activity-update',
  update: 'running-plan-activity-update',
  completed: 'running-plan-activity-completed',
  over: 0,
} as const;

const languageOf = (plan?: PlanRun) => (plan ? PLANNED : FREE);

interface Start {
  /** The watch's own code. */
  type: number;
  locationEnabled: boolean;
  activityOrigin: 'Phone' | 'Watch';
  plan?: PlanRun;
}

/** An exercise on a watch: it goes on by the clock, whatever the phone does. */
export interface Exercise extends Start {
  startDate: string;
  status: number;
  /** Milliseconds until it was last halted, and since when it runs again. */
  before: number;
  since?: number;
  /** What the app knows: the state, and how many actions of the plan have begun. */
  told?: number;
  toldActions?: number;
  /** What remains of it when it is over. */
  record?: LiveActivitySnapshot;
}

let ticking: ReturnType<typeof setInterval> | undefined;

const limitOf = ({ plan }: Exercise) => (plan ? planSeconds(plan) * 1000 : LONGEST);
const millisecondsOf = (exercise: Exercise) => {
  const { before, since } = exercise;
  return Math.min(limitOf(exercise), before + (since === undefined ? 0 : Date.now() - since));
};
const secondsOf = (exercise: Exercise) => Math.floor(millisecondsOf(exercise) / 1000);

/** Which of `activityTypes` it is. */
const activityOf = ({ type }: Exercise, watch: PairedWatch) =>
  Object.values(activityTypes).find((known) => watch.exerciseCode(known) === type) ?? type;

function snapshotOf(exercise: Exercise, watch: PairedWatch): LiveActivitySnapshot {
  const { type, activityOrigin, plan } = exercise;
  const seconds = secondsOf(exercise);
  return {
    ...measuredAfter(seconds, { ...exercise, type: activityOf(exercise, watch) }),
    type,
    activityOrigin,
    sportPlan: plan && planSummary(plan, seconds),
  };
}

/** Lets its clock run, and with it the day's totals. */
function run(exercise: Exercise, watch: PairedWatch, status: number) {
  const start = Date.now();
  const end = start + limitOf(exercise) - exercise.before;
  const perMinute = figuresPerMinute(activityOf(exercise, watch));
  writeDiary({ exertions: [...diary.exertions, { start, end, perMinute }] });
  exercise.since = start;
  exercise.status = status;
  remember();
}

function halt(exercise: Exercise, status: number) {
  writeDiary({
    exertions: diary.exertions.map((exertion) =>
      exertion.start === exercise.since ? { ...exertion, end: Math.min(exertion.end, Date.now()) } : exertion,
    ),
  });
  exercise.before = millisecondsOf(exercise);
  exercise.since = undefined;
  exercise.status = status;
  remember();
}

function finish(exercise: Exercise, watch: PairedWatch) {
  if (exercise.record) return;
  halt(exercise, languageOf(exercise.plan).over);
  const measured = snapshotOf(exercise, watch);
  exercise.record = { ...measured, averageBpm: Math.round(mean(measured.bpmList ?? [])) };
  watch.memory.exercises.push(exercise.record);
  remember();
}

/** The paired watch and its exercise, which is over once its time is up. */
function present() {
  const watch = pairedWatch();
  const exercise = watch?.memory.exercise;
  if (!watch || !exercise) return;
  if (millisecondsOf(exercise) >= limitOf(exercise)) finish(exercise, watch);
  return { watch, exercise };
}

export function isExercising() {
  const exercise = present()?.exercise;
  return exercise !== undefined && !exercise.record;
}

/** Tells the app how the exercise stands, if the watch is in touch. */
function tell() {
  const { watch, exercise } = present() ?? {};
  if (!watch || !exercise) return clearInterval(ticking);
  if (!watchInTouch()) return;
  const { plan, status, told, record } = exercise;
  const language = languageOf(plan);
  if (record) {
    watch.memory.exercise = undefined;
    remember();
    emit(language.completed, { ...record, status });
    return;
  }
  const snapshot = { ...snapshotOf(exercise, watch), status };
  if (told === undefined) emit(language.started, snapshot);
  if (told !== status) {
    exercise.told = status;
    remember();
    emit(language.status, snapshot);
  } else if (status !== PAUSED) emit(language.update, snapshot);
  if (plan) tellAction(exercise, plan);
}

function tellAction(exercise: Exercise, plan: PlanRun) {
  const { begun, total } = planProgress(plan, secondsOf(exercise));
  const action = begun.at(-1);
  if (!action || begun.length === exercise.toldActions) return;
  const { actionType, lowHeart, highHeart } = action;
  emit('running-plan-action-status', {
    actionType,
    lowHeart,
    highHeart,
    currentLap: begun.length,
    totalLaps: total,
  });
  exercise.toldActions = begun.length;
}

/** Reports the paired watch's exercise now and every second, for as long as there is one. */
export function followExercise() {
  clearInterval(ticking);
  ticking = setInterval(tell, 1000);
  tell();
}

export function begin(watch: PairedWatch, start: Start) {
  const refusal =
    (isExercising() && ALREADY_RUNNING) ||
    (watch.memory.battery < LOWEST_BATTERY && LOW_BATTERY) ||
    (start.plan && !start.plan.day.actionContent?.length && PLAN_WITHOUT_ACTIONS);
  if (refusal) {
    if (watchInTouch()) emit(languageOf(start.plan).error, { errorCode: watch.numberAsSent(refusal) });
    return;
  }
  watch.memory.exercise = { ...start, startDate: dayjs().format(), status: STARTED, before: 0 };
  run(watch.memory.exercise, watch, STARTED);
  followExercise();
}

/** A button of the watch, which does nothing without an exercise. */
const button = (press: (exercise: Exercise, watch: PairedWatch) => void) => () => {
  const { watch, exercise } = present() ?? {};
  if (!watch || !exercise) return;
  press(exercise, watch);
  tell();
};

export const pauseExercise = button((exercise) => {
  if (exercise.since !== undefined) halt(exercise, PAUSED);
});
export const resumeExercise = button((exercise, watch) => {
  if (exercise.status === PAUSED) run(exercise, watch, RESUMED);
});
export const endExercise = button(finish);

/** Without a word to the phone. */
export function breakOffExercise() {
  const { watch, exercise } = present() ?? {};
  if (watch && exercise) finish(exercise, watch);
}

const order = (start: Omit<Start, 'activityOrigin'>) =>
  answer((watch) => begin(watch, { ...start, activityOrigin: 'Phone' }), pairedWatch()?.startTime);
const pause = () => answer(pauseExercise);
const resume = () => answer(resumeExercise);
const stop = () => answer(endExercise);

export const exercise = {
  startActivityByTypeV2: ({ type, locationEnabled }) => order({ type, locationEnabled }),
  pauseActivityV2: pause,
  resumeActivityV2: resume,
  stopActivityV2: stop,

  startRunningPlanActivity: (day, _plannedStartDate, planType) =>
    order({ type: activityTypes.run, locationEnabled: true, plan: { day, planType } }),
  pauseRunningPlanActivity: pause,
  resumeRunningPlanActivity: resume,
  stopRunningPlanActivity: stop,
} satisfies Partial<NativeWatchModule>;
