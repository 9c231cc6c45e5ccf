/*
 * Takes in the app's daily steps, calories and distance, and answers them back either as single
 * days or summed up over a period. Both the uploaded days and the current day's values that come
 * along with a question pass through `heldSteps`, so they share one form before they are kept or
 * counted. The totals, means and charts are then all worked out from the same list of days.
 */
import { mean, sum } from '../../life/figures';
import { aMoment, aNumber, type Demanded, taking, together } from '../demands';
import type { Routes } from '../routes';
import { held, upload } from './heldRecords';
import { byPeriod, chartOf, momentOf, spanOf, TO_NOON } from './periods';
import type { HeldSteps } from './recordKinds';

const STEPS_DAY = { registered_at: aMoment, steps: aNumber, calories: aNumber, distance: aNumber };

const TODAY = [{ timestamp: aMoment, value: aNumber }] as const;

const OTHER_VALUES = together({
  pedometer_other_values: TODAY,
  calories_other_values: TODAY,
  distance_other_values: TODAY,
});

/**
 * Moves the moment on by `TO_NOON`. 'GET /steps_monitor' takes the same amount off again, so the
 * two have to change together.
 */
const heldSteps = ({ registered_at, steps, calories, distance }: Demanded<typeof STEPS_DAY>): HeldSteps => ({
  at: momentOf(registered_at) + TO_NOON,
  steps,
  calories,
  distance,
});

type Figure = 'steps' | 'calories' | 'distance';

const total = (days: HeldSteps[], name: Figure) => sum(days.map((day) => day[name]));

export const stepsRoutes: Routes = {
  'POST /steps_monitor': taking({ stepsMonitors: [STEPS_DAY] }, ({ stepsMonitors }, context) =>
    upload(
      context,
      'steps',
      stepsMonitors.map((day) => [day.registered_at, heldSteps(day)]),
    ),
  ),
  'GET /steps_monitor': ({ query }, context) => ({
    status: 200,
    body: held(context, 'steps', spanOf(query)).map(({ at, ...figures }) => ({
      registred_at: new Date(at - TO_NOON).toISOString(),
      ...figures,
    })),
  }),
  'POST /steps_monitor_by_range': byPeriod(OTHER_VALUES, (period, context, query) => {
    // Only the first entry counts. If the list is absent or empty, `today` is undefined and `held`
    // gets no extra day.
    const [today] = query.pedometer_other_values ?? [];
    // Calories and distance join the steps by their place in the lists, and their own timestamps
    // aren't looked at. One that is missing counts as 0.
    const days = held(
      context,
      'steps',
      period,
      today && [
        heldSteps({
          registered_at: today.timestamp,
          steps: today.value,
          calories: query.calories_other_values?.[0]?.value ?? 0,
          distance: query.distance_other_values?.[0]?.value ?? 0,
        }),
      ],
    );
    const before = held(context, 'steps', period.previous);
    const chart = (name: Figure) =>
      chartOf(days, period, (daysOfSlot) => ({ value: total(daysOfSlot, name) }));
    // Divides by the number of held days, not by the length of the period: 4000, 6000 and 8001
    // steps give 6000.
    const daily = (name: Figure) => Math.round(mean(days.map((day) => day[name])));
    return {
      total_steps: total(days, 'steps'),
      total_calories: total(days, 'calories'),
      total_distance: total(days, 'distance'),
      previous_period_total_steps: total(before, 'steps'),
      // The app reads these three as they are spelled here.
      previous_preiod_total_calories: total(before, 'calories'),
      previous_preiod_total_distance: total(before, 'distance'),
      mean_caloreis: daily('calories'),
      mean_steps: daily('steps'),
      mean_distance: daily('distance'),
      pedometer_chart_data: chart('steps'),
      calories_chart_data: chart('calories'),
      distance_chart_data: chart('distance'),
    };
  }),
};
