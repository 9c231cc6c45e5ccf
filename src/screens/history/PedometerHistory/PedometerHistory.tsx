import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const PedometerHistory = () => <ScreenPlaceholder name="PedometerHistory" />;
