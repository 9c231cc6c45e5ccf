import { type RouteProp, useRoute } from '@react-navigation/native';
import { toastCustomSuccess } from 'ui-kit';
import { useRequest } from '@/components';
import { useProfileContext, useUserContext } from '@/container';
import { User } from '@/core/backend/User';
import type { ProfileStackParams } from '@/navigation/params';
import { ChangeStep } from '../shared/ChangeStep';
import { CodeEntry } from '../shared/CodeEntry';
import { useEntry } from '../shared/useEntry';
import { useReturnToProfile } from '../shared/useReturnToProfile';

/** Moves the account to the new address, once the code proves that it is the user's. */
export function ChangeEmailCodeConfirmation() {
  const { newEmail } = useRoute<RouteProp<ProfileStackParams, 'ChangeEmailCodeConfirmation'>>().params;
  const { changeEmail, changeEmailVerify } = useProfileContext().actions;
  const { login } = useUserContext().actions;
  const returnToProfile = useReturnToProfile();
  const entry = useEntry();

  async function moveAccount(code: string) {
    try {
      return await login(await changeEmailVerify(code));
    } catch (failure) {
      // When only the answer was lost the code is used up, and the account has moved.
      const user = await User.getUserInfos().catch(() => undefined);
      if (user?.email !== newEmail) throw failure;
      return login(user);
    }
  }

  const request = useRequest(moveAccount, {
    onAnswer() {
      toastCustomSuccess({ title: 'E-mail alterado com sucesso!' });
      returnToProfile();
    },
    refusals: { 404: entry.refuse },
  });
  const wayOn = { canContinue: entry.typed !== '', onContinue: () => request.send(entry.typed) };

  return (
    <ChangeStep
      title="Alterar e-mail"
      text={`Enviamos um código para você no e-mail ${newEmail}. Insira-o abaixo.`}
      buttonLabel="Verificar"
      {...wayOn}
      request={request}
    >
      <CodeEntry entry={entry} wayOn={wayOn} onResend={() => changeEmail(newEmail).catch(() => {})} />
    </ChangeStep>
  );
}
