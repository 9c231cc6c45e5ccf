import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const FirmwareUpdate = () => <ScreenPlaceholder name="FirmwareUpdate" />;
