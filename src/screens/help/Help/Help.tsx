import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Help = () => <ScreenPlaceholder name="Help" />;
