import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const FaqListDetailShow = () => <ScreenPlaceholder name="FaqListDetailShow" />;
