import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ActivityShare = () => <ScreenPlaceholder name="ActivityShare" />;
