/*
 * Asks the user to exempt the app from battery optimisation, so that it can go on running in the
 * background.
 */
import { PermissionScreen } from '@/components';
import { usePermissionContext } from '@/container';
import { actionsOf } from '@/core/store';
import { usePermissionStep } from '../shared/usePermissionStep';

export function DisableBatteryOptimizationPermission() {
  const actions = usePermissionContext(actionsOf);
  // The store's action is the whole request: this screen adds no handling of its answer.
  const request = usePermissionStep(actions.requestDisableBatteryOptimization);
  return (
    <PermissionScreen
      headerTitle="Bateria"
      picture="permissionsBatteryUsePermission"
      title="Permissão de uso de bateria"
      text="Precisamos que você permita o uso da bateria para que o aplicativo continue rodando em segundo plano."
      request={request}
    />
  );
}
