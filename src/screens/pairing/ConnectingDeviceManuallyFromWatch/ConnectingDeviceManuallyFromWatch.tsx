import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ConnectingDeviceManuallyFromWatch = () => (
  <ScreenPlaceholder name="ConnectingDeviceManuallyFromWatch" />
);
