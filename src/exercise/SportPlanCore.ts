import { dayjs } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import type { PlanType } from '@/bridge/codes';
import type { DayPlan, RunningSportPlan } from '@/bridge/records';

/** A day of a running plan, as it is started. */
export interface PlanDayStart {
  dayPlanContent: DayPlan;
  planType: PlanType;
  /** "YYYY-MM-DD". */
  plannedStartDate: string;
}

/** The watch wants every date with time and offset; one without a time is midnight here. */
const watchDate = (date: string) => dayjs(date).format();

/** The commands about running plans. Those of an exercise are answered by events. */
export const SportPlanCore = {
  syncRunningPlanWithDeviceCore: (plan: RunningSportPlan) =>
    BrevanoCore.syncRunningPlanWithDevice({ ...plan, plannedStartDate: watchDate(plan.plannedStartDate) }),
  finishRunningPlanByDateCore: (date: string) => BrevanoCore.finishRunningPlanByDate(watchDate(date)),
  getCurrentRunningPlanCore: BrevanoCore.getCurrentRunningPlan,
  voiceAssistentCore: BrevanoCore.setVoiceAssistant,

  startRunningPlanActivityCore: ({ dayPlanContent, plannedStartDate, planType }: PlanDayStart) =>
    BrevanoCore.startRunningPlanActivity(dayPlanContent, watchDate(plannedStartDate), planType),
  pauseRunningPlanActivityCore: BrevanoCore.pauseRunningPlanActivity,
  resumeRunningPlanActivityCore: BrevanoCore.resumeRunningPlanActivity,
  stopRunningPlanActivityCore: BrevanoCore.stopRunningPlanActivity,
};
