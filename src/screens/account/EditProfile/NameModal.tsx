/*
 * Asks for a new name in a dialog and hands it to onSave, which writes nothing itself in
 * EditProfile but adds an edit.
 */
import { useState } from 'react';
import { general } from '@/assetsV2/general';
import { BaseModal, MainTextInput } from '@/components';

type NameModalProps = {
  isVisible: boolean;
  closeCallback: () => void;
  name: string;
  onSave: (name: string) => void;
};

/** What was typed is there again after the dialog was closed without "Salvar". */
export function NameModal({ isVisible, closeCallback, name, onSave }: NameModalProps) {
  // Undefined until the first change, and until then the field shows the name prop. An emptied
  // field is '' and stays empty, because ?? falls back only on null and undefined.
  const [typed, setTyped] = useState<string>();
  const [isTyping, setIsTyping] = useState(false);
  return (
    <BaseModal
      isVisible={isVisible}
      closeCallback={closeCallback}
      title="Nome"
      footerType="horizontal"
      iosKeyboardVisible={isTyping}
      primaryButtonLabel="Salvar"
      onPressPrimaryButton={() => {
        // A blank entry such as '  ' closes the dialog without saving. Trimming serves this test
        // only: ' Bia ' is passed on with its spaces.
        if (typed?.trim()) onSave(typed);
        closeCallback();
      }}
    >
      <MainTextInput
        placeholder="Nome"
        iconSource={general.login}
        maxLength={50}
        blurOnSubmit={false}
        input={typed ?? name}
        onChange={setTyped}
        onFocus={() => setIsTyping(true)}
        onBlur={() => setIsTyping(false)}
      />
    </BaseModal>
  );
}
