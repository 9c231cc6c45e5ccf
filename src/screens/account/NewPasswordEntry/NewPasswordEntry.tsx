import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { FieldHandle } from 'ui-kit';
import { BaseModal, MainPasswordInput, PasswordValidator } from '@/components';
import { digitValidator, lengthValidator } from '@/components/controls/passwordRules';
import type { PreAuthRoutesParams } from '@/navigation/params';
import { AccountStep } from '../shared/AccountStep';
import { TermsConditionsCheck } from '../shared/TermsConditionsCheck';
import { lastField } from '../shared/wayOn';
import { useNewPassword } from './useNewPassword';

const NEW = {
  title: 'Que tal criar uma senha forte?',
  text: 'Crie uma senha abaixo, para que possa ter acesso ao nosso aplicativo',
};

const TEXTS = {
  'new-account': NEW,
  'first-login-social-media': NEW,
  'recover-password': { title: 'Redefinição de senha.', text: 'Digite uma nova senha abaixo.' },
};

export function NewPasswordEntry() {
  const { params } = useRoute<RouteProp<PreAuthRoutesParams, 'NewPasswordEntry'>>();
  const { type } = params;
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [differs, setDiffers] = useState(false);
  const [termsChecked, setTermsChecked] = useState(false);
  const confirmationField = useRef<FieldHandle>(null);
  const { request, isEmailTaken, startAgain } = useNewPassword(params);

  function save() {
    if (password === confirmation) return request.send(password);
    setDiffers(true);
    confirmationField.current?.focus();
  }

  const isComplete = lengthValidator(password) && digitValidator(password) && confirmation !== '';
  const wayOn = {
    canContinue: Boolean(isComplete) && (type !== 'new-account' || termsChecked),
    onContinue: save,
  };

  /** Another try, as far as the two fields are concerned. */
  const typedInto = (setText: (text: string) => void) => (text: string) => {
    setText(text);
    setDiffers(false);
  };

  return (
    <AccountStep {...TEXTS[type]} showBackButton={type !== 'recover-password'} {...wayOn} request={request}>
      <MainPasswordInput
        placeholder="Senha"
        autoComplete="new-password"
        editable={!request.isBusy}
        input={password}
        onChange={typedInto(setPassword)}
        blurOnSubmit={false}
        onSubmitEditing={() => confirmationField.current?.focus()}
      />
      <MainPasswordInput
        placeholder="Confirmar Senha"
        autoComplete="new-password"
        editable={!request.isBusy}
        input={confirmation}
        onChange={typedInto(setConfirmation)}
        hasError={differs}
        errorText="As senhas não correspondem"
        forwardedRef={confirmationField}
        {...lastField(wayOn)}
      />
      <PasswordValidator password={password} />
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
