import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const HandWashingReminder = () => <ScreenPlaceholder name="HandWashingReminder" />;
