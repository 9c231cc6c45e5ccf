/** Daily goals of those who set none. Times are in minutes. */
export const DEFAULT_GOALS = {
  STEPS: 5000,
  CALORIES: 500,
  DISTANCE_IN_METERS: 3000,
  WEIGHT: 0,
  SLEEP: 480,
  EXERCISE_TIME: 30,
} as const;

export const STEP_SIZE = { WALKING: 'walk', RUNNING: 'run' } as const;

export const DEFAULT_STEP_SIZE = { [STEP_SIZE.WALKING]: 71, [STEP_SIZE.RUNNING]: 71 } as const;

/** The stage codes of sleep records. */
export const SLEEP_TYPE = { REM: 4, DEEP: 3, LIGHT: 2, WAKE_UP: 1 } as const;

/** The fields of a bike exercise's speedometer until the user chooses others. */
export const SPEEDOMETER_EXERCISES_DEFAULT = ['bpm', 'distance', 'average_pace', 'calories'] as const;

const dayOptions = (first: number, last: number, ending = '') =>
  Array.from({ length: last - first + 1 }, (_, index) => {
    const value = first + index;
    return { label: `${value} ${value === 1 ? 'dia' : 'dias'}${ending}`, value };
  });

export const MENSTRUAL_CYCLE_PERIOD_CONFIG = dayOptions(1, 10);
export const MENSTRUAL_CYCLE_SIZE_CONFIG = dayOptions(21, 35);
export const MENSTRUAL_CYCLE_REMINDER_PERIOD_CONFIG = dayOptions(1, 3, ' antes');
export const MENSTRUAL_CYCLE_REMINDER_OVULATION_CONFIG = dayOptions(1, 3, ' antes');
