import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SettingSpeedometer = () => <ScreenPlaceholder name="SettingSpeedometer" />;
