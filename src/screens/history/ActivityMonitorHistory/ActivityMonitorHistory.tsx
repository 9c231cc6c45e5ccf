import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ActivityMonitorHistory = () => <ScreenPlaceholder name="ActivityMonitorHistory" />;
