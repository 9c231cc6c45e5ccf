import { dayjs } from 'ui-kit/base';
import { ActionType, PlanType } from '@/bridge/codes';
import type { DayPlan } from '@/bridge/records';
import { twoDigits } from '@/core/time';

const PLAN_NAMES: { [type: number]: string } = {
  [PlanType.Run3Km]: '3 km',
  [PlanType.Run5Km]: '5 km',
  [PlanType.Run10Km]: '10 km',
};

const UNKNOWN = 'Unknown';

export const getPlanType = (planType?: PlanType) => PLAN_NAMES[Number(planType)] ?? UNKNOWN;

const { FastWalking, Running, MediumPaceRunning, FastRunning } = ActionType;

/** Of the action that the runner is at. */
const DESCRIPTIONS: { [type: number]: string } = {
  [FastWalking]: 'Caminhada',
  [Running]: 'Corrida leve',
  [MediumPaceRunning]: 'Corrida moderada',
  [FastRunning]: 'Corrida rápida',
};

export const getCurrentActionDescription = (actionType?: ActionType) =>
  DESCRIPTIONS[Number(actionType)] ?? UNKNOWN;

/** Of an action in a list. */
const TITLES: { [type: number]: string } = {
  [FastRunning]: 'Corrida Rápida',
  [FastWalking]: 'Caminhada rápida',
  [Running]: 'Correndo',
  [MediumPaceRunning]: 'Corrida em ritmo médio',
};

export const getTextWalkingOrRunning = (actionType?: ActionType) => TITLES[Number(actionType)] ?? '';

/** Which icon an action has. */
export const getActionType = (actionType?: ActionType) =>
  actionType === FastWalking ? 'walking' : 'running';

const minutesAndSeconds = (seconds: number) =>
  [Math.floor(seconds / 60), Math.floor(seconds % 60)].map(twoDigits);

export const convertSecondsToMinutes = (seconds: number) => minutesAndSeconds(seconds).join(':');

export function getFormattedTime(seconds: number) {
  const [minutes, rest] = minutesAndSeconds(seconds);
  return `${minutes}'${rest}"`;
}

export const formatEstimatedDistance = (metres?: number) => (metres ? `${metres / 1000} km` : '');

/** A plan may list its days of rest too. */
export const isTrainingDay = (day?: DayPlan): day is DayPlan => !!day?.actionContent?.length;

const DAY = 'YYYY-MM-DD';

/** The weeks of a plan, from Sunday to Saturday, also those without a training. */
export function getTotalWeeks(days?: DayPlan[]) {
  if (!days) return [];
  const dates = days.length > 0 ? days.map(({ date }) => date).sort() : [dayjs().format(DAY)];
  const weeks = [];
  const last = dayjs(dates.at(-1));
  for (let start = dayjs(dates[0]).startOf('week'); !start.isAfter(last, 'day'); start = start.add(1, 'week'))
    weeks.push({ startOfWeek: start.format(DAY), endOfWeek: start.endOf('week').format(DAY) });
  return weeks;
}

type Week = ReturnType<typeof getTotalWeeks>[number];

export const isInWeek = ({ startOfWeek, endOfWeek }: Week, date: string) =>
  startOfWeek <= date && date <= endOfWeek;

/** The dates of one of the plan's weeks, each with what the plan has for it. */
export const getDaysOfWeek = (days: DayPlan[], week?: Week) =>
  Array.from({ length: 7 }, (_, place) => {
    const date = dayjs(week?.startOfWeek).startOf('week').add(place, 'day').format(DAY);
    return { date, day: days.find((day) => day.date === date) };
  });
