import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Tutorials = () => <ScreenPlaceholder name="Tutorials" />;
