import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Faq = () => <ScreenPlaceholder name="Faq" />;
