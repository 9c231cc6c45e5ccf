import { goHome, type Navigation } from '@/components/leaving/leadingOn';
import type { NextAfterPermission } from '@/watch/permission';

/** Takes what `getNextScreenFirstPermissions` answered. The screens before stay below it, unless it is home. */
export function navigateToNextScreenPermissionFlow(navigation: Navigation, next: NextAfterPermission) {
  if (next === 'MainTab') goHome(navigation);
  else if (next === 'PairingStack') navigation.navigate(next, { screen: 'SelectDevice' });
  else navigation.navigate('FirstPermissionsStack', { screen: next });
}
