/*
 * Asks for the Bluetooth permission through the permission store, and tells the watch side when
 * connecting has been allowed. The shared step turns that into the request behind the button.
 */
import { PermissionScreen } from '@/components';
import { usePermissionContext } from '@/container';
import { actionsOf } from '@/core/store';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { Smartwatch } from '@/watch/Smartwatch';
import { usePermissionStep } from '../shared/usePermissionStep';

export function BluetoothPermissions() {
  const actions = usePermissionContext(actionsOf);

  async function askForBluetooth() {
    const answers = await actions.requestBluetoothPermission();
    // Only the answer for BLUETOOTH_CONNECT counts: whatever the others say, Smartwatch hears
    // nothing unless this one is granted.
    if (answers.BLUETOOTH_CONNECT === PermissionResult.GRANTED) Smartwatch.onBluetoothPermissionChanged();
  }

  const request = usePermissionStep(askForBluetooth, actions.setHasAskedBluetoothPermissions);
  return (
    <PermissionScreen
      headerTitle="Bluetooth"
      picture="permissionsBluetoothPermission"
      title="Permissão de bluetooth"
      text="Para continuar com a conexão, precisamos que você permita que o Orvalen Smartwatches utilize o recurso de bluetooth do seu celular."
      request={request}
    />
  );
}
