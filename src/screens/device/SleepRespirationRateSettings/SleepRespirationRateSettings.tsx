import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SleepRespirationRateSettings = () => <ScreenPlaceholder name="SleepRespirationRateSettings" />;
