import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const BluetoothEnable = () => <ScreenPlaceholder name="BluetoothEnable" />;
