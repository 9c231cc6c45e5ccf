import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SetGoals = () => <ScreenPlaceholder name="SetGoals" />;
