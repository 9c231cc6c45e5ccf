import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const CaloriesHistory = () => <ScreenPlaceholder name="CaloriesHistory" />;
