import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const EditProfile = () => <ScreenPlaceholder name="EditProfile" />;
