import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const AutomaticBrightness = () => <ScreenPlaceholder name="AutomaticBrightness" />;
