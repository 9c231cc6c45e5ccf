import { PermissionScreen, useRequest } from '@/components';
import { goToNotificationListenerSettings } from '@/platform/permissions/phoneSettings';
import { useMoveOn } from '../shared/useMoveOn';

/** Leads to the phone's settings, and on: the next step is there when the user comes back. */
export function FirstPairingNotificationAccessSettings() {
  const moveOn = useMoveOn();
  const request = useRequest(async () => goToNotificationListenerSettings(), { onAnswer: () => moveOn() });
  return (
    <PermissionScreen
      headerTitle="Notificação"
      picture="notificationsPermissions"
      title="Permitir acesso às notificações"
      text="Para continuar com a conexão, precisamos que você permita que o Orvalen Smartwatches possa realizar leitura das notificações."
      request={request}
    />
  );
}
