import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const FindPhoneOverlayPermission = () => <ScreenPlaceholder name="FindPhoneOverlayPermission" />;
