import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const AutomaticSpo2 = () => <ScreenPlaceholder name="AutomaticSpo2" />;
