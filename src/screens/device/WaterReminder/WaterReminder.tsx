import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const WaterReminder = () => <ScreenPlaceholder name="WaterReminder" />;
