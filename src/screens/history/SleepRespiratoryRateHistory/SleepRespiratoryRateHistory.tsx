import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SleepRespiratoryRateHistory = () => <ScreenPlaceholder name="SleepRespiratoryRateHistory" />;
