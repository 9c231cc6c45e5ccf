import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const LegalText = () => <ScreenPlaceholder name="LegalText" />;
