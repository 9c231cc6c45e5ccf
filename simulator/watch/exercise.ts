import { dayjs } from 'ui-kit/base';
import { activityTypes } from '@/bridge/codes';
import type { NativeWatchModule } from '@/bridge/nativeWatchModule';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { mean } from '../life/figures';
import { answer, emit, watchInTouch } from './answers';
import { measuredAfter } from './measures';
import { type PlanRun, planProgress, planSummary } from './planProgress';
import { type PairedWatch, pairedWatch, remember, state } from './state';

/** The states of an exercise, as the watch numbers them. */
const STARTED = 2;
const RESUMED = 3;
const PAUSED = 4;

/** Why a watch starts no exercise. */
const ALREADY_RUNNING = 1;
const LOW_BATTERY = 2;
const PLAN_WITHOUT_ACTIONS = 5;

const LOWEST_BATTERY = 10;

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

/** The exercise that runs on the paired watch. */
export interface Exercise extends Start {
  watch: string;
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

const millisecondsOf = ({ before, since }: Exercise) =>
  before + (since === undefined ? 0 : Date.now() - since);
const secondsOf = (exercise: Exercise) => Math.floor(millisecondsOf(exercise) / 1000);

function snapshotOf(exercise: Exercise, watch: PairedWatch): LiveActivitySnapshot {
  const { type, activityOrigin, plan } = exercise;
  const seconds = secondsOf(exercise);
  const activity = Object.values(activityTypes).find((known) => watch.exerciseCode(known) === type);
  return {
    ...measuredAfter(seconds, { ...exercise, type: activity ?? type }),
    type,
    activityOrigin,
    sportPlan: plan && planSummary(plan, seconds),
  };
}

function forgetExercise() {
  clearInterval(ticking);
  state.exercise = undefined;
}

/** Tells the app how the exercise stands, once the watch is in touch. */
function tell() {
  const { exercise } = state;
  if (!exercise || exercise.watch !== state.paired) return forgetExercise();
  const watch = watchInTouch();
  if (!watch) return;
  const { plan, status, told, record } = exercise;
  const language = languageOf(plan);
  if (record) {
    emit(language.completed, { ...record, status });
    return forgetExercise();
  }
  const snapshot = { ...snapshotOf(exercise, watch), status };
  if (told === undefined) emit(language.started, snapshot);
  if (told !== status) emit(language.status, snapshot);
  else if (status !== PAUSED) emit(language.update, snapshot);
  exercise.told = status;
  if (plan) tellAction(exercise, plan);
}

function tellAction(exercise: Exercise, plan: PlanRun) {
  const { begun, total, isOver } = planProgress(plan, secondsOf(exercise));
  const action = begun.at(-1);
  if (isOver) return endExercise();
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

function halt(exercise: Exercise, status: number) {
  exercise.before = millisecondsOf(exercise);
  exercise.since = undefined;
  exercise.status = status;
}

export function begin(watch: PairedWatch, start: Start) {
  const refusal =
    (state.exercise && ALREADY_RUNNING) ||
    (watch.memory.battery < LOWEST_BATTERY && LOW_BATTERY) ||
    (start.plan && !start.plan.day.actionContent?.length && PLAN_WITHOUT_ACTIONS);
  if (refusal) return emit(languageOf(start.plan).error, { errorCode: watch.numberAsSent(refusal) });
  state.exercise = {
    ...start,
    watch: watch.address,
    startDate: dayjs().format(),
    status: STARTED,
    before: 0,
    since: Date.now(),
  };
  ticking = setInterval(tell, 1000);
  tell();
}

export function pauseExercise() {
  const { exercise } = state;
  if (exercise?.since === undefined) return;
  halt(exercise, PAUSED);
  tell();
}

export function resumeExercise() {
  const { exercise } = state;
  if (exercise?.status !== PAUSED) return;
  exercise.since = Date.now();
  exercise.status = RESUMED;
  tell();
}

export function endExercise() {
  const { exercise } = state;
  const watch = pairedWatch();
  if (!exercise || !watch || exercise.record) return;
  halt(exercise, languageOf(exercise.plan).over);
  const measured = snapshotOf(exercise, watch);
  exercise.record = { ...measured, averageBpm: Math.round(mean(measured.bpmList ?? [])) };
  watch.memory.exercises.push(exercise.record);
  remember();
  tell();
}

const order = (start: Omit<Start, 'activityOrigin'>) =>
  answer((watch) => begin(watch, { ...start, activityOrigin: 'Phone' }), pairedWatch()?.startTime);
const pause = () => answer(pauseExercise);
const resume = () => answer(resumeExercise);
/** Reaches the watch later when it is out of touch, so that no exercise runs on for ever. */
const stop = () => void setTimeout(endExercise, 300);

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
