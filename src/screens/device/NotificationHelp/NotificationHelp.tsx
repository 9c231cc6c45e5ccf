import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const NotificationHelp = () => <ScreenPlaceholder name="NotificationHelp" />;
