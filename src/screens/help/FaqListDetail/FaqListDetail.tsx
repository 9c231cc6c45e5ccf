import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const FaqListDetail = () => <ScreenPlaceholder name="FaqListDetail" />;
