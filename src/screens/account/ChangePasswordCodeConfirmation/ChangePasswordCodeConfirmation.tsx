import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useRequest } from '@/components';
import { useAuthContext, useUserContext } from '@/container';
import { startAll } from '@/core/async';
import type { ProfileStackParams } from '@/navigation/params';
import { ChangeStep } from '../shared/ChangeStep';
import { CodeEntry } from '../shared/CodeEntry';
import { useEntry } from '../shared/useEntry';

/** Asks for a code from the user's mailbox before he may choose another password. */
export function ChangePasswordCodeConfirmation() {
  const navigation = useNavigation<NativeStackNavigationProp<ProfileStackParams>>();
  const { email = '' } = useUserContext().data.loggedUser;
  const { renewProfile, getLoggedUser } = useUserContext().actions;
  const { data, actions } = useAuthContext();
  const entry = useEntry();
  const request = useRequest(actions.resetPassword, {
    onAnswer: () => navigation.navigate('ChangePassword'),
    refusals: { 404: entry.refuse },
  });
  const wayOn = { canContinue: entry.typed !== '', onContinue: () => request.send(entry.typed) };

  const sendCode = () => startAll([actions.resendConfirmation]);

  async function sendFirstCode() {
    // Another phone may have changed the address.
    await renewProfile().catch(() => {});
    data.loginFlowData.current.email = getLoggedUser().email ?? '';
    sendCode();
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each screen
  useEffect(() => startAll([sendFirstCode]), []);

  return (
    <ChangeStep
      title="Alterar senha"
      text={`Enviamos um código para você no e-mail ${email}. Insira-o abaixo. Digite abaixo para alterar sua senha.`}
      {...wayOn}
      request={request}
    >
      <CodeEntry entry={entry} wayOn={wayOn} onResend={sendCode} />
    </ChangeStep>
  );
}
