import { containerStore, unbuilt } from '@/core/store';

export function __usePedometerHistoryData() {
  return { data: {}, actions: { resetMonitoringPedometerHistory: unbuilt } };
}

export const [PedometerHistoryStoreProvider, usePedometerHistoryContext] =
  containerStore(__usePedometerHistoryData);
