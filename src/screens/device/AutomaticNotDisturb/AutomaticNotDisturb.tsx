import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const AutomaticNotDisturb = () => <ScreenPlaceholder name="AutomaticNotDisturb" />;
