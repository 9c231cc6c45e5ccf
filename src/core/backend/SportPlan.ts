import type { PlanType } from '@/bridge/codes';
import { runningSportPlan } from '@/bridge/records';
import { address } from './address';
import { bodyAs, nothing, orWhenMissing } from './answers';
import { apiV4 } from './client';

/** All plans are for running. */
export const PLAN_EXERCISE_TYPE = 2;

/** What the backend makes a running plan from. */
export interface SportPlanRequest {
  exerciseType: number;
  /** "YYYY-MM-DD". */
  plannedStartDate: string;
  planType: PlanType;
  /** Which set of weekdays. */
  trainingDays: number;
  /** Whole years. */
  userAge: number;
}

export const SportPlan = {
  /** Null for who has none. */
  getSportPlanService: () => apiV4.get('/sportPlan').then(bodyAs(runningSportPlan), orWhenMissing(null)),

  /** What a plan would look like; nothing is kept. */
  getSportPlanTemplateService: (request: SportPlanRequest, signal?: AbortSignal) =>
    apiV4.get(address('/sportPlan/template', { ...request }), { signal }).then(bodyAs(runningSportPlan)),

  /** Here alone the backend writes the name of the days with a double n. */
  postSportPlanService: ({ trainingDays, ...request }: SportPlanRequest) =>
    apiV4.post('/sportPlan', { ...request, trainningDays: trainingDays }).then(bodyAs(runningSportPlan)),

  /** A plan that is gone already is as good as deleted: the watch may have refused after the first attempt. */
  deleteSportPlanService: () => apiV4.delete('/sportPlan').then(nothing, orWhenMissing(undefined)),
};
