/*
 * Keeps a training video and the exercise on the watch in step. Playing follows the state of the
 * exercise and whether the watch is there, and while it lasts the player is asked each second how
 * far it is. The end of the video, the stop button and a finish on the watch all go through end,
 * which acts once, reports the progress and sets the flag that closes the screen.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useCloseScreen, useFinishedExercise, useIsWatchAway, useLeadOn } from '@/components';
import { useExerciseContext, usePairingContext, useTrainingVideosContext } from '@/container';
import { type WorkoutVideo, WorkoutVideos } from '@/core/backend/WorkoutVideos';
import { actionsOf, useLatestState } from '@/core/store';
import { ACTIVITY_STATE } from '@/exercise/vocabulary';
import type { VideoHandle } from '@/platform/pages/videoPage';

const { PAUSED, RESUMED, STOPPED, TRYING_TO_COMPLETE } = ACTIVITY_STATE;

/** One that has ended on the watch may take a while to be uploaded. */
const HALTED: number[] = [PAUSED, STOPPED, TRYING_TO_COMPLETE];

/** Milliseconds after which the video goes on when the watch is there. */
const TIME_TO_CONNECT = 2000;

/** The video runs while the exercise does, and remembers how far it was watched. */
export function useVideoExercise(video: WorkoutVideo) {
  const player = useRef<VideoHandle>(null);
  const [isPlaying, setIsPlaying] = useState(false);
  const [position, setPosition] = useState(video.seconds_watched);
  const [isOver, setIsOver, getIsOver] = useLatestState(false);

  const activityState = useExerciseContext(({ data }) => data.activityState);
  const trainingVideoIdRef = useExerciseContext(({ data }) => data.trainingVideoIdRef);
  const { stopActivity, abortActivity } = useExerciseContext(actionsOf);
  const isWatchAway = useIsWatchAway();
  const { checkPairingStatus } = usePairingContext(actionsOf);
  const { updateVideoStatus } = useTrainingVideosContext(actionsOf);
  useLeadOn(isOver, 0, useCloseScreen());

  // Later calls are turned away, even before the next render. Stopped at second 125, it reports
  // 125 and false; seen to the end, it reports 0 and true.
  function end(hasSeenAll: boolean, tellWatch: () => void) {
    if (getIsOver()) return;
    setIsOver(true);
    setIsPlaying(false);
    tellWatch();
    updateVideoStatus(video.id, hasSeenAll ? 0 : position, hasSeenAll);
  }

  // The watch gets a stop only if it is there. Otherwise the exercise is aborted and the pairing
  // is checked.
  const stopAndSaveData = (hasSeenAll: boolean) =>
    end(hasSeenAll, () => {
      if (!isWatchAway) return stopActivity(video.id);
      abortActivity();
      checkPairingStatus();
    });

  useEffect(() => {
    // The exercise may end on the watch, which knows nothing of the video.
    trainingVideoIdRef.current = video.id;
  }, [trainingVideoIdRef, video.id]);

  // Losing the watch halts the video at once, while its return starts it two seconds later. If it
  // goes away again within them, the cleanup cancels the start.
  useEffect(() => {
    if (isWatchAway) return setIsPlaying(false);
    const timer = setTimeout(() => setIsPlaying(true), TIME_TO_CONNECT);
    return () => clearTimeout(timer);
  }, [isWatchAway]);

  // A state that is neither RESUMED nor in HALTED leaves the video as it is.
  useEffect(() => {
    if (activityState === RESUMED) setIsPlaying(true);
    if (HALTED.includes(activityState)) setIsPlaying(false);
  }, [activityState]);

  const isFinished = useFinishedExercise() !== undefined;
  // Ended elsewhere, so there is nothing to tell the watch, and the video counts as not seen to
  // its end.
  const endWithWatch = useEffectEvent(() => end(false, () => {}));
  useEffect(() => {
    if (isFinished) endWithWatch();
  }, [isFinished]);

  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(async () => {
      const time = await player.current?.getCurrentTime();
      // There is no time without a player. The flag is looked at after the wait, since the
      // exercise may have ended before the player answered.
      if (time === undefined || getIsOver()) return;
      const second = Math.floor(time);
      setPosition(second);
      // Should one get lost, the next minute tells it.
      if (second % 60 === 0) WorkoutVideos.updateVideoSecondsWatched(video.id, second).catch(() => {});
    }, 1000);
    return () => clearInterval(timer);
  }, [isPlaying, video.id, getIsOver]);

  // The effects above may still set isPlaying after the end, for instance when another exercise is
  // resumed. The flag keeps the video still.
  return {
    player,
    isPlaying: isPlaying && !isOver,
    play: () => isWatchAway || setIsPlaying(true),
    isWatchAway,
    position,
    // The position is set without waiting for the next answer of the player, so the slider stays
    // where it was let go.
    seekTo(second: number) {
      setPosition(second);
      player.current?.seekTo(second);
    },
    stopAndSaveData,
  };
}
