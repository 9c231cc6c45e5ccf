import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SelectExercises = () => <ScreenPlaceholder name="SelectExercises" />;
