import type { PlanType } from '@/bridge/codes';
import type { DayPlan } from '@/bridge/records';
import { sum } from '../life/figures';

/** A day of a running plan that is being run. */
export interface PlanRun {
  day: DayPlan;
  planType: PlanType;
}

const BPM_CONTROL = 87;

export const planSeconds = ({ day: { actionContent = [] } }: PlanRun) =>
  sum(actionContent.map(({ timeInSeconds }) => timeInSeconds));

/** The actions that have begun so many seconds into the day. */
export function planProgress({ day: { actionContent = [] } }: PlanRun, seconds: number) {
  let end = 0;
  const begun = actionContent.filter(({ timeInSeconds }) => {
    end += timeInSeconds;
    return end - timeInSeconds <= seconds;
  });
  return { begun, total: actionContent.length };
}

export const planSummary = (run: PlanRun, seconds: number) => ({
  planType: run.planType,
  activityBpmControl: BPM_CONTROL,
  sportPlanActionsResume: planProgress(run, seconds).begun.map(({ actionType, timeInSeconds }) => ({
    type: actionType,
    time: timeInSeconds,
    actionBpmControl: BPM_CONTROL,
  })),
});
