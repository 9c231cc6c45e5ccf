/*
 * Checks the sums and means of a week for one watch model, and that an empty week gives zeros.
 */
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { weekFigures } from './weekFigures';

it('counts every exercise, but means distances only over those that have one', () => {
  const exercises = [
    { name: 'Corrida', distanceMeters: 5000, calories: 300.7, secondsDuration: 1800 },
    { name: 'Corrida', distanceMeters: 5000, calories: 100.2 },
    { name: 'Yoga', distanceMeters: 1000, secondsDuration: 900 },
    { name: 'Peteca' },
  ];
  // Seconds: 1800 + 900 = 2700, over 4 makes 675. Calories: 400.9 becomes 400, and a quarter of it
  // 100. Yoga's 1000 m stay out.
  expect(weekFigures(exercises, DEVICE_MODEL.KOVA)).toEqual({
    totalActivities: 4,
    totalDurationSeconds: 2700,
    averageDurationSeconds: 675,
    totalCalories: 400,
    averageCalories: 100,
    totalDistance: 10,
    averageDistance: 5,
  });
  expect(weekFigures([], DEVICE_MODEL.KOVA)).toMatchObject({ averageDurationSeconds: 0, averageDistance: 0 });
});
