interface Breathing {
  min: number;
  max: number;
  firstRegisteredDate: string;
  lastRegisteredDate: string;
}

/** In breaths per minute. */
export interface SleepRespiratoryRateByRange extends Breathing {
  mean: number;
  chartData: (Breathing & { startDate: string; value: number; isMin: boolean; isMax: boolean })[];
}

export interface SleepStage {
  start: string;
  end: string;
  /** A `SLEEP_TYPE`. */
  sleepType: number;
  sleepColor: string;
}

export interface SleepNight {
  /** Empty for a day without a night. */
  id: string;
  startDate: string;
  totalSleepTime: number;
  lightSleepTime: number;
  deepSleepTime: number;
  wakeUpTime: number;
  remSleepTime: number;
  sleepStartTime: string;
  sleepEndTime: string;
  /** 1 to 3. */
  rating: number | null;
  records: SleepStage[];
}

/** Times are minutes, percentages shares of 1. */
export interface SleepByRange {
  meanSleepTime: number;
  meanLightSleepTime: number;
  meanDeepSleepTime: number;
  meanWakeUpTime: number;
  meanRemSleepTime: number;
  totalSleepTime: number;
  totalLightSleepTime: number;
  totalDeepSleepTime: number;
  totalWakeUpTime: number;
  totalRemSleepTime: number;
  lightSleepPercentage: number;
  deepSleepPercentage: number;
  wakeUpPercentage: number;
  remSleepPercentage: number;
  previousPeriodMeanSleepTime: number;
  previousPeriodTotalSleepTime: number;
  meanHeartRate: number;
  minHeartRate: number;
  maxHeartRate: number;
  meanSleepScore: number;
  previousPeriodMeanSleepScore: number;
  /** One entry a day. */
  chartData: SleepNight[];
  heartRateChartData: {
    startDate: string;
    mean: number;
    min: number;
    max: number;
    isMin: boolean;
    isMax: boolean;
  }[];
  respiratoryRateMonitorsByRangeModel: SleepRespiratoryRateByRange;
}
