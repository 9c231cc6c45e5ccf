/*
 * Keeps the ids of rated help topics as a set in memory and as a list in storage, since JSON has
 * no sets.
 */
import { required, text } from '@/bridge/shape';
import { Storage } from '@/core/storage';
import { containerStore, useLatestState } from '@/core/store';

const ANSWERED_TOPICS = 'useFaqFeedbackContext-topicIdsAlreadyAnswered';

const NONE: ReadonlySet<string> = new Set();

/** The help topics that the user has rated. */
function useFaqFeedbackData() {
  const [topicIdsAlreadyAnswered, setAnswered, getAnswered] = useLatestState(NONE);

  async function loadCaches() {
    const ids = await Storage.getJsonData(ANSWERED_TOPICS, [required(text)]);
    // Nothing stored leaves the present set as it is.
    if (ids) setAnswered(new Set(ids));
  }

  function addAnsweredTopicId(id: string) {
    // A copy, because `NONE` is shared and a set changed in place would be the same state to
    // React. Adding an id twice changes nothing.
    const answered = new Set(getAnswered()).add(id);
    setAnswered(answered);
    Storage.persist(ANSWERED_TOPICS, [...answered]);
  }

  return {
    data: { topicIdsAlreadyAnswered },
    actions: { loadCaches, addAnsweredTopicId, resetStore: () => setAnswered(NONE) },
  };
}

export const [FaqFeedbackStoreProvider, useFaqFeedbackContext] = containerStore(useFaqFeedbackData);

export { useFaqFeedbackData as __useFaqFeedbackData };
