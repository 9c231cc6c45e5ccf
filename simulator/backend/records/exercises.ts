/*
 * Stores, lists, changes and deletes exercises, each known by the millisecond at which it was
 * registered. Handlers find one through `exerciseOf`, which asks `held` for a span of a single
 * millisecond, and write through `upload` or `replace`. Answers are shaped by `answerOf`, and
 * lists go through `summaryOf` first, which drops the route.
 */
import { anyOf, aText, taking } from '../demands';
import { DONE, type RouteContext, type Routes, refusal } from '../routes';
import { EXERCISE } from './exerciseBody';
import { held, replace, upload } from './heldRecords';
import { DAY, momentOf, spanOf } from './periods';
import type { HeldExercise } from './recordKinds';

/**
 * Types run from 1 to 6. The same list is served to the app and limits what the effort route
 * accepts.
 */
const EFFORTS = ['Muito leve', 'Leve', 'Moderado', 'Intenso', 'Muito intenso', 'Máximo'].map(
  (label, index) => ({ type: index + 1, label }),
);

const CUSTOM_NAMES = [
  'Alongamento',
  'Caiaque',
  'Capoeira',
  'Dança de salão',
  'Escalada indoor',
  'Patinação',
  'Peteca',
  'Pular corda',
  'Skate',
  'Surfe',
];

const UNKNOWN = refusal(404, 'Exercício não encontrado.');

/** An exercise's id is its moment. */
const exerciseOf = (context: RouteContext, id = '') =>
  held(context, 'exercises', { from: Number(id), to: Number(id) + 1 })[0];

/**
 * `at` leaves as `id` and `registered_at`, and `videoId` is taken out so that it stays out of the
 * answer. An empty name, like a missing one, becomes null.
 */
const answerOf = ({ at, videoId, custom_name = '', effort, ...exercise }: HeldExercise) => ({
  id: String(at),
  registered_at: new Date(at).toISOString(),
  custom_name: custom_name || null,
  effort: effort ?? null,
  ...exercise,
});

/** Lists do without the routes, which are long. */
const summaryOf = ({ records: { geolocation, ...records }, ...exercise }: HeldExercise) =>
  answerOf({ ...exercise, records });

/** Changes what the user says about an exercise. */
function change(context: RouteContext, id: string, said: Pick<HeldExercise, 'custom_name' | 'effort'>) {
  const exercise = exerciseOf(context, id);
  if (!exercise) return UNKNOWN;
  // The complete record is stored, not just the change. For a demonstration's exercise this copy
  // then takes the place of the one worked out.
  replace(context, 'exercises', exercise.at, { ...exercise, ...said });
  return DONE;
}

export const exerciseRoutes: Routes = {
  'POST /exercises': taking(EXERCISE, ({ registered_at, ...exercise }, context, { query }) => {
    const at = momentOf(registered_at);
    const videoId = query.get('video_id') ?? undefined;
    const answer = upload(context, 'exercises', [[registered_at, { ...exercise, at, videoId }]]);
    // Looked up after the upload, so an exercise that was there before gets its address too, while
    // a deleted one does not.
    return exerciseOf(context, String(at))
      ? { ...answer, headers: { location: `/exercises/${at}` } }
      : answer;
  }),
  'GET /exercises': ({ query }, context) => {
    const { from, to: lastMidnight } = spanOf(query);
    const size = Number(query.get('page_size') ?? 100);
    // The app ends a week or month with the midnight at which its last day begins.
    const to = Number(query.get('page_token') ?? lastMidnight + DAY);
    // `held` gives the oldest first; the list wants the newest first.
    const exercises = held(context, 'exercises', { from, to }).reverse();
    const page = exercises.slice(0, size);
    return {
      status: 200,
      body: {
        exercises: page.map(summaryOf),
        next_page_token: exercises.length > size ? String(page.at(-1)?.at) : null,
      },
    };
  },
  'GET /last_exercises/:count': (_request, context) => {
    const count = Number(context.params.count);
    const lastMonth = { from: context.now.getTime() - 30 * DAY, to: Number.POSITIVE_INFINITY };
    // Who trains every week is spared the search of the whole history.
    const recent = held(context, 'exercises', lastMonth);
    // Fewer than `count` in the last 30 days means that older ones may be needed.
    const exercises = recent.length < count ? held(context, 'exercises') : recent;
    return { status: 200, body: exercises.reverse().slice(0, count).map(summaryOf) };
  },
  'GET /exercises/:id': (_request, context) => {
    const exercise = exerciseOf(context, context.params.id);
    return exercise ? { status: 200, body: answerOf(exercise) } : UNKNOWN;
  },
  'DELETE /exercises/:id': (_request, context) => {
    const exercise = exerciseOf(context, context.params.id);
    if (!exercise) return UNKNOWN;
    // The null stays behind, so a later upload of the same moment is answered with 409.
    replace(context, 'exercises', exercise.at, null);
    return DONE;
  },
  'PUT /exercises': taking(
    { exercise_id: aText, custom_name: aText },
    ({ exercise_id, custom_name }, context) => change(context, exercise_id, { custom_name }),
  ),
  'PUT /exercises/effort': taking(
    { exercise_id: aText, effort: anyOf(...EFFORTS.map(({ type }) => type)) },
    ({ exercise_id, effort }, context) => change(context, exercise_id, { effort }),
  ),
  'GET /exercises_efforts': () => ({ status: 200, body: EFFORTS }),
  'GET /exercises_custom_names': () => ({ status: 200, body: CUSTOM_NAMES.map((name) => ({ name })) }),
};
