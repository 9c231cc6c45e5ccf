import { PermissionScreen, useRequest } from '@/components';
import { goToNotificationListenerSettings } from '@/platform/phoneSettings';
import { useMoveOn } from '../shared/useMoveOn';

/** The next step is there already when the user comes back from the phone's settings. */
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
