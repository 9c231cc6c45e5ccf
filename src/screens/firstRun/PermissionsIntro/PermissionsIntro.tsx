/*
 * Opens the permission flow with an invitation to connect the watch. Its button asks the store
 * which screen comes next and navigates there, while the second button gives up the asking and
 * goes home.
 */
import { useNavigation } from '@react-navigation/native';
import { PermissionScreen, SecondaryButton, useGoHome, useRequest } from '@/components';
import { usePermissionContext } from '@/container';
import { actionsOf } from '@/core/store';
import { navigateToNextScreenPermissionFlow } from '../shared/navigateToNextScreenPermissionFlow';

export function PermissionsIntro() {
  const navigation = useNavigation();
  const actions = usePermissionContext(actionsOf);
  const goHome = useGoHome();

  // The answer decides the route: PairingStack needs its inner screen named here, whereas other
  // answers go through the navigation helper shared with the permission steps.
  const request = useRequest(() => actions.getNextScreenFirstPermissions('PermissionsIntro'), {
    onAnswer(next) {
      // With nothing to ask for, the search begins at once, for a watch of any model.
      if (next === 'PairingStack') navigation.navigate(next, { screen: 'SearchingDevices' });
      else navigateToNextScreenPermissionFlow(navigation, next);
    },
  });

  // The store is told that the asking has ended before the screen is left for home.
  function connectLater() {
    actions.endAskingFirstPermissions();
    goHome();
  }

  return (
    <PermissionScreen
      headerTitle="Conexão"
      showBackButton={false}
      picture="permissionsStart"
      pictureSize={320}
      title="Conecte o relógio com o aplicativo!"
      text="Para ter a melhor experiência com o relógio inteligente você precisa conectá-lo com o aplicativo. Toque no botão abaixo para iniciar a conexão."
      buttonLabel="Iniciar conexão"
      request={request}
      secondaryButton={<SecondaryButton label="Conectar depois" onPress={connectLater} />}
    />
  );
}
