import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ChangePassword = () => <ScreenPlaceholder name="ChangePassword" />;
