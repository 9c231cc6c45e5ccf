import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SearchingDevices = () => <ScreenPlaceholder name="SearchingDevices" />;
