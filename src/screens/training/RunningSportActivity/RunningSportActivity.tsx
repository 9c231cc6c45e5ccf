import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const RunningSportActivity = () => <ScreenPlaceholder name="RunningSportActivity" />;
