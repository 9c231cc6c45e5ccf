import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const FirstPairingGoals = () => <ScreenPlaceholder name="FirstPairingGoals" />;
