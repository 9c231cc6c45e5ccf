import { useNavigation } from '@react-navigation/native';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { Permission } from '@/watch/PermissionChecks';
import { FeatureCard, type FeatureProps } from './FeatureCard';

/** Opens the camera that the watch releases, or first asks for the right to use it. */
export function CameraCard(card: FeatureProps) {
  const navigation = useNavigation();

  async function open() {
    const result = await Permission.checkCameraAndLibraryPermission();
    // Pressed twice, or left meanwhile.
    if (!navigation.isFocused()) return;
    if (result === PermissionResult.GRANTED) navigation.navigate('DeviceStack', { screen: 'Camera' });
    else
      navigation.navigate('FirstPermissionsStack', {
        screen: 'CameraPermission',
        params: { stackToNavigate: 'DeviceStack', screenToNavigate: 'Camera' },
      });
  }

  return (
    <FeatureCard {...card} contentType="dispositivo_Camera" onPress={() => void open().catch(() => {})} />
  );
}
