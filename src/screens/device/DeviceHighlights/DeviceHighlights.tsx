import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const DeviceHighlights = () => <ScreenPlaceholder name="DeviceHighlights" />;
