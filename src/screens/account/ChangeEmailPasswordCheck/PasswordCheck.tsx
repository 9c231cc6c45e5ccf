import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { MainPasswordInput, useRequest } from '@/components';
import { useAuthContext } from '@/container';
import type { ProfileStackParams } from '@/navigation/params';
import { ChangeStep } from '../shared/ChangeStep';
import { useEntry } from '../shared/useEntry';
import { lastField } from '../shared/wayOn';

export function PasswordCheck() {
  const navigation = useNavigation<NativeStackNavigationProp<ProfileStackParams>>();
  const { data, actions } = useAuthContext();
  const entry = useEntry();

  function signIn(typed: string) {
    data.loginFlowData.current.password = typed;
    return actions.signIn();
  }

  const request = useRequest(signIn, {
    onAnswer: () => navigation.navigate('ChangeEmail'),
    refusals: { 401: entry.refuse },
  });
  const wayOn = { canContinue: entry.typed !== '', onContinue: () => request.send(entry.typed) };

  return (
    <ChangeStep
      title="Alterar e-mail"
      text="Para alterar seu e-mail, insira sua senha abaixo para continuar."
      {...wayOn}
      request={request}
    >
      <MainPasswordInput
        placeholder="Senha"
        autoComplete="current-password"
        input={entry.typed}
        onChange={entry.enter}
        hasError={entry.isRefused}
        errorText="Senha incorreta."
        {...lastField(wayOn)}
      />
    </ChangeStep>
  );
}
