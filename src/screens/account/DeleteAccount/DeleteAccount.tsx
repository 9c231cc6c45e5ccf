import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const DeleteAccount = () => <ScreenPlaceholder name="DeleteAccount" />;
