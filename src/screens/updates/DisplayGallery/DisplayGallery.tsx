import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const DisplayGallery = () => <ScreenPlaceholder name="DisplayGallery" />;
