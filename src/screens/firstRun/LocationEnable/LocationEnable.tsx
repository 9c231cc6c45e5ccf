import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const LocationEnable = () => <ScreenPlaceholder name="LocationEnable" />;
