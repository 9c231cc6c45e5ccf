import { dayjs } from 'ui-kit/base';

type Begun = { startDate?: string } | null | undefined;

/** Watch and backend know an exercise by its start. */
export const isSameExercise = (one: Begun, other: Begun) =>
  dayjs(one?.startDate ?? null).isSame(other?.startDate ?? null);

/** Where a start isn't known, nothing speaks for another one. */
export const isOtherExercise = (one: Begun, other: Begun) =>
  Boolean(one?.startDate && other?.startDate) && !isSameExercise(one, other);
