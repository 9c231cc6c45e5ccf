import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ChangeEmailPasswordCheck = () => <ScreenPlaceholder name="ChangeEmailPasswordCheck" />;
