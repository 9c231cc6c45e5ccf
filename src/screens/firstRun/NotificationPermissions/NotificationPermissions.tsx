import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const NotificationPermissions = () => <ScreenPlaceholder name="NotificationPermissions" />;
