import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useCloseScreen, useRequest } from '@/components';
import { usePermissionContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { Standalone } from '@/navigation/params';
import type { NextAfterPermission } from '@/watch/permission';
import { navigateToNextScreenPermissionFlow } from './navigateToNextScreenPermissionFlow';

/** Asks the phone and leads on, whatever it answers; a screen that was opened on its own leads back. */
export function usePermissionStep(ask: () => unknown, setHasAsked?: (hasAsked: true) => void) {
  const navigation = useNavigation();
  const { name, params } = useRoute<RouteProp<Record<string, Standalone>>>();
  const { getNextScreenFirstPermissions } = usePermissionContext(actionsOf);
  const close = useCloseScreen();

  async function askAndFindNext(_: unknown, left: AbortSignal) {
    await Promise.allSettled([ask()]);
    setHasAsked?.(true);
    // Asking for the screen after the last one ends the flow for good.
    if (!params?.isStandalone && !left.aborted) return getNextScreenFirstPermissions(name);
  }

  return useRequest<NextAfterPermission | undefined>(askAndFindNext, {
    onAnswer: (next) => (next ? navigateToNextScreenPermissionFlow(navigation, next) : close()),
  });
}
