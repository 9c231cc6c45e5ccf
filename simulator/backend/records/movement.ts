/*
 * Stores hourly movement and answers with totals, means and charts of calories, exercise time and
 * active hours. The hour that the phone has not uploaded comes in the query as parallel lists,
 * which are joined into records and merged by `held`. The three functions in `figures` then serve
 * the period, the one before it and the slots of the charts alike, so a change to one of them
 * reaches all of these numbers.
 */
import { DAILY_MOVEMENT_TIME_TYPE, RangeType } from '@/core/constants/history';
import { sum } from '../../life/figures';
import { aMoment, aNumber, type Demanded, taking, together } from '../demands';
import type { Routes } from '../routes';
import { held, upload } from './heldRecords';
import { byPeriod, chartOf, inDays, momentOf } from './periods';
import type { HeldMovement } from './recordKinds';

/**
 * The three daily goals are demanded but not stored; the answer takes them from the query by
 * range.
 */
const RECORD = {
  registered_at: aMoment,
  calories: aNumber,
  exercise_time: aNumber,
  steps: aNumber,
  steps_goal: aNumber,
  calories_daily_goal: aNumber,
  exercise_time_daily_goal: aNumber,
  steps_daily_goal: aNumber,
};

const UPLOAD = { activity_monitor: [{ date: aMoment, records: [RECORD] }] } as const;

const VALUES = [{ timestamp: aMoment, value: aNumber }] as const;

/** Today's hour that is not over yet, and the user's goals. */
const OTHER_VALUES = {
  ...together({
    calories_other_values: VALUES,
    exercise_time_other_values: VALUES,
    steps_other_values: VALUES,
  }),
  steps_goal_other_values: VALUES,
  calories_daily_goal_other_values: VALUES,
  exercise_time_daily_goal_other_values: VALUES,
  steps_daily_goal_other_values: VALUES,
};

export const movementRoutes: Routes = {
  'POST /activity_monitor': taking(UPLOAD, ({ activity_monitor }, context) =>
    upload(
      context,
      'movement',
      activity_monitor
        .flatMap(({ records }) => records)
        .map(({ registered_at, calories, exercise_time, steps, steps_goal }) => [
          registered_at,
          {
            at: momentOf(registered_at),
            calories,
            exerciseMinutes: exercise_time,
            steps,
            stepsGoal: steps_goal,
          },
        ]),
    ),
  ),
  'POST /activity_monitor_by_range': byPeriod(OTHER_VALUES, (period, context, query) => {
    // Only the first value counts; an empty or missing list makes the goal 0.
    const goal = (values: Demanded<typeof VALUES>) => values[0]?.value ?? 0;
    // The lists are matched by position and the steps lead: their timestamps set the moments, and
    // a gap in the other two counts as 0.
    const notUploaded = (query.steps_other_values ?? []).map(({ timestamp, value }, index) => ({
      at: momentOf(timestamp),
      calories: query.calories_other_values?.[index]?.value ?? 0,
      exerciseMinutes: query.exercise_time_other_values?.[index]?.value ?? 0,
      steps: value,
    }));
    const hours = held(context, 'movement', period, notUploaded);
    const before = held(context, 'movement', period.previous);

    // A record's own goal goes before the one in the query. With a goal of 250, an hour of 250
    // steps is active; an hour without steps never is, even when the goal is 0.
    const isActive = ({ steps, stepsGoal = goal(query.steps_goal_other_values) }: HeldMovement) =>
      steps > 0 && steps >= stepsGoal;
    const figures = {
      calories: (list: HeldMovement[]) => sum(list.map(({ calories }) => calories)),
      exerciseTime: (list: HeldMovement[]) => sum(list.map(({ exerciseMinutes }) => exerciseMinutes)),
      // Counts records, each standing for an hour, so the result is a number of active hours.
      movementTime: (list: HeldMovement[]) => list.filter(isActive).length,
    };
    // For the chart of a day, whose slots are single hours: a count could only be 0 or 1 there, so
    // the slot tells whether the goal was reached, missed, or nobody moved.
    const movementOfHour = (list: HeldMovement[]) => {
      if (figures.movementTime(list) > 0) return DAILY_MOVEMENT_TIME_TYPE.GOAL_REACHED;
      return list.some(({ steps }) => steps > 0)
        ? DAILY_MOVEMENT_TIME_TYPE.GOAL_NOT_REACHED
        : DAILY_MOVEMENT_TIME_TYPE.NONE;
    };
    // Days without records don't lower the mean: 900 calories on three days of a week give 300.
    // The minimum of 1 avoids a division by zero when there are none.
    const days = Math.max(1, inDays(hours, period).length);
    const chart = (figureOf: (list: HeldMovement[]) => number) =>
      chartOf(hours, period, (list) => ({ value: figureOf(list) }));
    return {
      total_calories: figures.calories(hours),
      total_exercise_time: figures.exerciseTime(hours),
      total_movement_time: figures.movementTime(hours),
      previous_period_total_calories: figures.calories(before),
      previous_period_total_exercise_time: figures.exerciseTime(before),
      previous_period_total_movement_time: figures.movementTime(before),
      mean_calories: Math.round(figures.calories(hours) / days),
      mean_exercise_time: Math.round(figures.exerciseTime(hours) / days),
      mean_movement_time: Math.round(figures.movementTime(hours) / days),
      calories_daily_goal: goal(query.calories_daily_goal_other_values),
      exercise_time_daily_goal: goal(query.exercise_time_daily_goal_other_values),
      steps_daily_goal: goal(query.steps_daily_goal_other_values),
      calories_chart_data: chart(figures.calories),
      exercise_time_chart_data: chart(figures.exerciseTime),
      movement_time_chart_data: chart(
        period.type === RangeType.Daily ? movementOfHour : figures.movementTime,
      ),
    };
  }),
};
