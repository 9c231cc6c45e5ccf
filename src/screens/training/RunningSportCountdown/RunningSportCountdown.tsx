import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const RunningSportCountdown = () => <ScreenPlaceholder name="RunningSportCountdown" />;
