import type { PlanType } from '@/bridge/codes';
import { containerStore } from '@/core/store';

/** What the backend makes a plan from. */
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

export function __useRunningSportsPlanData() {
  return { data: {}, actions: {} };
}

export const [RunningSportsPlanStoreProvider, useRunningSportsPlanContext] =
  containerStore(__useRunningSportsPlanData);
