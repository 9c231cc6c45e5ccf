import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ChangeEmail = () => <ScreenPlaceholder name="ChangeEmail" />;
