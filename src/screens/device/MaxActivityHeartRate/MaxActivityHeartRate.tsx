import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const MaxActivityHeartRate = () => <ScreenPlaceholder name="MaxActivityHeartRate" />;
