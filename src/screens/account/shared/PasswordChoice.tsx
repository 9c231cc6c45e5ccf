import { useRef, useState } from 'react';
import type { FieldHandle } from 'ui-kit';
import { MainPasswordInput, PasswordValidator } from '@/components';
import { digitValidator, lengthValidator } from '@/components/controls/passwordRules';
import { lastField, type WayOn } from './wayOn';

/** A new password, typed twice. Only when both are the same it goes to `onChosen`. */
export function usePasswordChoice(onChosen: (password: string) => void) {
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [differs, setDiffers] = useState(false);
  const confirmationField = useRef<FieldHandle>(null);

  function confirm() {
    if (password === confirmation) return onChosen(password);
    setDiffers(true);
    confirmationField.current?.focus();
  }

  /** Another try, as far as the two fields are concerned. */
  const typedInto = (setText: (text: string) => void) => (text: string) => {
    setText(text);
    setDiffers(false);
  };

  const isComplete = lengthValidator(password) && digitValidator(password) && confirmation !== '';
  return {
    password,
    confirmation,
    differs,
    confirmationField,
    setPassword: typedInto(setPassword),
    setConfirmation: typedInto(setConfirmation),
    wayOn: { canContinue: Boolean(isComplete), onContinue: confirm },
  };
}

type PasswordChoiceProps = {
  choice: ReturnType<typeof usePasswordChoice>;
  /** Of the password's field, and of the one that confirms it. */
  placeholders: [string, string];
  editable: boolean;
  /** The form's, where that asks for more than the password. */
  wayOn?: WayOn;
};

export const PasswordChoice = ({
  choice,
  placeholders,
  editable,
  wayOn = choice.wayOn,
}: PasswordChoiceProps) => (
  <>
    <MainPasswordInput
      placeholder={placeholders[0]}
      autoComplete="new-password"
      editable={editable}
      input={choice.password}
      onChange={choice.setPassword}
      blurOnSubmit={false}
      onSubmitEditing={() => choice.confirmationField.current?.focus()}
    />
    <MainPasswordInput
      placeholder={placeholders[1]}
      autoComplete="new-password"
      editable={editable}
      input={choice.confirmation}
      onChange={choice.setConfirmation}
      hasError={choice.differs}
      errorText="As senhas não correspondem"
      forwardedRef={choice.confirmationField}
      {...lastField(wayOn)}
    />
    <PasswordValidator password={choice.password} />
  </>
);
