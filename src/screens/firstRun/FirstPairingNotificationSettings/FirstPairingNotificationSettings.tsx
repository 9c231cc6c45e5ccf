import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const FirstPairingNotificationSettings = () => (
  <ScreenPlaceholder name="FirstPairingNotificationSettings" />
);
