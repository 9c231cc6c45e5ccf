import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Integrations = () => <ScreenPlaceholder name="Integrations" />;
