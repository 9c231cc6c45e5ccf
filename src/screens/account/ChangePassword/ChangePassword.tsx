import { useState } from 'react';
import { toastCustomSuccess } from 'ui-kit';
import { useLeadOn, useRequest } from '@/components';
import { useProfileContext } from '@/container';
import { ChangeStep } from '../shared/ChangeStep';
import { PasswordChoice, usePasswordChoice } from '../shared/PasswordChoice';
import { useReturnToProfile } from '../shared/useReturnToProfile';

export function ChangePassword() {
  const [isTold, setIsTold] = useState(false);
  const request = useRequest(useProfileContext().actions.changePassword, {
    onAnswer: () =>
      toastCustomSuccess({ title: 'Senha alterada com sucesso!', onHide: () => setIsTold(true) }),
  });
  const choice = usePasswordChoice((password) => {
    request.send(password);
    choice.setPassword('');
    choice.setConfirmation('');
  });
  useLeadOn(isTold, 0, useReturnToProfile());

  return (
    <ChangeStep
      title="Alterar senha"
      text="Digite uma nova senha abaixo."
      buttonLabel="Alterar senha"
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
