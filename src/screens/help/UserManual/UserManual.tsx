import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const UserManual = () => <ScreenPlaceholder name="UserManual" />;
