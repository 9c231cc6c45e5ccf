import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SportsPlan = () => <ScreenPlaceholder name="SportsPlan" />;
