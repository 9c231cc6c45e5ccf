import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SwitchWatchDisplay = () => <ScreenPlaceholder name="SwitchWatchDisplay" />;
