import { useEffect, useEffectEvent } from 'react';
import { dayjs } from 'ui-kit/base';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { figure, flag, nullable, required, type Shaped, text, unread } from '@/bridge/shape';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import type { ApiActivity } from '@/core/backend/ApiActivity';
import { Logger } from '@/core/logger';
import { forgetCachedRanges } from '@/core/rangeCache';
import { CUT_EXERCISES, Storage } from '@/core/storage';
import { useLatestState } from '@/core/store';
import { timeSince } from '@/core/time';
import { useAppStateVisible } from '@/platform/window/useAppStateVisible';
import { useUserContext } from '@/stores/user';
import { reportUnreadable } from '@/watch/reportUnreadable';
import { useIsConnected } from '@/watch/useIsConnected';
import { mapCoreActivityExtendedToApiActivity } from './history/mappers';
import { sendPart, sendWhole } from './history/parts';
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
  /** The watch's own record, of which an earlier upload may have arrived, and only the answer got lost. */
  isWhole: flag,
  /** The account has the part. It stays here for its video, should the watch's record still come. */
  isSent: flag,
} as const;
type CutExercise = Shaped<typeof cutExercise>;

const NONE: CutExercise[] = [];

const keyOf = (userId: string) => CUT_EXERCISES + userId;

const timeLeft = ({ dueAt }: CutExercise) => Math.max(DAY - timeSince(dueAt - DAY), 0);

/**
 * What the phone has seen of exercises that the account doesn't have yet. The watch's record is the exercise, and is
 * waited for a day, and for as long as a watch is connected: its syncs tell that there is none, as when its battery ran
 * out.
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

  const partOf = (exercise?: LiveActivitySnapshot | null) =>
    getCuts().find((cut) => isSameExercise(cut, exercise));

  /** The training video that it was done after: the watch knows nothing of that. */
  const videoOf = (exercise: LiveActivitySnapshot) => partOf(exercise)?.videoId ?? null;

  function keep(seen: LiveActivitySnapshot, videoId?: string | null, isWhole = false, wait = DAY) {
    // The backend knows an exercise by its start.
    if (!seen.startDate || !dayjs(seen.startDate).isValid()) return;
    const cut = {
      startDate: seen.startDate,
      body: mapCoreActivityExtendedToApiActivity(seen),
      videoId: videoId ?? videoOf(seen),
      dueAt: Date.now() + wait,
      isWhole: isWhole || partOf(seen)?.isWhole === true,
      isSent: false,
    };
    change([...getCuts().filter((other) => !isSameExercise(other, seen)), cut]);
  }

  /** What the watch tells later takes the part's place, and waits another day: the watch still has the exercise. */
  function extendPartOf(told: LiveActivitySnapshot | null | undefined, whenLongerBy: number) {
    const part = partOf(told);
    if (!told || !part) return;
    const longerBy = (told.secondsDuration ?? 0) - (part.body.records.duration.seconds ?? 0);
    if (longerBy >= whenLongerBy) keep(told);
  }

  function replacePartOf(whole?: LiveActivitySnapshot | null) {
    if (whole && partOf(whole)) keep(whole, null, true);
  }

  useNativeEvent('activity-status-v2', (told) => extendPartOf(told, 0));
  useNativeEvent('activity-update-v2', (told) => extendPartOf(told, SECONDS_BETWEEN_NOTES));
  useNativeEvent('activity-completed-v2', replacePartOf);

  function drop(isDone: (cut: CutExercise) => boolean) {
    if (getCuts().some(isDone)) change(getCuts().filter((cut) => !isDone(cut)));
  }

  /** One that fails stays for the next sync, or the next time the app is opened. */
  async function upload(cut: CutExercise) {
    if (cut.isSent) return;
    const send = cut.isWhole ? sendWhole : sendPart;
    const isStored = await send(cut.startDate, cut.body, cut.videoId ?? null).then(
      () => true,
      (error) => Logger.error('ERRO AO ENVIAR ATIVIDADE: ', String(error)),
    );
    forgetCachedRanges();
    if (!isStored || !getCuts().includes(cut)) return;
    const left = cut.videoId && !cut.isWhole ? [{ ...cut, isSent: true }] : [];
    change(getCuts().flatMap((other) => (other === cut ? left : other)));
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

  const uploadWhenDue = useEffectEvent(upload);
  useEffect(() => {
    if (isConnected || isInBackground) return;
    const timers = cuts.map((cut) =>
      setTimeout(() => uploadWhenDue(cut), Math.max(timeLeft(cut), TIME_TO_CONNECT)),
    );
    return () => {
      for (const timer of timers) clearTimeout(timer);
    };
  }, [cuts, isConnected, isInBackground]);

  return {
    keep,
    /** For a whole beside which the account still holds its part: the next sync tries again. */
    keepDue: (whole: LiveActivitySnapshot) => keep(whole, null, true, 0),
    replacePartOf,
    /** For when the backend holds the watch's own record. */
    dropPartOf: (whole: LiveActivitySnapshot) => drop((cut) => isSameExercise(cut, whole)),
    uploadOverdue: () =>
      Promise.all(
        getCuts()
          .filter((cut) => timeLeft(cut) === 0)
          .map(upload),
      ),
    uploadAll: () => Promise.all(getCuts().map(upload)),
    videoOf,
  };
}
