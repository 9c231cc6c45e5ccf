import { deletedCategory } from '@/bridge/codes';
import { figure, flag, optional, readAs, required, type Shaped, text } from '@/bridge/shape';
import { type ApiActivity, apiActivity } from './ApiActivity';
import { address } from './address';
import { body, bodyAs, nothing, orWhenMissing, titleError, titleOf, titleText } from './answers';
import { apiV4, UPLOAD } from './client';
import { parseApiActivityMonitorResponseToCore, uploadAnswerItem } from './uploads';

/** A step of the scale on which a user tells how hard an exercise was. */
const effortOption = { type: required(figure), label: text } as const;
export type EffortOption = Shaped<typeof effortOption>;

/** A name that the backend suggests for an exercise of no known kind. */
const customExerciseName = { name: required(text) } as const;
export type CustomExerciseName = Shaped<typeof customExerciseName>;

/** A ready-made picture behind the figures of a shared exercise; `image` is its address. */
const shareBackground = { name: text, image: required(text), available: flag } as const;
export type ShareBackground = Shaped<typeof shareBackground>;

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
      .then(bodyAs({ exercises: [apiActivity] }))
      .then(({ exercises }) => exercises),

  /** Answers the new exercise's id, if the backend names it, and what the watch may delete. */
  syncHistoryActivityToService: (exercise: ApiActivity, videoId?: string | number | null) =>
    apiV4
      .post(videoId ? address('/exercises', { video_id: videoId }) : '/exercises', exercise, UPLOAD)
      .then(({ data, headers }) =>
        parseApiActivityMonitorResponseToCore(
          readAs([uploadAnswerItem], data),
          headers.location,
          deletedCategory.ACTIVITY,
        ),
      ),

  getActivityById: (id: string) =>
    apiV4
      .get(`/exercises/${encodeURIComponent(id)}`)
      .then(bodyAs(optional(apiActivity)))
      .catch(titleText),

  getActivityLocations: (id: string) =>
    apiV4
      .get(`/exercises/${encodeURIComponent(id)}`)
      .then(bodyAs(apiActivity))
      .then(({ records }) => records.geolocation)
      .catch(titleError),

  getExercicesCustomNames: () => apiV4.get('/exercises_custom_names').then(bodyAs([customExerciseName])),

  updateCustomName: (exercise_id: string, custom_name: string) =>
    apiV4.put('/exercises', { exercise_id, custom_name }).then(nothing),

  getExerciseEffortOptions: () => apiV4.get('/exercises_efforts').then(bodyAs([effortOption])),

  updateExerciseEffort: (exercise_id: string, effort: number) =>
    apiV4.put('/exercises/effort', { exercise_id, effort }).then(nothing),

  getLatestActivity: (count: number) => apiV4.get(`/last_exercises/${count}`).then(bodyAs([apiActivity])),

  /** One that the backend no longer has is gone as well: an earlier try may have got no answer. */
  deleteExercise: (id: string) =>
    apiV4
      .delete(`/exercises/${encodeURIComponent(id)}`)
      .then(body, orWhenMissing(undefined))
      .catch(titleText),

  getShareExercise: (slug?: string | null) =>
    apiV4
      .get(address('/shareExercise', { smart_watch_slug: slug ?? '' }))
      .then(bodyAs([shareBackground]))
      .catch((error) => {
        console.log('getShareExercise - error: ', titleOf(error));
        return titleText(error);
      }),
};
