import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Notifications = () => <ScreenPlaceholder name="Notifications" />;
