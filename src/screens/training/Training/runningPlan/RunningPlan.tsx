import { useRunningSportsPlanContext } from '@/container';
import { DoneSportsPlan } from './DoneSportsPlan';
import { NewSportPlan } from './NewSportPlan';

/** The user's running plan, or the choice of one. */
export function RunningPlan() {
  const plan = useRunningSportsPlanContext(({ data }) => data.runningSportPlan);
  return plan ? <DoneSportsPlan dayPlanContent={plan.dayPlanContent} /> : <NewSportPlan />;
}
