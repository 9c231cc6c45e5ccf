import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const DeviceLocation = () => <ScreenPlaceholder name="DeviceLocation" />;
