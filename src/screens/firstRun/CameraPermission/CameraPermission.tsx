import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const CameraPermission = () => <ScreenPlaceholder name="CameraPermission" />;
