/*
 * Asks the user to switch Bluetooth on, with a button that leads to the phone's Bluetooth
 * settings.
 */
import { PermissionScreen } from '@/components';
import { goToBluetoothSettings } from '@/platform/permissions/phoneSettings';
import { usePermissionStep } from '../shared/usePermissionStep';

export function BluetoothEnable() {
  // The shared step wraps the visit to the settings; this screen itself doesn't look at whether
  // Bluetooth was switched on.
  const request = usePermissionStep(goToBluetoothSettings);
  return (
    <PermissionScreen
      headerTitle="Bluetooth"
      picture="permissionsBluetoothEnable"
      title="Ligar o bluetooth do seu celular"
      text="Para continuar com a conexão, você precisa ligar o bluetooth. Lembre-se de não parear o relógio com o bluetooth do celular, continue essa ação pelo aplicativo."
      buttonLabel="Ligar bluetooth"
      request={request}
    />
  );
}
