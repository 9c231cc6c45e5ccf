/*
 * Shows the location permission step of the first run. The store supplies both the action that
 * asks and the one that notes the asking; usePermissionStep joins them into the request behind the
 * button of PermissionScreen.
 */
import { PermissionScreen } from '@/components';
import { usePermissionContext } from '@/container';
import { actionsOf } from '@/core/store';
import { usePermissionStep } from '../shared/usePermissionStep';

export function LocationPermissions() {
  const actions = usePermissionContext(actionsOf);
  const request = usePermissionStep(
    actions.requestLocationPermission,
    actions.setHasAskedLocationPermissions,
  );
  return (
    <PermissionScreen
      headerTitle="Localização"
      picture="permissionsLocationPermission"
      title="Permissão de Localização"
      text="Para continuar com a conexão, precisamos que você permita que o Orvalen Smartwatches utilize o recurso de localização do seu celular."
      request={request}
    />
  );
}
