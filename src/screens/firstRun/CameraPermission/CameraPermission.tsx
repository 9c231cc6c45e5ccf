/*
 * Asks for the camera and then gives way to the screen named in the route's params, or closes. The
 * answer to the request goes to leadOn, which decides between the two. Giving way replaces this
 * screen, so going back doesn't return to the question.
 */
import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { PermissionScreen, useCloseScreen, useRequest } from '@/components';
import type { FirstPermissionsStackParams } from '@/navigation/params';
import { openAppSettings } from '@/platform/permissions/openAppSettings';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { Permission } from '@/watch/PermissionChecks';

const { GRANTED, DENIED, BLOCKED, LIMITED } = PermissionResult;

/** Stands before a screen that uses the camera, and asks for that. */
export function CameraPermission() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<FirstPermissionsStackParams, 'CameraPermission'>>();
  const close = useCloseScreen();
  // Decides two things: which permission is asked for, and whether a refusal still leads on.
  const isForCode = params.screenToNavigate === 'QrCodePairing';
  // Reading a code saves no picture.
  const ask = isForCode ? Permission.requestCameraPermissions : Permission.requestCameraAndLibraryPermission;

  function leadOn(answer: PermissionResult) {
    // With this answer the user stays here and can press the button again.
    if (answer === LIMITED) return;
    // Doesn't return: after a block the settings open and this screen still gives way, to the code
    // reader or by closing.
    if (answer === BLOCKED) openAppSettings();
    // The screen that reads the code also connects a watch without it.
    if (answer === GRANTED || isForCode)
      navigation.dispatch(StackActions.replace(params.stackToNavigate, { screen: params.screenToNavigate }));
    else close();
  }

  // A request that fails counts as DENIED, so leadOn hears of it like any refusal.
  const request = useRequest(() => ask().catch(() => DENIED), { onAnswer: leadOn });
  return (
    <PermissionScreen
      headerTitle="Câmera"
      picture="cameraPermission"
      title="Permissão para utilizar câmera"
      text="Precisamos da sua permissão para que o aplicativo possa acessar a câmera do seu celular."
      buttonLabel="Continuar com permissão"
      request={request}
    />
  );
}
