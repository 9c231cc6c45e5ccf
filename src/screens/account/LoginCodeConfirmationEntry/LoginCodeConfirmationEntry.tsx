import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const LoginCodeConfirmationEntry = () => <ScreenPlaceholder name="LoginCodeConfirmationEntry" />;
