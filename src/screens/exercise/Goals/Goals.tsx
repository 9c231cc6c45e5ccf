import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Goals = () => <ScreenPlaceholder name="Goals" />;
