/*
 * Stores the calories burned per hour and sums them up for a day, week, month or year. Uploads and
 * the phone's unsent values both pass through `heldCalories`, so the figures work on one form
 * only. `byPeriod` turns the query into a period, `held` finds its records, and `chartOf` spreads
 * them over the slots from which the extremes and the mean are taken.
 */
import { highest, lowest, mean, sum } from '../../life/figures';
import { aMoment, aNumber, aWatchMoment, type Demanded, ifGiven, taking } from '../demands';
import type { Routes } from '../routes';
import { held, upload } from './heldRecords';
import { byPeriod, chartOf, momentOf } from './periods';
import type { HeldCalories } from './recordKinds';

const BURNED = { rest_calories: aNumber, activity_calories: aNumber };

const UPLOAD = {
  calories_monitor: [{ date: aMoment, total_values: [{ registered_at: aMoment, ...BURNED }] }],
} as const;

const OTHER_VALUES = { other_values: ifGiven([{ timestamp: aWatchMoment, ...BURNED }]) };

const heldCalories = (
  time: string | number,
  { rest_calories, activity_calories }: Demanded<typeof BURNED>,
): HeldCalories => ({
  at: momentOf(time),
  rest: rest_calories,
  active: activity_calories,
});

const total = (hours: HeldCalories[]) => sum(hours.map(({ rest, active }) => rest + active));

export const calorieRoutes: Routes = {
  'POST /calory_monitor': taking(UPLOAD, ({ calories_monitor }, context) =>
    upload(
      context,
      'calories',
      calories_monitor
        .flatMap(({ total_values }) => total_values)
        .map((burned) => [burned.registered_at, heldCalories(burned.registered_at, burned)]),
    ),
  ),
  'POST /calory_monitor_by_range': byPeriod(OTHER_VALUES, (period, context, { other_values = [] }) => {
    // Values that the phone sends along count for this answer only and are not stored; `held`
    // drops those whose moment it already has.
    const hours = held(
      context,
      'calories',
      period,
      other_values.map((burned) => heldCalories(burned.timestamp, burned)),
    );
    const chart_data = chartOf(hours, period, (hoursOfSlot) => ({
      value: total(hoursOfSlot),
      rest_calories: sum(hoursOfSlot.map(({ rest }) => rest)),
      activity_calories: sum(hoursOfSlot.map(({ active }) => active)),
      total_calories: total(hoursOfSlot),
    }));
    // Empty slots stay out, or the lowest value would nearly always be 0. Slots of 0, 80 and 120
    // leave 80 and 120, so the mean is 100 and not 67.
    const measured = chart_data.map(({ value }) => value).filter((value) => value > 0);
    return {
      total_calories: total(hours),
      min_calories: lowest(measured),
      max_calories: highest(measured),
      mean_calories: Math.round(mean(measured)),
      previous_period_total_calories: total(held(context, 'calories', period.previous)),
      chart_data,
    };
  }),
};
