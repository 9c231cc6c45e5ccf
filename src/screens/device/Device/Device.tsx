import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Device = () => <ScreenPlaceholder name="Device" />;
