import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const LocationPermissions = () => <ScreenPlaceholder name="LocationPermissions" />;
