import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const DeviceFound = () => <ScreenPlaceholder name="DeviceFound" />;
