import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ConnectingDevice = () => <ScreenPlaceholder name="ConnectingDevice" />;
