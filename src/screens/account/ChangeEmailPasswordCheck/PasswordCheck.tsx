import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { MainPasswordInput, useRequest } from '@/components';
import { useAuthContext } from '@/container';
import type { ProfileStackParams } from '@/navigation/params';
import { ChangeStep } from '../shared/ChangeStep';
import { lastField } from '../shared/wayOn';

export function PasswordCheck() {
  const navigation = useNavigation<NativeStackNavigationProp<ProfileStackParams>>();
  const { data, actions } = useAuthContext();
  const [password, setPassword] = useState('');
  const [isWrong, setIsWrong] = useState(false);

  function signIn(typed: string) {
    data.loginFlowData.current.password = typed;
    return actions.signIn();
  }

  const request = useRequest(signIn, {
    onAnswer: () => navigation.navigate('ChangeEmail'),
    refusals: { 401: () => setIsWrong(true) },
  });
  const wayOn = { canContinue: password !== '', onContinue: () => request.send(password) };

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
        input={password}
        onChange={(typed) => {
          setPassword(typed);
          setIsWrong(false);
        }}
        hasError={isWrong}
        errorText="Senha incorreta."
        {...lastField(wayOn)}
      />
    </ChangeStep>
  );
}
