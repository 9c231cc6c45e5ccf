import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const AgpsUpdate = () => <ScreenPlaceholder name="AgpsUpdate" />;
