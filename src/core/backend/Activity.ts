import { deletedCategory } from '@/bridge/codes';
import type { ApiActivity } from './ApiActivity';
import { address } from './address';
import { body, nothing, titleError, titleOf, titleText } from './answers';
import { apiV4, UPLOAD } from './client';
import { parseApiActivityMonitorResponseToCore } from './uploads';

/** A step of the scale on which a user tells how hard an exercise was. */
export type EffortOption = { type: number; label: string };

/** A name that the backend suggests for an exercise of no known kind. */
export type CustomExerciseName = { name: string };

/** A ready-made picture behind the figures of a shared exercise; `image` is its address. */
export type ShareBackground = { name: string; image: string; available: boolean };

/** Exercises. */
export const Activity = {
  syncHistoryActivityFromService: (
    page_size: number,
    page_token: string | undefined,
    start: string,
    end: string,
  ) =>
    apiV4
      .get<{ exercises?: ApiActivity[] | null }>(
        address('/exercises', { start, end, page_size, page_token: page_token || undefined }),
      )
      .then(({ data }) => data.exercises),

  /** Answers the new exercise's id, if the backend names it, and what the watch may delete. */
  syncHistoryActivityToService: (exercise: ApiActivity, videoId?: string | number | null) =>
    apiV4
      .post(videoId ? address('/exercises', { video_id: videoId }) : '/exercises', exercise, UPLOAD)
      .then(({ data, headers }) =>
        parseApiActivityMonitorResponseToCore(data, headers.location, deletedCategory.ACTIVITY),
      ),

  getActivityById: (id: string) =>
    apiV4.get<ApiActivity | ''>(`/exercises/${encodeURIComponent(id)}`).then(body, titleText),

  getActivityLocations: (id: string) =>
    apiV4
      .get<Partial<ApiActivity>>(`/exercises/${encodeURIComponent(id)}`)
      .then(({ data }) => data.records?.geolocation, titleError),

  getExercicesCustomNames: () => apiV4.get<CustomExerciseName[]>('/exercises_custom_names').then(body),

  updateCustomName: (exercise_id: string, custom_name: string) =>
    apiV4.put('/exercises', { exercise_id, custom_name }).then(nothing),

  getExerciseEffortOptions: () => apiV4.get<EffortOption[]>('/exercises_efforts').then(body),

  updateExerciseEffort: (exercise_id: string, effort: number) =>
    apiV4.put('/exercises/effort', { exercise_id, effort }).then(nothing),

  getLatestActivity: (count: number) => apiV4.get<ApiActivity[] | ''>(`/last_exercises/${count}`).then(body),

  deleteExercise: (id: string) => apiV4.delete(`/exercises/${encodeURIComponent(id)}`).then(body, titleText),

  getShareExercise: (slug?: string | null) =>
    apiV4
      .get<ShareBackground[]>(address('/shareExercise', { smart_watch_slug: slug ?? '' }))
      .then(body, (error) => {
        console.log('getShareExercise - error: ', titleOf(error));
        return titleText(error);
      }),
};
