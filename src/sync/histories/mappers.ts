export { UserMapper } from '@/core/loggedUser';
export { HeartRateMapper } from './heartRate/mappers';
export { PedometerMapper } from './pedometer/mappers';
