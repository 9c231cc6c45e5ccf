import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Reminder = () => <ScreenPlaceholder name="Reminder" />;
