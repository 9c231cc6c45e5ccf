import { figure, flag, oneOf, optional, required, type Shaped, text } from '@/bridge/shape';
import { address } from './address';
import { bodyAs, nothing, titleText } from './answers';
import { apiV4 } from './client';

const workoutVideo = {
  id: required(text),
  name: text,
  exercise_type: text,
  episode: figure,
  available: flag,
  seconds_duration: figure,
  seconds_watched: figure,
  training_completed: flag,
  difficult: oneOf('ADVANCED', 'INTERMEDIATE', 'BEGINNER'),
  thumbnail: text,
  description: text,
  /** The address of the online video. */
  link: text,
  /** Of the last exercise done with this video. */
  exercise_id: optional(text),
} as const;
export type WorkoutVideo = Shaped<typeof workoutVideo>;

const workoutVideoCategory = {
  name: text,
  exercise_type: text,
  icon: text,
  iconSelected: text,
  videos: [workoutVideo],
} as const;
export type WorkoutVideoCategory = Shaped<typeof workoutVideoCategory>;

export const WorkoutVideosMapper = {
  /** The videos that can be watched, in order; the first category without any ends the list. */
  mapBackendWorkoutVideosToApp(categories: WorkoutVideoCategory[]) {
    const shown = [];
    for (const category of categories) {
      const videos = category.videos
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
      .get(address('/trainningVideos', { slug, userId }))
      .then(bodyAs([workoutVideoCategory]))
      .then(WorkoutVideosMapper.mapBackendWorkoutVideosToApp)
      .catch(titleText),

  updateVideoSecondsWatched: (id: string, seconds_watched: number, trainning_completed = false) =>
    apiV4
      .post(address('/training_videos/update_seconds_watched', { id, seconds_watched, trainning_completed }))
      .then(nothing, titleText),
};
