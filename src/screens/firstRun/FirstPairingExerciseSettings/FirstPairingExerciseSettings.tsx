import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const FirstPairingExerciseSettings = () => <ScreenPlaceholder name="FirstPairingExerciseSettings" />;
