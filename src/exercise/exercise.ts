import { isCancel } from 'axios';
import { useRef } from 'react';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { startAll } from '@/core/async';
import { inThisSession } from '@/core/backend/client';
import { DEBUG } from '@/core/consoleFormats';
import { Logger } from '@/core/logger';
import { containerStore } from '@/core/store';
import { ActivityHistoryService } from './history/ActivityHistoryService';
import { replacePart } from './history/parts';
import { useCutExercises } from './useCutExercises';
import { useExerciseHistory } from './useExerciseHistory';
import { useLiveExercise } from './useLiveExercise';
import { useQuickActivity } from './useQuickActivity';

function useExerciseData() {
  const history = useExerciseHistory();
  const quick = useQuickActivity();
  const cuts = useCutExercises(history.refreshHome);
  const lastUpload = useRef<Promise<unknown>>(Promise.resolve());

  /** Answers the backend's id, or null; it never fails. */
  async function send(exercise: LiveActivitySnapshot) {
    const id = await ActivityHistoryService.sendActivityToService(exercise, cuts.videoOf(exercise));
    // One that its user has deleted is held without an id: its part would bring it back.
    if (id !== null) cuts.dropPartOf(exercise);
    return id || null;
  }

  async function sendFromWatch(exercise: LiveActivitySnapshot) {
    cuts.replacePartOf(exercise);
    const id = await send(exercise);
    if (!id) return;
    // By the next sync the watch may have deleted its record. After a sign-out it would wait for the next user.
    await inThisSession(replacePart(exercise.startDate)).catch(
      (reason) => isCancel(reason) || cuts.keepDue(exercise),
    );
  }

  async function upload(exercise: LiveActivitySnapshot, videoId?: string | null) {
    cuts.keep(exercise, videoId, true);
    const sending = send(exercise);
    lastUpload.current = sending;
    const id = await inThisSession(sending);
    history.refreshHome();
    return id;
  }

  const live = useLiveExercise({ keepCut: cuts.keep, upload });

  /** Uploads every exercise that the watch holds; fails only when the watch can't be read, or the user has left. */
  async function syncHistoryActivityFromWatch() {
    try {
      const onWatch = await ActivityHistoryService.syncHistoryActivityFromWatch();
      // The backend keeps the first to arrive, and only the live upload knows the training video.
      const uploads = onWatch.filter((exercise) => !live.isUploading(exercise)).map(sendFromWatch);
      // What is still overdue now, the watch has no record of.
      await inThisSession(Promise.all([...uploads, cuts.uploadOverdue()]));
    } catch (error) {
      if (!isCancel(error)) Logger.error(DEBUG.BgRed, 'Erro ao sincronizar Activity!', error);
      throw error;
    }
    Logger.log(DEBUG.BgYellow, 'Activity History Sincronizado com sucesso!');
    history.refreshHome();
  }

  return {
    data: { ...live.data, ...history.data, ...quick.data },
    actions: {
      ...live.actions,
      ...history.actions,
      ...quick.actions,
      syncHistoryActivityFromWatch,
      /** For an exercise that this store hasn't followed, as one of a running plan. */
      sendActivityToService: (exercise: LiveActivitySnapshot) => upload(exercise),
      /** For one that this store hasn't followed either, and that its watch may never hand over. */
      keepCutExercise: (seen: LiveActivitySnapshot) => cuts.keep(seen),
      /** For the end of the user's stay: what only the phone has seen would go with it. */
      sendCutExercises: () => lastUpload.current.then(cuts.uploadAll),
      loadCaches: () => startAll([history.load, quick.load]),

      /** Makes room for the next exercise. */
      resetExercise() {
        live.reset();
        history.forgetToday();
        history.actions.getTodayHistoryActivity();
      },

      resetStore() {
        live.reset();
        history.reset();
        quick.reset();
      },
    },
  };
}

export type ExerciseStore = ReturnType<typeof useExerciseData>;

/** The store's record changes every second during an exercise: take the part that you need. */
export const [ExerciseStoreProvider, useExerciseContext] = containerStore(useExerciseData);

export { useExerciseData as __useExerciseData };
