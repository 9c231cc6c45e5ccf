import { WorkoutVideos } from '@/core/backend/WorkoutVideos';
import { standAloneStore } from '@/core/store';

export function useTrainingVideosData() {
  return {
    data: {},
    actions: {
      /** Keeps how far a video was watched. */
      updateVideoStatus: (videoId: string, secondsWatched: number, completed: boolean) =>
        WorkoutVideos.updateVideoSecondsWatched(videoId, secondsWatched, completed),
    },
  };
}

export const [TrainingVideosStoreContext, TrainingVideosStoreProvider, useTrainingVideosContext] =
  standAloneStore(useTrainingVideosData);
