/*
 * Asks the user to switch on the phone's location during the first run. The button's request comes
 * from usePermissionStep, which gets goToLocationSettings alone, without a second function as the
 * screens asking for a permission pass.
 */
import { PermissionScreen } from '@/components';
import { goToLocationSettings } from '@/platform/permissions/phoneSettings';
import { usePermissionStep } from '../shared/usePermissionStep';

export function LocationEnable() {
  const request = usePermissionStep(goToLocationSettings);
  return (
    <PermissionScreen
      headerTitle="Localização"
      picture="permissionsLocationEnable"
      title="Ligar a localização do seu celular"
      text="Para continuar com a conexão, você precisa ligar a localização. Toque no botão abaixo e ative a localização (GPS) do seu celular."
      buttonLabel="Ligar localização"
      request={request}
    />
  );
}
