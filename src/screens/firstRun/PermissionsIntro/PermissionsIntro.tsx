import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const PermissionsIntro = () => <ScreenPlaceholder name="PermissionsIntro" />;
