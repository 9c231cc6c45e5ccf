import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const StressSettings = () => <ScreenPlaceholder name="StressSettings" />;
