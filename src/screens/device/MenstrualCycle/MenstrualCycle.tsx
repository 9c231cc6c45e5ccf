import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const MenstrualCycle = () => <ScreenPlaceholder name="MenstrualCycle" />;
