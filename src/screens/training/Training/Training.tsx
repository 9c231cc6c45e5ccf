import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Training = () => <ScreenPlaceholder name="Training" />;
