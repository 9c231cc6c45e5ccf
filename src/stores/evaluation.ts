/*
 * Decides when the app may ask for a rating, from the time it last asked, the first-setup flag of
 * the last paired model and two use counters. `getCacheEvaluationData` fills the refs from storage
 * and checks once; later uses go through `bump`, which checks again and stores the count. The
 * result lies in a ref, so a change causes no render and readers must look at `current`
 * themselves.
 */
import { type RefObject, useRef } from 'react';
import { dayjs } from 'ui-kit/base';
import { figure, flag, recordOf, text } from '@/bridge/shape';
import { FIRST_SETTINGS_FLAGS, Storage } from '@/core/storage';
import { containerStore } from '@/core/store';
import { timeSince } from '@/core/time';
import { Smartwatch } from '@/watch/Smartwatch';

const LAST_EVALUATION = 'lastEvaluationTime';
const DISPLAY_COUNTER = 'watchDisplayCounter';
const EXERCISE_COUNTER = 'exerciseCounter';

const TIME_FORMAT = 'DD/MM/YYYY HH:mm';
const USES_BEFORE_ASKING = 10;

const monthsSince = (time: string) => timeSince(dayjs(time, TIME_FORMAT, true), 'month');

/** When to ask the user to rate the app. Nothing here is drawn: readers look when they need to know. */
function useEvaluationData() {
  const lastEvaluation = useRef<string | null>(null);
  const displayCounter = useRef(0);
  const exerciseCounter = useRef(0);
  const firstSettingsFlags = useRef<Record<string, boolean> | null>(null);
  const enableEvaluationModal = useRef(false);

  // Less than a month after the last time the answer is no, whatever the counters say. Without a
  // model that is marked as set up it is yes. Otherwise only a full counter switches it on, and
  // counters below ten leave the earlier answer standing.
  function checkEnableShowModal() {
    const model = Smartwatch.getLastPairedDeviceModel();
    if (lastEvaluation.current && monthsSince(lastEvaluation.current) < 1) {
      enableEvaluationModal.current = false;
    } else if (model && firstSettingsFlags.current?.[model]) {
      for (const counter of [displayCounter, exerciseCounter]) {
        if (counter.current < USES_BEFORE_ASKING) continue;
        enableEvaluationModal.current = true;
        // Starts the next ten uses. The prompt stays enabled until it is shown, reset or silenced
        // by the one-month rule.
        counter.current = 0;
      }
    } else {
      enableEvaluationModal.current = true;
    }
  }

  async function getCacheEvaluationData() {
    const flags = await Storage.getJsonData(FIRST_SETTINGS_FLAGS, recordOf(flag)).catch(() => null);
    // When the flags can't be read, those already held are kept.
    if (flags) firstSettingsFlags.current = flags;

    const stored = await Storage.getJsonData(LAST_EVALUATION, text);
    // The made-up time is old enough to pass the one-month rule, and is held in memory only.
    lastEvaluation.current = stored ?? dayjs().subtract(2, 'months').format(TIME_FORMAT);
    if (stored && monthsSince(stored) > 1) {
      Storage.persist(DISPLAY_COUNTER, 0);
      Storage.persist(EXERCISE_COUNTER, 0);
    }

    displayCounter.current = (await Storage.getJsonData(DISPLAY_COUNTER, figure)) ?? 0;
    exerciseCounter.current = (await Storage.getJsonData(EXERCISE_COUNTER, figure)) ?? 0;
    checkEnableShowModal();
  }

  function bump(counter: RefObject<number>, key: string) {
    counter.current += 1;
    // Checked before storing, because the check may empty the counter: the tenth use makes it 10,
    // enables the prompt, sets it to 0, and 0 is what gets stored.
    if (counter.current > 1) checkEnableShowModal();
    Storage.persist(key, counter.current);
  }

  /** Answers the time as it is kept. */
  function setLastEvaluation(time: dayjs.Dayjs) {
    lastEvaluation.current = time.format(TIME_FORMAT);
    Storage.persist(LAST_EVALUATION, lastEvaluation.current);
    return lastEvaluation.current;
  }

  function setShownEvaluationModal() {
    // The new time keeps the checks of the coming month from enabling the prompt again.
    setLastEvaluation(dayjs());
    enableEvaluationModal.current = false;
  }

  /** The next user's uses are counted anew; when somebody was last asked on this phone stays. */
  function resetStore() {
    displayCounter.current = 0;
    exerciseCounter.current = 0;
    enableEvaluationModal.current = false;
  }

  return {
    data: { enableEvaluationModal, lastEvaluation },
    actions: {
      getCacheEvaluationData,
      checkEnableShowModal,
      /** Counts a watch face that was sent to the watch or deleted there. */
      bumpDisplayCounter: () => bump(displayCounter, DISPLAY_COUNTER),
      /** Counts an exercise that was started from the app. */
      bumpExerciseCounter: () => bump(exerciseCounter, EXERCISE_COUNTER),
      setShownEvaluationModal,
      setLastEvaluation,
      resetStore,
    },
  };
}

export const [EvaluationStoreProvider, useEvaluationContext] = containerStore(useEvaluationData);

export { useEvaluationData as __useEvaluationData };
