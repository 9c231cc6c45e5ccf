import type { PlanType } from '@/bridge/codes';
import type { RunningSportPlan } from '@/bridge/records';
import { address } from './address';
import { body, nothing, orWhenMissing } from './answers';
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
  getSportPlanService: () => apiV4.get<RunningSportPlan>('/sportPlan').then(body, orWhenMissing(null)),

  /** What a plan would look like; nothing is kept. */
  getSportPlanTemplateService: (request: SportPlanRequest, signal?: AbortSignal) =>
    apiV4.get<RunningSportPlan>(address('/sportPlan/template', { ...request }), { signal }).then(body),

  /** Here alone the backend writes the name of the days with a double n. */
  postSportPlanService: ({ trainingDays, ...request }: SportPlanRequest) =>
    apiV4.post<RunningSportPlan>('/sportPlan', { ...request, trainningDays: trainingDays }).then(body),

  /** A plan that is gone already is as good as deleted: the watch may have refused after the first attempt. */
  deleteSportPlanService: () => apiV4.delete('/sportPlan').then(nothing, orWhenMissing(undefined)),
};
