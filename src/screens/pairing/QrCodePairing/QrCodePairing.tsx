import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const QrCodePairing = () => <ScreenPlaceholder name="QrCodePairing" />;
