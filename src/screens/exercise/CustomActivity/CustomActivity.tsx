import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const CustomActivity = () => <ScreenPlaceholder name="CustomActivity" />;
