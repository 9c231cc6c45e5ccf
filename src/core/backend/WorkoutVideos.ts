import { address } from './address';
import { nothing, titleText } from './answers';
import { apiV4 } from './client';

export interface WorkoutVideo {
  id: string;
  name: string;
  exercise_type: string;
  episode: number;
  available: boolean;
  seconds_duration: number;
  seconds_watched: number;
  training_completed: boolean;
  difficult: 'BEGINNER' | 'INTERMEDIATE' | 'ADVANCED';
  thumbnail: string;
  description: string;
  /** The address of the online video. */
  link: string;
  /** Of the last exercise done with this video. */
  exercise_id: string | null;
}

export interface WorkoutVideoCategory {
  name: string;
  exercise_type: string;
  icon: string;
  iconSelected: string;
  videos?: WorkoutVideo[];
}

export const WorkoutVideosMapper = {
  /** The videos that can be watched, in order; the first category without any ends the list. */
  mapBackendWorkoutVideosToApp(categories: WorkoutVideoCategory[]) {
    const shown = [];
    for (const category of categories) {
      const videos = (category.videos ?? [])
        .filter(({ available }) => available)
        .sort((one, other) => one.episode - other.episode)
        .map((video) => ({ ...video, exercise_type: category.exercise_type, name: category.name }));
      if (videos.length === 0) break;
      shown.push({ ...category, videos });
    }
    return shown;
  },
};

export const WorkoutVideos = {
  getTrainingVideos: (userId: string, slug: string) =>
    apiV4
      .get<WorkoutVideoCategory[]>(address('/trainningVideos', { slug, userId }))
      .then(({ data }) => WorkoutVideosMapper.mapBackendWorkoutVideosToApp(data), titleText),

  updateVideoSecondsWatched: (id: string, seconds_watched: number, trainning_completed = false) =>
    apiV4
      .post(address('/training_videos/update_seconds_watched', { id, seconds_watched, trainning_completed }))
      .then(nothing, titleText),
};
