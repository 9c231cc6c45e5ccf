import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Onboarding = () => <ScreenPlaceholder name="Onboarding" />;
