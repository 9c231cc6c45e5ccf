import type { DayPlan } from '@/bridge/records';

export type DoneSportsPlanProps = { dayPlanContent: DayPlan[] };

/** The user's running plan, day by day. */
export const DoneSportsPlan = (_: DoneSportsPlanProps) => null;
