import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Camera = () => <ScreenPlaceholder name="Camera" />;
