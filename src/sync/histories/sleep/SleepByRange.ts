import { figure, flag, moment, optional, type Shaped, text } from '@/bridge/shape';

const registered = { firstRegisteredDate: text, lastRegisteredDate: text } as const;

/** With the period's own figures under the backend's names. */
export const breathingAnswer = {
  ...registered,
  minRespiratoryRate: figure,
  maxRespiratoryRate: figure,
  meanRespiratoryRate: figure,
  chartData: [
    { ...registered, startDate: text, value: figure, min: figure, max: figure, isMin: flag, isMax: flag },
  ],
} as const;

export type BreathingAnswer = Shaped<typeof breathingAnswer>;

/** In breaths per minute. */
export type SleepRespiratoryRateByRange = Omit<BreathingAnswer, `${string}RespiratoryRate`> & {
  min: number;
  max: number;
  mean: number;
};

const nightAnswer = {
  /** Empty for a day without a night. */
  id: text,
  startDate: text,
  totalSleepTime: figure,
  lightSleepTime: figure,
  deepSleepTime: figure,
  wakeUpTime: figure,
  remSleepTime: figure,
  sleepStartTime: text,
  sleepEndTime: text,
  /** 1 to 3. */
  rating: optional(figure),
  /** `sleepType` is a `SLEEP_TYPE`. */
  records: [{ start: moment, end: moment, sleepType: figure }],
} as const;

/** Times are minutes, percentages shares of 1. */
export const sleepAnswer = {
  meanSleepTime: figure,
  meanLightSleepTime: figure,
  meanDeepSleepTime: figure,
  meanWakeUpTime: figure,
  meanRemSleepTime: figure,
  totalSleepTime: figure,
  totalLightSleepTime: figure,
  totalDeepSleepTime: figure,
  totalWakeUpTime: figure,
  totalRemSleepTime: figure,
  lightSleepPercentage: figure,
  deepSleepPercentage: figure,
  wakeUpPercentage: figure,
  remSleepPercentage: figure,
  previousPeriodMeanSleepTime: figure,
  previousPeriodTotalSleepTime: figure,
  meanHeartRate: figure,
  minHeartRate: figure,
  maxHeartRate: figure,
  meanSleepScore: figure,
  previousPeriodMeanSleepScore: figure,
  /** One entry a day. */
  chartData: [nightAnswer],
  heartRateChartData: [
    { startDate: moment, mean: figure, min: figure, max: figure, isMin: flag, isMax: flag },
  ],
  respiratoryRateMonitorsByRangeModel: breathingAnswer,
} as const;

type SleepAnswer = Shaped<typeof sleepAnswer>;
type NightAnswer = SleepAnswer['chartData'][number];

type SleepStage = NightAnswer['records'][number] & { sleepColor: string };

export type SleepNight = Omit<NightAnswer, 'records'> & { records: SleepStage[] };

export type SleepByRange = Omit<SleepAnswer, 'chartData' | 'respiratoryRateMonitorsByRangeModel'> & {
  chartData: SleepNight[];
  respiratoryRateMonitorsByRangeModel: SleepRespiratoryRateByRange;
};
