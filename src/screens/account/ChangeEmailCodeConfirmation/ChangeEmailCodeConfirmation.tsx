import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ChangeEmailCodeConfirmation = () => <ScreenPlaceholder name="ChangeEmailCodeConfirmation" />;
