import { deletedCategory } from '@/bridge/codes';
import { address } from './address';
import { body, nothing, titleError, titleText } from './answers';
import { apiV4 } from './client';
import { parseApiActivityMonitorResponseToCore } from './uploads';

/** Exercises. */
export const Activity = {
  syncHistoryActivityFromService: (
    page_size: number,
    page_token: string | undefined,
    start: string,
    end: string,
  ) =>
    apiV4
      .get(address('/exercises', { start, end, page_size, page_token: page_token || undefined }))
      .then(({ data }) => data.exercises),

  /** Answers the new exercise's id, if the backend names it, and what the watch may delete. */
  syncHistoryActivityToService: (exercise: object, videoId?: string | number) =>
    apiV4
      .post(videoId ? address('/exercises', { video_id: videoId }) : '/exercises', exercise)
      .then(({ data, headers }) =>
        parseApiActivityMonitorResponseToCore(data, headers.location, deletedCategory.ACTIVITY),
      ),

  getActivityById: (id: string) => apiV4.get(`/exercises/${encodeURIComponent(id)}`).then(body, titleText),

  getActivityLocations: (id: string) =>
    apiV4
      .get(`/exercises/${encodeURIComponent(id)}`)
      .then(({ data }) => data.records?.geolocation, titleError),

  getExercicesCustomNames: () => apiV4.get('/exercises_custom_names').then(body),

  updateCustomName: (exercise_id: string, custom_name: string) =>
    apiV4.put('/exercises', { exercise_id, custom_name }).then(nothing),

  getExerciseEffortOptions: () => apiV4.get('/exercises_efforts').then(body),

  updateExerciseEffort: (exercise_id: string, effort: number) =>
    apiV4.put('/exercises/effort', { exercise_id, effort }).then(nothing),

  getLatestActivity: (count: number) => apiV4.get(`/last_exercises/${count}`).then(body),

  deleteExercise: (id: string) => apiV4.delete(`/exercises/${encodeURIComponent(id)}`).then(body, titleText),
};
