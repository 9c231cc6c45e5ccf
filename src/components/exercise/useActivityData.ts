import type { PlanType } from '@/bridge/codes';
import { usePairingContext } from '@/container';
import type { DeviceModel } from '@/core/constants/deviceModels';
import type { AppActivity } from '@/exercise/AppActivity';
import {
  ACTIVITY_BY_PROVIDER,
  type ActivityListEntry,
  AVAILABLE_SPORT_PLANS,
} from '@/exercise/activityLists';

/** The model whose tables tell about an exercise: the one that recorded it, or else the paired one. */
export const useModelOf = (provider?: DeviceModel | null) =>
  usePairingContext(({ data }) => provider || data.lastPairedDeviceModel);

/** Name and picture of an exercise: those of its running plan, or of its entry in the model's catalogue. */
export function useActivityData(
  name: string | undefined,
  provider?: DeviceModel | null,
  planType?: PlanType | null,
): Partial<ActivityListEntry> | undefined {
  const model = useModelOf(provider);
  if (planType) return AVAILABLE_SPORT_PLANS[planType] ?? {};
  return model ? ACTIVITY_BY_PROVIDER[model]?.find(({ NAME }) => NAME === name) : undefined;
}

/** What an exercise is called: by its user, by the plan that it belongs to, or after its kind. */
export const titleOfActivity = (
  { customName, sportPlan, name }: AppActivity,
  entry?: Partial<ActivityListEntry>,
) => customName || sportPlan?.activityTitle || entry?.NAME || name || '';
