import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Synchronizing = () => <ScreenPlaceholder name="Synchronizing" />;
