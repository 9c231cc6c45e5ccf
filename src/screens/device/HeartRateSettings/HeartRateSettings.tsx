import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const HeartRateSettings = () => <ScreenPlaceholder name="HeartRateSettings" />;
