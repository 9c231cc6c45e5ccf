import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const HeartRateHistory = () => <ScreenPlaceholder name="HeartRateHistory" />;
