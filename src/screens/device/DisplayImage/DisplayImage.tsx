import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const DisplayImage = () => <ScreenPlaceholder name="DisplayImage" />;
