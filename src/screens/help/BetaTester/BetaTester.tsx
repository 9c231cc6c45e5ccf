import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const BetaTester = () => <ScreenPlaceholder name="BetaTester" />;
