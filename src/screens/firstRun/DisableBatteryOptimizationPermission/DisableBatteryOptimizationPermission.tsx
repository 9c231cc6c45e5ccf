import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const DisableBatteryOptimizationPermission = () => (
  <ScreenPlaceholder name="DisableBatteryOptimizationPermission" />
);
