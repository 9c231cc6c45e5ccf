import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SmartWorkout = () => <ScreenPlaceholder name="SmartWorkout" />;
