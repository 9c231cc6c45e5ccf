import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const FirstPairingSyncingData = () => <ScreenPlaceholder name="FirstPairingSyncingData" />;
