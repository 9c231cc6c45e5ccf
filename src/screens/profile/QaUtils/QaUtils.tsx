import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const QaUtils = () => <ScreenPlaceholder name="QaUtils" />;
