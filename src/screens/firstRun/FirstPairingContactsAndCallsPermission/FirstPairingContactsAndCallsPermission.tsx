/*
 * Asks for contacts and calls in the first pairing and moves on to the next step whatever the
 * answer.
 */
import { PermissionScreen, useRequest } from '@/components';
import { usePermissionContext } from '@/container';
import { actionsOf } from '@/core/store';
import { useMoveOn } from '../shared/useMoveOn';

export function FirstPairingContactsAndCallsPermission() {
  const actions = usePermissionContext(actionsOf);
  const moveOn = useMoveOn();
  // A failure is turned into an ordinary answer, so that it can't hold up the pairing.
  const request = useRequest(() => actions.requestCallsPermissions().catch(() => {}), {
    // Wrapped so that the answer isn't passed to moveOn as an argument.
    onAnswer: () => moveOn(),
  });
  return (
    <PermissionScreen
      headerTitle="Ligação"
      picture="permissionsLocationPermission"
      title="Permissão de contatos e ligações"
      text="Precisamos da sua permissão para o aplicativo acessar o recurso de contatos e ligações do seu celular."
      request={request}
    />
  );
}
