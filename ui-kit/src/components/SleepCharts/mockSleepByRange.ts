/*
 * Builds sample sleep data for a day, a week and a month. `night` repeats a fixed round of stages
 * and derives its times and sums from the number of rounds; `sleepByRange` wraps a list of nights
 * with their totals and means. Times are written at three hours behind UTC wherever the code runs,
 * so the samples don't change with the machine.
 */
import { dayjs } from '../../base';
import { mockDailyRespiratoryRateSleepByRange } from '../SleepRespiratoryRateCharts/sampleRecords';
import type { StageColors, StageRecord } from './stretchesOf';

export const SAMPLE_STAGE_COLORS: StageColors = {
  deep: '#242C2C',
  light: '#0CF4F1',
  rem: '#0070AF',
  wakeUp: 'white',
  total: '#3c9494',
};

const { wakeUp, light, deep } = SAMPLE_STAGE_COLORS;

/** One round of a night: how many minutes of which stage. */
const ROUND = [
  { sleepType: 2, sleepColor: light, minutes: 18 },
  { sleepType: 3, sleepColor: deep, minutes: 22 },
  { sleepType: 2, sleepColor: light, minutes: 9 },
  { sleepType: 3, sleepColor: deep, minutes: 6 },
  { sleepType: 1, sleepColor: wakeUp, minutes: 5 },
];

/**
 * `utcOffset` takes minutes: -180 is three hours behind UTC.
 */
const inBrazil = (time: dayjs.Dayjs) => time.utcOffset(-180).format();

/** A night of rounds of an hour each, from 23:00 on. */
function night(day: string, rounds: number) {
  // 02:00 UTC is 23:00 of the day before in the written offset, so a night bears the date on which
  // it ends.
  const sleepStart = dayjs(`${day}T02:00:00Z`);
  let time = sleepStart;
  // `time` moves on with each record, so one starts where the last ended. The map must run in
  // order and before the object below, which reads `time` as the end of the night.
  const records: StageRecord[] = Array.from({ length: rounds }, () => ROUND)
    .flat()
    .map(({ minutes, ...stage }) => {
      const start = time;
      time = time.add(minutes, 'minute');
      return { ...stage, start: inBrazil(start), end: inBrazil(time) };
    });
  // A round has 18 + 9 = 27 minutes of light sleep, 22 + 6 = 28 of deep and 5 awake: 60 in all, 55
  // of them asleep. These factors must follow any change to `ROUND`.
  return {
    id: day,
    startDate: `${day}T00:00:00-03:00`,
    totalSleepTime: rounds * 55,
    deepSleepTime: rounds * 28,
    lightSleepTime: rounds * 27,
    remSleepTime: 0,
    wakeUpTime: rounds * 5,
    sleepStartTime: inBrazil(sleepStart),
    sleepEndTime: inBrazil(time),
    rating: null,
    records,
  };
}

type Night = ReturnType<typeof night>;

const NO_TIME = '0001-01-01T00:00:00-03:00';

/**
 * Zero rounds give sums of 0 and no records, which is how `sleepByRange` knows a day without a
 * night.
 */
const noNight = (day: string): Night => ({
  ...night(day, 0),
  id: '',
  sleepStartTime: NO_TIME,
  sleepEndTime: NO_TIME,
});

type Beats = { startDate: string; mean: number; min: number; max: number; isMin: boolean; isMax: boolean };

/**
 * Means are taken over the nights with records, not over the days: the week has 1155 / 3 = 385
 * minutes, the month 440 / 1 although it lists 31 days. At least one night needs records, or the
 * means are NaN. The percentages are those of one round, 27, 28 and 5 of 60, and hold for any
 * number of rounds.
 */
function sleepByRange(chartData: Night[], heartRateChartData: Beats[] = []) {
  const nights = chartData.filter(({ records }) => records.length > 0);
  const total = (time: 'totalSleepTime' | 'deepSleepTime' | 'lightSleepTime' | 'wakeUpTime') =>
    nights.reduce((sum, each) => sum + each[time], 0);
  const mean = (time: Parameters<typeof total>[0]) => Math.round(total(time) / nights.length);
  return {
    meanSleepTime: mean('totalSleepTime'),
    meanLightSleepTime: mean('lightSleepTime'),
    meanDeepSleepTime: mean('deepSleepTime'),
    meanWakeUpTime: mean('wakeUpTime'),
    meanRemSleepTime: 0,
    totalSleepTime: total('totalSleepTime'),
    totalLightSleepTime: total('lightSleepTime'),
    totalDeepSleepTime: total('deepSleepTime'),
    totalWakeUpTime: total('wakeUpTime'),
    totalRemSleepTime: 0,
    lightSleepPercentage: 0.45,
    deepSleepPercentage: 0.47,
    wakeUpPercentage: 0.08,
    remSleepPercentage: 0,
    previousPeriodMeanSleepTime: 430,
    previousPeriodTotalSleepTime: 430,
    meanHeartRate: 58,
    minHeartRate: 49,
    maxHeartRate: 71,
    meanSleepScore: 82,
    previousPeriodMeanSleepScore: 78,
    chartData,
    heartRateChartData,
    respiratoryRateMonitorsByRangeModel: mockDailyRespiratoryRateSleepByRange,
  };
}

/**
 * One per hour of a night of eight rounds. 49 and 58 occur once each, so exactly one hour is
 * marked lowest and one highest; 58 + 13 gives the 71 of `maxHeartRate`.
 */
const LOWEST_BEATS = [58, 54, 51, 49, 50, 52, 55, 57];

export const mockDailySleepByRange = sleepByRange(
  [night('2024-03-06', 8)],
  LOWEST_BEATS.map((min, hour) => ({
    startDate: inBrazil(dayjs('2024-03-06T02:00:00Z').add(hour, 'hour')),
    min,
    mean: min + 6,
    max: min + 13,
    isMin: min === 49,
    isMax: min === 58,
  })),
);

export const mockWeaklySleepByRange = sleepByRange([
  night('2024-03-03', 7),
  night('2024-03-04', 8),
  night('2024-03-05', 6),
]);

export const mockMonthlySleepByRange = sleepByRange(
  Array.from({ length: 31 }, (_, index) => {
    const day = `2024-03-${String(index + 1).padStart(2, '0')}`;
    // Index 5 is 6 March. The other days stay in the list as empty nights.
    return index === 5 ? night(day, 8) : noNight(day);
  }),
);
