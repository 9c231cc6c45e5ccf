/** Where an exercise was started. */
export enum ActivityOrigin {
  WATCH = 'Watch',
  PHONE = 'Phone',
}

export const getExerciseOrigin = (text?: string | null) =>
  Object.values(ActivityOrigin).find((origin) => origin.toLowerCase() === text?.toLowerCase());
