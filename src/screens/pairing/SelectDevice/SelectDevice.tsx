import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SelectDevice = () => <ScreenPlaceholder name="SelectDevice" />;
