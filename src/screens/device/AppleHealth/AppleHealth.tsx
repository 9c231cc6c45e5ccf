import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const AppleHealth = () => <ScreenPlaceholder name="AppleHealth" />;
