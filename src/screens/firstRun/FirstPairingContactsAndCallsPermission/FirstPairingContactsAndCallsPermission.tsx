import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const FirstPairingContactsAndCallsPermission = () => (
  <ScreenPlaceholder name="FirstPairingContactsAndCallsPermission" />
);
