import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const BluetoothPermissions = () => <ScreenPlaceholder name="BluetoothPermissions" />;
