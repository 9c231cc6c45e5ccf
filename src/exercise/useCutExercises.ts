import { useEffect, useEffectEvent } from 'react';
import { dayjs } from 'ui-kit/base';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { figure, nullable, required, type Shaped, text, unread } from '@/bridge/shape';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { Activity } from '@/core/backend/Activity';
import type { ApiActivity } from '@/core/backend/ApiActivity';
import { Logger } from '@/core/logger';
import { forgetCachedRanges } from '@/core/rangeCache';
import { Storage } from '@/core/storage';
import { useLatestState } from '@/core/store';
import { useAppStateVisible } from '@/platform/window/useAppStateVisible';
import { useUserContext } from '@/stores/user';
import { reportUnreadable } from '@/watch/reportUnreadable';
import { useIsConnected } from '@/watch/useIsConnected';
import { mapCoreActivityExtendedToApiActivity } from './history/mappers';
import { isSameExercise } from './isSameExercise';

const DAY = 24 * 60 * 60 * 1000;
/** Milliseconds in which an app that was just opened finds a watch that is in reach. */
const TIME_TO_CONNECT = 30000;
/** A watch that records on reports every second, with its whole route: too much to write down each time. */
const SECONDS_BETWEEN_NOTES = 60;

const cutExercise = {
  startDate: required(text),
  /** Ready to be sent: by then another model may be paired, whose codes mean other exercises. */
  body: required(unread<ApiActivity>),
  videoId: nullable(text),
  /** Until when the watch's own record is waited for. */
  dueAt: figure,
} as const;
type CutExercise = Shaped<typeof cutExercise>;

const NONE: CutExercise[] = [];

const keyOf = (userId: string) => `useExerciseContext-cutExercises-${userId}`;

/**
 * What the phone saw of exercises that were given up while the watch was away. The backend takes an exercise only once,
 * and would refuse the watch's whole record after such a part. So a part waits a day, and is uploaded only if that
 * record hasn't come: a watch whose battery ran out may have none.
 */
export function useCutExercises(onUploaded: () => void) {
  const userId = useUserContext(({ data }) => data.loggedUser.id);
  const isConnected = useIsConnected();
  const isInBackground = useAppStateVisible().appState === 'background';
  const [cuts, setCuts, getCuts] = useLatestState(NONE);

  function change(next: CutExercise[]) {
    if (!userId) return;
    setCuts(next);
    Storage.persistLong(keyOf(userId), next);
  }

  function keep(seen: LiveActivitySnapshot, videoId: CutExercise['videoId']) {
    // The backend knows an exercise by its start.
    if (!seen.startDate || !dayjs(seen.startDate).isValid()) return;
    const body = mapCoreActivityExtendedToApiActivity(seen);
    const others = getCuts().filter((cut) => !isSameExercise(cut, seen));
    change([...others, { startDate: seen.startDate, body, videoId, dueAt: Date.now() + DAY }]);
  }

  /** What the watch tells later takes the part's place, and waits another day: the watch still has the exercise. */
  function replacePartOf(told?: LiveActivitySnapshot | null, whenLongerBy = Number.NEGATIVE_INFINITY) {
    const part = getCuts().find((cut) => isSameExercise(cut, told));
    if (!told || !part) return;
    const longerBy = (told.secondsDuration ?? 0) - (part.body.records.duration.seconds ?? 0);
    if (longerBy >= whenLongerBy) keep(told, part.videoId);
  }

  useNativeEvent('activity-status-v2', (told) => replacePartOf(told, 0));
  useNativeEvent('activity-update-v2', (told) => replacePartOf(told, SECONDS_BETWEEN_NOTES));
  useNativeEvent('activity-completed-v2', (told) => replacePartOf(told));

  function drop(isDone: (cut: CutExercise) => boolean) {
    if (getCuts().some(isDone)) change(getCuts().filter((cut) => !isDone(cut)));
  }

  /** One that fails stays for the next sync, or the next time the app is opened. */
  async function upload(cut: CutExercise) {
    const isStored = await Activity.syncHistoryActivityToService(cut.body, cut.videoId).then(
      () => true,
      (error) => Logger.error('ERRO AO ENVIAR ATIVIDADE: ', String(error)),
    );
    forgetCachedRanges();
    if (!isStored || !getCuts().includes(cut)) return;
    drop((other) => other === cut);
    onUploaded();
  }

  useEffect(() => {
    if (!userId) return;
    let isSignedIn = true;
    Storage.getJsonData(keyOf(userId), [cutExercise]).then((stored) => {
      if (stored && isSignedIn) setCuts((held) => [...stored, ...held]);
    }, reportUnreadable);
    return () => {
      isSignedIn = false;
      setCuts(NONE);
    };
  }, [userId, setCuts]);

  // A watch that is connected is asked first, by its next sync.
  const uploadWhenDue = useEffectEvent(upload);
  useEffect(() => {
    if (isConnected || isInBackground) return;
    const timers = cuts.map((cut) =>
      setTimeout(() => uploadWhenDue(cut), Math.max(cut.dueAt - Date.now(), TIME_TO_CONNECT)),
    );
    return () => {
      for (const timer of timers) clearTimeout(timer);
    };
  }, [cuts, isConnected, isInBackground]);

  return {
    keep,
    replacePartOf,
    /** For when the backend holds the watch's own record. */
    dropPartOf: (whole: LiveActivitySnapshot) => drop((cut) => isSameExercise(cut, whole)),
    uploadOverdue: () =>
      Promise.all(
        getCuts()
          .filter(({ dueAt }) => dueAt <= Date.now())
          .map(upload),
      ),
    uploadAll: () => Promise.all(getCuts().map(upload)),
  };
}
