import type { WatchSleepRecord } from '@/bridge/records';
import { inWireForm } from '@/core/time';
import { byRange } from '../../pipeline/useRangeHistory';
import { getChartTicketColor } from './getChartTicketColor';
import {
  type BreathingAnswer,
  breathingAnswer,
  type SleepByRange,
  type SleepRespiratoryRateByRange,
  sleepAnswer,
} from './SleepByRange';

const breathsOf = ({ sleep }: WatchSleepRecord) =>
  sleep.respiratoryRateItems.map(({ date, value }) => ({
    date: inWireForm(date),
    respiratory_rate: value,
  }));

/** A night without its breathing, under the backend's names. */
export const mapNightToApi = ({ date, sleep }: WatchSleepRecord) => ({
  registered_at: inWireForm(date),
  light_sleep_minutes: sleep.lightSleepMinutes,
  deep_sleep_minutes: sleep.deepSleepMinutes,
  rem_sleep_minutes: sleep.remSleepMinutes,
  wake_up_minutes: sleep.wakeUpMinutes,
  total_sleep_minutes: sleep.totalSleepMinutes,
  sleep_score: sleep.sleepScore,
  breath_quality: sleep.breathQuality,
  awrr_status: sleep.awrrStatus,
  records: sleep.items.map(({ startItem, endItem, typeItem }) => ({
    start: inWireForm(startItem),
    end: inWireForm(endItem),
    sleep_type: typeItem,
  })),
});

/** A night's breathing, as it goes with a query. */
export const mapBreathingToApi = (night: WatchSleepRecord) => ({
  registered_at: inWireForm(night.date),
  records: breathsOf(night),
});

export const mapCoreSleepHistoryToApi = (nights?: (WatchSleepRecord & { rating?: number })[]) => ({
  disable_one_day_rule: false,
  sleep_monitor: (nights ?? []).map((night) => ({
    ...mapNightToApi(night),
    respiratory_rate_records: breathsOf(night),
    ...(night.rating !== undefined && { rating: night.rating }),
  })),
});

export type SleepUpload = ReturnType<typeof mapCoreSleepHistoryToApi>;

export const mapTodaySleepHistoryRatedToApi = (night: WatchSleepRecord, rating: number): SleepUpload => ({
  ...mapCoreSleepHistoryToApi([{ ...night, rating }]),
  disable_one_day_rule: true,
});

const withAppNames = ({
  minRespiratoryRate: min,
  maxRespiratoryRate: max,
  meanRespiratoryRate: mean,
  ...others
}: BreathingAnswer): SleepRespiratoryRateByRange => ({ ...others, min, max, mean });

export const mapApiSleepRespiratoryRateToApp = (answer: unknown) =>
  withAppNames(byRange(breathingAnswer)(answer));

export function mapSleepByRageBackendToApp(answer: unknown): SleepByRange {
  const sleep = byRange(sleepAnswer)(answer);
  return {
    ...sleep,
    chartData: sleep.chartData.map((night) => ({
      ...night,
      // A day without a night may come without them, but its chart has an axis.
      sleepStartTime: night.sleepStartTime || night.records[0]?.start || night.startDate,
      sleepEndTime: night.sleepEndTime || night.records.at(-1)?.end || night.startDate,
      records: night.records.map((stage) => ({ ...stage, sleepColor: getChartTicketColor(stage.sleepType) })),
    })),
    respiratoryRateMonitorsByRangeModel: withAppNames(sleep.respiratoryRateMonitorsByRangeModel),
  };
}
