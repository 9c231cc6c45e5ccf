import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ActivityActionVideo = () => <ScreenPlaceholder name="ActivityActionVideo" />;
