import { standAloneStore } from '@/core/store';

export function useTrainingVideosData() {
  return { data: {}, actions: {} };
}

export const [TrainingVideosStoreContext, TrainingVideosStoreProvider, useTrainingVideosContext] =
  standAloneStore(useTrainingVideosData);
