import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const TermsAcceptance = () => <ScreenPlaceholder name="TermsAcceptance" />;
