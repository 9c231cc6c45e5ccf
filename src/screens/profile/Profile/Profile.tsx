import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Profile = () => <ScreenPlaceholder name="Profile" />;
