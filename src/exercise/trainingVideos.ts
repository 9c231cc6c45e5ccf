import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type WorkoutVideo, type WorkoutVideoCategory, WorkoutVideos } from '@/core/backend/WorkoutVideos';
import { standAloneStore } from '@/core/store';
import { useExerciseContext } from './exercise';

/** A kind of exercise with its videos. */
export type WorkoutSection = WorkoutVideoCategory & { videos: WorkoutVideo[] };

const findVideo = (sections: WorkoutSection[], id: string) =>
  sections.flatMap(({ videos }) => videos).find((video) => video.id === id);

export function useTrainingVideosData() {
  const sections = useRef<WorkoutSection[]>([]);
  const [newState, setNewState] = useState(0);

  const finished = useExerciseContext(({ data }) => data.finished);

  function setSectionsByApiResponse(next: WorkoutSection[]) {
    sections.current = next;
    setNewState((count) => count + 1);
  }

  /** A changed copy takes the record's place: who is given the same one again isn't drawn again. */
  function changeVideo(id: string, changes: Partial<WorkoutVideo>) {
    setSectionsByApiResponse(
      sections.current.map((section) => ({
        ...section,
        videos: section.videos.map((video) => (video.id === id ? { ...video, ...changes } : video)),
      })),
    );
  }

  const keepExerciseId = useEffectEvent(() => {
    const exercise_id = finished?.exercise.id;
    if (exercise_id && finished.videoId) changeVideo(finished.videoId, { exercise_id });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each exercise that is over is an occasion
  useEffect(() => keepExerciseId(), [finished]);

  return {
    data: {
      /** A holder: its content is new with every change, which `newState` counts. */
      sections,
      newState,
    },
    actions: {
      setSectionsByApiResponse,

      /** Keeps how far a video was watched, here and on the backend. */
      updateVideoStatus(id: string, seconds_watched: number, training_completed: boolean) {
        changeVideo(id, { seconds_watched, training_completed });
        // Should it get lost, the next visit or the next minute of the video tells it.
        WorkoutVideos.updateVideoSecondsWatched(id, seconds_watched, training_completed).catch(() => {});
      },

      resetStore() {
        sections.current = [];
        setNewState(0);
      },
    },
  };
}

export const [TrainingVideosStoreContext, TrainingVideosStoreProvider, useTrainingVideosContext] =
  standAloneStore(useTrainingVideosData);

/** A video as it is now, wherever an older record of it was handed over. */
export const useTrainingVideo = (video: WorkoutVideo) =>
  useTrainingVideosContext(({ data }) => findVideo(data.sections.current, video.id)) ?? video;
