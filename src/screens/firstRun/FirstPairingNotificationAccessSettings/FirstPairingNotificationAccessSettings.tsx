import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const FirstPairingNotificationAccessSettings = () => (
  <ScreenPlaceholder name="FirstPairingNotificationAccessSettings" />
);
