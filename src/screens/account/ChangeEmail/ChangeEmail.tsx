import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { help } from '@/assetsV2/help';
import { MainTextInput, useRequest } from '@/components';
import { useProfileContext, useUserContext } from '@/container';
import { validateEmail } from '@/core/emailAddress';
import type { ProfileStackParams } from '@/navigation/params';
import { ChangeStep } from '../shared/ChangeStep';
import { useEntry } from '../shared/useEntry';
import { lastField } from '../shared/wayOn';

/** Asks for the account's new address, which is sent a code. */
export function ChangeEmail() {
  const navigation = useNavigation<NativeStackNavigationProp<ProfileStackParams>>();
  const { email } = useUserContext().data.loggedUser;
  const { changeEmail } = useProfileContext().actions;
  const entry = useEntry();
  const newEmail = entry.typed;

  const request = useRequest(changeEmail, {
    onAnswer: () => navigation.navigate('ChangeEmailCodeConfirmation', { newEmail }),
    refusals: { 400: entry.refuse },
  });
  const wayOn = {
    canContinue: validateEmail(newEmail) && newEmail !== email,
    onContinue: () => request.send(newEmail),
  };

  return (
    <ChangeStep
      title="Alterar e-mail"
      text={`Seu e-mail atual é ${email}. Qual será o seu novo endereço de e-mail?`}
      {...wayOn}
      request={request}
    >
      <MainTextInput
        placeholder="Novo email"
        iconSource={help.email}
        input={newEmail}
        onChange={entry.enter}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        hasError={entry.isRefused}
        errorText="Email escolhido já está em uso."
        {...lastField(wayOn)}
      />
    </ChangeStep>
  );
}
