import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const DeviceConnectedSuccessfully = () => <ScreenPlaceholder name="DeviceConnectedSuccessfully" />;
