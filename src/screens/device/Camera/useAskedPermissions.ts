import { useEffect, useState } from 'react';
import { startAll } from '@/core/async';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { Permission } from '@/watch/PermissionChecks';

/** Whether the user has been asked for the camera: who comes by the watch's button passes no permission screen. */
export function useAskedPermissions() {
  const [areAsked, setAsked] = useState(false);

  useEffect(() => {
    async function ask() {
      if ((await Permission.checkCameraPermission()) !== PermissionResult.GRANTED)
        await Permission.requestCameraPermissions().catch(() => {});
      setAsked(true);
      await Permission.requestLibraryPermission();
    }
    startAll([ask]);
  }, []);

  return areAsked;
}
