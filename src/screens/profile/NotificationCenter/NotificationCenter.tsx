import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const NotificationCenter = () => <ScreenPlaceholder name="NotificationCenter" />;
