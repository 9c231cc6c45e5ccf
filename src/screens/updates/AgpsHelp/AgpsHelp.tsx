import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const AgpsHelp = () => <ScreenPlaceholder name="AgpsHelp" />;
