import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SeeAllHighlights = () => <ScreenPlaceholder name="SeeAllHighlights" />;
