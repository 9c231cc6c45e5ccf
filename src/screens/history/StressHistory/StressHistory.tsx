import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const StressHistory = () => <ScreenPlaceholder name="StressHistory" />;
