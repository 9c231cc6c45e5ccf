import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRequest } from '@/components';
import { useProfileContext } from '@/container';
import type { ProfileStackParams } from '@/navigation/params';
import { ChangeStep } from '../shared/ChangeStep';
import { PasswordChoice, usePasswordChoice } from '../shared/PasswordChoice';

export function FirstPassword() {
  const navigation = useNavigation<NativeStackNavigationProp<ProfileStackParams>>();
  const request = useRequest(useProfileContext().actions.changePassword, {
    onAnswer: () => navigation.navigate('ChangeEmail'),
  });
  const choice = usePasswordChoice((password) => {
    request.send(password);
    choice.setConfirmation('');
  });

  return (
    <ChangeStep
      title="Alterar e-mail"
      text="Verificamos que você criou uma conta com uma rede social. Crie uma senha abaixo, para prosseguir com a alteração do e-mail"
      {...choice.wayOn}
      request={request}
    >
      <PasswordChoice
        choice={choice}
        placeholders={['Nova senha', 'Confirmar nova senha']}
        editable={!request.isBusy}
      />
    </ChangeStep>
  );
}
