import { useNavigation } from '@react-navigation/native';
import { usePairingContext } from '@/container';
import { actionsOf } from '@/core/store';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { Permission } from '@/watch/PermissionChecks';
import type { OfferedWatch } from './watchesList';

/** Notes the model, and leads to where its watch is found: by its QR code, or by a scan. */
export function useChooseModel() {
  const navigation = useNavigation();
  const { setSelectedDeviceForPairing } = usePairingContext(actionsOf);

  async function goToCode() {
    const camera = await Permission.checkCameraPermission();
    // Another card may have been pressed meanwhile.
    if (!navigation.isFocused()) return;
    if (camera !== PermissionResult.DENIED) return navigation.navigate('QrCodePairing');
    navigation.navigate('FirstPermissionsStack', {
      screen: 'CameraPermission',
      params: { stackToNavigate: 'PairingStack', screenToNavigate: 'QrCodePairing' },
    });
  }

  return ({ model, hasQrCode }: OfferedWatch) => {
    setSelectedDeviceForPairing(model);
    if (hasQrCode) goToCode().catch(() => {});
    else navigation.navigate('SearchingDevices');
  };
}
