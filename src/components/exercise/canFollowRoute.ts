import { PermissionResult } from '@/platform/permissions/permissionResult';
import { Permission } from '@/watch/PermissionChecks';

const { GRANTED, DENIED, UNAVAILABLE } = PermissionResult;

/** Whether the route is recorded also while the app is in the background. */
export async function canFollowRoute() {
  const result = await Permission.checkBackgroundLocation().catch(() => DENIED);
  return result === GRANTED || result === UNAVAILABLE;
}
