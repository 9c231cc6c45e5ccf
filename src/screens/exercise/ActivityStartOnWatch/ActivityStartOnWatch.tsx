import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ActivityStartOnWatch = () => <ScreenPlaceholder name="ActivityStartOnWatch" />;
