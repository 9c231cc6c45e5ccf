/*
 * Shows the notification permission step of the first run. It takes two actions from the
 * permission store, one to ask and one to note the asking, and lets usePermissionStep turn them
 * into the request that PermissionScreen runs.
 */
import { PermissionScreen } from '@/components';
import { usePermissionContext } from '@/container';
import { actionsOf } from '@/core/store';
import { usePermissionStep } from '../shared/usePermissionStep';

export function NotificationPermissions() {
  const actions = usePermissionContext(actionsOf);
  const request = usePermissionStep(
    actions.requestNotificationPermissions,
    actions.setHasAskedNotificationPermissions,
  );
  return (
    <PermissionScreen
      headerTitle="Notificação"
      picture="notificationsPermissions"
      title="Permissão de notificação"
      text="Para continuar com a conexão, precisamos que você permita que o aplicativo Orvalen Smartwatches possa enviar notificações para seu celular."
      request={request}
    />
  );
}
