import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const AutomaticPauseAndEndActivity = () => <ScreenPlaceholder name="AutomaticPauseAndEndActivity" />;
