/*
 * Checks the texts that a running plan is shown with, and how its days are spread over weeks that
 * begin on a Sunday.
 */
import { ActionType, PlanType } from '@/bridge/codes';
import {
  convertSecondsToMinutes,
  formatEstimatedDistance,
  getActionType,
  getFormattedTime,
  getPlanType,
  getTotalWeeks,
} from './runningPlanTexts';

// Minutes run on past the hour: 3725 seconds are 62 minutes and 5 seconds.
it.each([
  [convertSecondsToMinutes(59), '00:59'],
  [convertSecondsToMinutes(3725), '62:05'],
  [getFormattedTime(65), '01\'05"'],
  [formatEstimatedDistance(1234), '1.234 km'],
  [formatEstimatedDistance(0), ''],
  [getPlanType(PlanType.Run10Km), '10 km'],
  [getPlanType(undefined), 'Unknown'],
  [getActionType(ActionType.FastWalking), 'walking'],
  [getActionType(undefined), 'running'],
])('writes %s', (text, expected) => {
  expect(text).toBe(expected);
});

describe('the weeks of a plan', () => {
  const day = (date: string) => ({ date, title: '', distanceInMeters: 0, actionNumCount: 0 });
  const starts = (...dates: string[]) =>
    getTotalWeeks(dates.map(day)).map(({ startOfWeek }) => startOfWeek.slice(5));

  // 1 April 2024 is a Monday, so its week starts on 31 March. The 21st is a Sunday and opens a
  // fourth week. The first row's dates are out of order, as a plan's days may come unsorted.
  it.each([
    ['from a Monday to a Saturday', ['2024-04-20', '2024-04-01'], ['03-31', '04-07', '04-14']],
    ['to a Sunday', ['2024-04-01', '2024-04-21'], ['03-31', '04-07', '04-14', '04-21']],
    ['on one day', ['2024-04-06'], ['03-31']],
  ])('%s', (_, dates, expected) => {
    expect(starts(...dates)).toEqual(expected);
  });

  it('are this one without a day, and none without a list', () => {
    // An empty list falls back to today, so only the count is sure, not the date.
    expect(getTotalWeeks([])).toHaveLength(1);
    expect(getTotalWeeks(undefined)).toEqual([]);
  });
});
