import { usePairingContext } from '@/container';
import { getActivityInfoTypes } from '@/exercise/metrics/appMetrics';
import { ACTIVITY_INFO_TYPE } from '@/exercise/metrics/infoTypes';

/** What the paired model measures during the exercise, besides the time. */
export function useMetrics(activityTypeName: string) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  return getActivityInfoTypes(model, activityTypeName).filter((metric) => metric !== ACTIVITY_INFO_TYPE.TIME);
}
