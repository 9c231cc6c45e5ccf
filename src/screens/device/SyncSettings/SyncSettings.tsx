import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SyncSettings = () => <ScreenPlaceholder name="SyncSettings" />;
