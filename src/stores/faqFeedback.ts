import { containerStore, unbuilt } from '@/core/store';

export function __useFaqFeedbackData() {
  return { data: {}, actions: { loadCaches: unbuilt } };
}

export const [FaqFeedbackStoreProvider, useFaqFeedbackContext] = containerStore(__useFaqFeedbackData);
