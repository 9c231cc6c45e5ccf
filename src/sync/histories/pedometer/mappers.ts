import { dayjs } from 'ui-kit/base';
import { type PedometerDay, pedometerDay } from '@/bridge/records';
import { moment, nullable, type Shaped, text } from '@/bridge/shape';
import type { ListedDay } from '@/core/backend/Pedometer';
import { inWireForm } from '@/core/time';
import { dayWritten } from '@/watch/dayWritten';
import { Smartwatch } from '@/watch/Smartwatch';
import { byRange } from '../../pipeline/useRangeHistory';
import { stepsByRange } from './StepsByRange';

/** A day of the watch, with its `date` in UTC. */
export const stepDay = {
  ...pedometerDay,
  /** "YYYY-MM-DD", as the watch wrote it: in another time zone `date` may fall on another day. */
  countedOn: moment,
  /** The watch's model. */
  provider: nullable(text),
} as const;
type StepDay = Shaped<typeof stepDay>;

export const mapCorePedometerHistoryToAppHistory = (days: PedometerDay[]): StepDay[] =>
  days.map((day) => ({
    ...day,
    date: dayjs(day.date).toISOString(),
    countedOn: dayWritten(day.date),
    provider: Smartwatch.getLastPairedDeviceModel(),
  }));

/** A day that isn't uploaded yet, as it goes with a query. */
export function mapStepDayToOtherValues({ countedOn, calorie, distance, pedometer }: StepDay) {
  const timestamp = dayjs(countedOn).toISOString();
  return {
    calories_other_values: [{ timestamp, value: calorie }],
    distance_other_values: [{ timestamp, value: distance }],
    pedometer_other_values: [{ timestamp, value: pedometer }],
  };
}

// The odd spellings from here on are the backend's.

export const PedometerMapper = {
  mapHistoryPedometerToService: (days: PedometerDay[]) => ({
    stepsMonitors: days.map(({ date, pedometer, calorie, distance }) => ({
      registered_at: inWireForm(date),
      steps: pedometer,
      calories: calorie,
      distance,
    })),
  }),

  mapBackendHistoryPedometerToApp: (days: ListedDay[]): PedometerDay[] =>
    days.map(({ registred_at, steps, calories, distance }) => ({
      date: registred_at,
      pedometer: steps,
      calorie: calories,
      distance,
    })),
};

export const mapBackendPedometerHistoryByRangeToAppHistory = byRange(stepsByRange, {
  previous_preiod_total_calories: 'previousPeriodTotalCalories',
  previous_preiod_total_distance: 'previousPeriodTotalDistance',
  mean_caloreis: 'meanCalories',
});
