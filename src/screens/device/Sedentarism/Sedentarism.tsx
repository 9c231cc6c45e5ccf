import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Sedentarism = () => <ScreenPlaceholder name="Sedentarism" />;
