import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const WorkoutOverview = () => <ScreenPlaceholder name="WorkoutOverview" />;
