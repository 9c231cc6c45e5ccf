import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const TermsUpdate = () => <ScreenPlaceholder name="TermsUpdate" />;
