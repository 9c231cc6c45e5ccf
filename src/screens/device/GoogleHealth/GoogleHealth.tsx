import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const GoogleHealth = () => <ScreenPlaceholder name="GoogleHealth" />;
