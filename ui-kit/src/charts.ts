// The kit's charts of health records, and records to try them with.
export {
  BrevanoDailyHeartRateChart,
  BrevanoMonthlyHeartRateChart,
  BrevanoWeeklyHeartRateChart,
  BrevanoYearlyHeartRateChart,
} from './components/HeartRateCharts/heartRateCharts';
export {
  mockDailyHeartRateByRange,
  mockWeeklyHeartRateByRange,
} from './components/HeartRateCharts/heartRateSamples';
export { BrevanoDailySleepChart } from './components/SleepCharts/BrevanoDailySleepChart';
export {
  mockDailySleepByRange,
  mockMonthlySleepByRange,
  mockWeaklySleepByRange,
} from './components/SleepCharts/mockSleepByRange';
export { BrevanoMonthlySleepChart, BrevanoWeeklySleepChart } from './components/SleepCharts/stageBandCharts';
export {
  BrevanoDailyRespiratoryRateSleepChart,
  BrevanoMonthlyRespiratoryRateSleepChart,
  BrevanoWeeklyRespiratoryRateSleepChart,
} from './components/SleepRespiratoryRateCharts/respiratoryRateCharts';
export {
  mockDailyRespiratoryRateSleepByRange,
  monthlyRespiratoryRateSleepByRange,
  weeklyRespiratoryRateSleepByRange,
} from './components/SleepRespiratoryRateCharts/sampleRecords';
export { BrevanoDailySpo2Chart, BrevanoWeeklySpo2Chart } from './components/Spo2Charts/spo2Charts';
export { mockDailySpo2ByRange, mockWeeklySpo2ByRange } from './components/Spo2Charts/spo2Samples';
export {
  BrevanoAnnuallyStepsChart,
  BrevanoMonthlyStepsChart,
  BrevanoWeeklyStepsChart,
} from './components/StepsCharts/stepsCharts';
export {
  mockAnnuallyStepsByRange,
  mockMonthlyStepsByRange,
  mockMonthStartDate,
  mockWeeklyStepsByRange,
} from './components/StepsCharts/stepsSamples';
export {
  BrevanoDailyStressChart,
  BrevanoMonthlyStressChart,
  BrevanoWeeklyStressChart,
} from './components/StressCharts/stressCharts';
export {
  mockDailyStressByRange,
  mockMonthlyStressByRange,
  mockWeeklyStressByRange,
} from './components/StressCharts/stressSamples';
