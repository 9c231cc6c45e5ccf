import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const DeviceNotFound = () => <ScreenPlaceholder name="DeviceNotFound" />;
