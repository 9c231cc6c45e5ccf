// The kit's cards for health values and exercises.
export { BrevanoActivityCard } from './components/Activity/BrevanoActivityCard';
export { BrevanoActivityCardSkeleton } from './components/Activity/BrevanoActivityCardSkeleton';
export { BrevanoActivityHeader } from './components/Activity/BrevanoActivityHeader';
export { BrevanoActivityInfo } from './components/Activity/BrevanoActivityInfo';
export { BrevanoNoActivitiesBanner } from './components/Activity/BrevanoNoActivitiesBanner';
export { BrevanoCircularChart } from './components/ActivityRings/BrevanoCircularChart';
export {
  BrevanoHeartRateDataComparisonCard,
  BrevanoSleepDataComparisonCard,
} from './components/ComparisonCards/comparisonCards';
export { BrevanoAerobicTrainingEffectCard } from './components/ExerciseResults/BrevanoAerobicTrainingEffectCard';
export { BrevanoColorBar } from './components/ExerciseResults/BrevanoColorBar';
export { BrevanoHeartRateZonesCard } from './components/ExerciseResults/BrevanoHeartRateZonesCard';
export { BrevanoMaxVo2Card } from './components/ExerciseResults/BrevanoMaxVo2Card';
export { BrevanoPaceByKm } from './components/ExerciseResults/BrevanoPaceByKm';
export { BrevanoRecoveryTimeCard } from './components/ExerciseResults/BrevanoRecoveryTimeCard';
export { BrevanoMonthlyActivityChart } from './components/ExerciseTotals/BrevanoMonthlyActivityChart';
export { BrevanoMonthSummary } from './components/ExerciseTotals/BrevanoMonthSummary';
export { BrevanoPeriodSummary } from './components/ExerciseTotals/BrevanoPeriodSummary';
export { BrevanoGoalHeartLineCard } from './components/GoalCards/BrevanoGoalHeartLineCard';
export { BrevanoGoalLargeCard } from './components/GoalCards/BrevanoGoalLargeCard';
export { BrevanoGoalRunningCard } from './components/GoalCards/BrevanoGoalRunningCard';
export { BrevanoLinePercentage } from './components/GoalCards/BrevanoLinePercentage';
export { BrevanoActivityMonitorHomeCard } from './components/HomeCards/BrevanoActivityMonitorHomeCard';
export { BrevanoHeartRateHomeCard } from './components/HomeCards/BrevanoHeartRateHomeCard';
export { BrevanoSleepHomeCard } from './components/HomeCards/BrevanoSleepHomeCard';
export { BrevanoStepsHomeCard } from './components/HomeCards/BrevanoStepsHomeCard';
export { BrevanoStressHomeCard } from './components/HomeCards/BrevanoStressHomeCard';
export {
  BrevanoHeartRateHighlightCard,
  BrevanoRespiratoryRateSleepHighlightCard,
  BrevanoSleepHighlightCard,
  BrevanoSpo2HighlightCard,
  BrevanoStressHighlightCard,
} from './components/MetricTiles/highlightCards';
export {
  BrevanoSleepAverageBpmCard,
  BrevanoSleepAverageRespiratoryRateCard,
} from './components/MetricTiles/sleepAverageCards';
export {
  BrevanoHeartRateAverageCard,
  BrevanoRespiratoryRateSleepRangeCard,
  BrevanoSleepAverageCard,
  BrevanoSpo2AverageCard,
  BrevanoStepsSumCard,
  BrevanoStressAverageCard,
} from './components/MetricTiles/valueCards';
export { BrevanoRespirationRateArrowBar } from './components/RespirationBar/BrevanoRespirationRateArrowBar';
export { BrevanoRespiratoryRateSleepRangeDataCard } from './components/RespirationBar/BrevanoRespiratoryRateSleepRangeDataCard';
export { BrevanoSleepColorsExplanation } from './components/SleepCards/BrevanoSleepColorsExplanation';
export { BrevanoSleepHeartRateCard } from './components/SleepCards/BrevanoSleepHeartRateCard';
export { BrevanoSleepRatingCard } from './components/SleepCards/BrevanoSleepRatingCard';
export { BrevanoSleepRespiratoryRateCard } from './components/SleepCards/BrevanoSleepRespiratoryRateCard';
export { BrevanoSleepScoreCard } from './components/SleepCards/BrevanoSleepScoreCard';
export { BrevanoSleepSummaryCard } from './components/SleepCards/BrevanoSleepSummaryCard';
export { BrevanoStepRunningCard } from './components/StepsCards/BrevanoStepRunningCard';
export { BrevanoWeeklyAverageStepsCard } from './components/StepsCards/BrevanoWeeklyAverageStepsCard';
export { BrevanoStressColorsExplanation } from './components/StressCards/BrevanoStressColorsExplanation';
export { BrevanoStressDataComparisonCard } from './components/StressCards/BrevanoStressDataComparisonCard';
export { BrevanoStressSummaryCard } from './components/StressCards/BrevanoStressSummaryCard';
