import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const FirstPairingPersonalInfo = () => <ScreenPlaceholder name="FirstPairingPersonalInfo" />;
