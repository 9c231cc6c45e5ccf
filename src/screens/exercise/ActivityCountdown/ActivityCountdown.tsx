import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ActivityCountdown = () => <ScreenPlaceholder name="ActivityCountdown" />;
