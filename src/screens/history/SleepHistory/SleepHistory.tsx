import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SleepHistory = () => <ScreenPlaceholder name="SleepHistory" />;
