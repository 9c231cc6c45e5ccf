import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ActivityAction = () => <ScreenPlaceholder name="ActivityAction" />;
