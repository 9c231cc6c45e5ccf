import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const HighlightsSorter = () => <ScreenPlaceholder name="HighlightsSorter" />;
