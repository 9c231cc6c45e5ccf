import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const FailedConnectDevice = () => <ScreenPlaceholder name="FailedConnectDevice" />;
