// The kit's charts of health records, and records to try them with.
export {
  BrevanoDailyHeartRateChart,
  BrevanoMonthlyHeartRateChart,
  BrevanoWeeklyHeartRateChart,
  BrevanoYearlyHeartRateChart,
} from './components/HeartRateCharts/heartRateCharts';
