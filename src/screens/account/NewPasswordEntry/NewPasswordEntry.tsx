/*
 * Takes a new password in three cases, told apart by the route's `type`: a new account, a first
 * social login and a recovery. `usePasswordChoice` compares the two fields and hands the password
 * to `request.send`; `useNewPassword` saves it and leads on from there.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { BaseModal } from '@/components';
import type { PreAuthRoutesParams } from '@/navigation/params';
import { AccountStep } from '../shared/AccountStep';
import { PasswordChoice, usePasswordChoice } from '../shared/PasswordChoice';
import { TermsConditionsCheck } from '../shared/TermsConditionsCheck';
import { useNewPassword } from './useNewPassword';

const NEW = {
  title: 'Que tal criar uma senha forte?',
  text: 'Crie uma senha abaixo, para que possa ter acesso ao nosso aplicativo',
};

/**
 * Keyed by the route's `type`, so another type needs its texts here as well.
 */
const TEXTS = {
  'new-account': NEW,
  'first-login-social-media': NEW,
  'recover-password': { title: 'Redefinição de senha.', text: 'Digite uma nova senha abaixo.' },
};

export function NewPasswordEntry() {
  const { params } = useRoute<RouteProp<PreAuthRoutesParams, 'NewPasswordEntry'>>();
  const { type } = params;
  const [termsChecked, setTermsChecked] = useState(false);
  // `isEmailTaken` turns true on a 409 or a 422, and the modal it opens leads back to `Login` by
  // `startAgain`.
  const { request, isEmailTaken, startAgain } = useNewPassword(params);
  const choice = usePasswordChoice(request.send);
  // With both fields filled in and the box unticked this is false for a new account and true for
  // the other two types, which don't show the box. Whether the fields match isn't part of it: that
  // is compared on the press.
  const canContinue = choice.wayOn.canContinue && (type !== 'new-account' || termsChecked);
  // Replaces the condition alone; `onContinue` is still the comparison of the two fields. The
  // arrow and the last field must both get this object, or one of them would leave out the terms.
  const wayOn = { ...choice.wayOn, canContinue };

  return (
    <AccountStep {...TEXTS[type]} showBackButton={type !== 'recover-password'} {...wayOn} request={request}>
      <PasswordChoice
        choice={choice}
        placeholders={['Senha', 'Confirmar Senha']}
        editable={!request.isBusy}
        wayOn={wayOn}
      />
      {type === 'new-account' && (
        <TermsConditionsCheck termsChecked={termsChecked} onCheck={() => setTermsChecked(!termsChecked)} />
      )}
      <BaseModal
        isVisible={isEmailTaken}
        title="Email já cadastrado"
        paragraphs={['Este email já foi cadastrado anteriormente.']}
        footerType="vertical"
        primaryButtonLabel="Voltar para o início"
        onPressPrimaryButton={startAgain}
      />
    </AccountStep>
  );
}
