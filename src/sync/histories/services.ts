export { CalorieHistoryService } from './calorie/CalorieHistoryService';
export { HeartRateHistoryService } from './heartRate/HeartRateHistoryService';
export { PedometerHistoryService } from './pedometer/PedometerHistoryService';
export { SleepHistoryService } from './sleep/SleepHistoryService';
export { Spo2HistoryService } from './spo2/Spo2HistoryService';
export { StressHistoryService } from './stress/StressHistoryService';
