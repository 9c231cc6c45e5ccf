import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ActivityHistory = () => <ScreenPlaceholder name="ActivityHistory" />;
