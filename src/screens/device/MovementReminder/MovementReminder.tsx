import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const MovementReminder = () => <ScreenPlaceholder name="MovementReminder" />;
