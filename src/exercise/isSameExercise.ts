import { dayjs } from 'ui-kit/base';

type Begun = { startDate?: string } | null | undefined;

/** Watch and backend know an exercise by its start. */
export const isSameExercise = (one: Begun, other: Begun) =>
  dayjs(one?.startDate ?? null).isSame(other?.startDate ?? null);
