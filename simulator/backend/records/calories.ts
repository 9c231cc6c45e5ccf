import { highest, lowest, mean, sum } from '../../life/figures';
import { bodyOf, type Routes } from '../routes';
import { held, upload } from './heldRecords';
import { byPeriod, chartOf, momentOf } from './periods';
import type { HeldCalories } from './recordKinds';

interface Burned {
  rest_calories: number;
  activity_calories: number;
}

interface CalorieUpload {
  calories_monitor: { total_values: (Burned & { registered_at: string })[] }[];
}

interface OtherValues {
  other_values: (Burned & { timestamp: string })[];
}

const heldCalories = (time: string, { rest_calories, activity_calories }: Burned): HeldCalories => ({
  at: momentOf(time),
  rest: rest_calories,
  active: activity_calories,
});

const total = (hours: HeldCalories[]) => sum(hours.map(({ rest, active }) => rest + active));

export const calorieRoutes: Routes = {
  'POST /calory_monitor': (request, context) =>
    upload(
      context,
      'calories',
      (bodyOf<CalorieUpload>(request).calories_monitor ?? [])
        .flatMap(({ total_values }) => total_values)
        .map((burned) => [burned.registered_at, heldCalories(burned.registered_at, burned)]),
    ),
  'POST /calory_monitor_by_range': byPeriod<OtherValues>((period, context, { other_values = [] }) => {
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
