import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ActivitySummary = () => <ScreenPlaceholder name="ActivitySummary" />;
