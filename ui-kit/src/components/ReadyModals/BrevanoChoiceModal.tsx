import { useState } from 'react';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoBaseModalParagraph } from '../BaseModal/BrevanoBaseModalParagraph';
import { ChoiceCards, type Choices } from './ChoiceCards';

export type ChoiceModalFrameProps = { isVisible: boolean; closeCallback: () => void };

type BrevanoChoiceModalProps<Value> = ChoiceModalFrameProps &
  Choices<Value> & {
    paragraph?: string;
    /** Shows a mark again that was closed without saving, until the value changes. */
    keepsMark?: boolean;
    /** Gets the marked value, changed or not, before the dialog asks to be closed. */
    onSave?: (value: Value) => void;
  };

/** The dialog of radio cards. A press only marks a card; "Salvar" tells of it. */
export function BrevanoChoiceModal<Value>({
  isVisible,
  closeCallback,
  title,
  paragraph,
  choices,
  value,
  keepsMark = false,
  onSave,
}: BrevanoChoiceModalProps<Value>) {
  const [mark, setMark] = useState(value);
  const [last, setLast] = useState({ isVisible, value });
  const isNewValue = !Object.is(value, last.value);
  if (isNewValue || isVisible !== last.isVisible) {
    setLast({ isVisible, value });
    if (isNewValue || !keepsMark) setMark(value);
  }
  return (
    <BrevanoBaseModal
      isVisible={isVisible}
      closeCallback={closeCallback}
      title={title}
      hasOwnScrolling
      footerType="horizontal"
      primaryButtonLabel="Salvar"
      onPressPrimaryButton={() => {
        onSave?.(mark);
        closeCallback();
      }}
    >
      {paragraph ? <BrevanoBaseModalParagraph>{paragraph}</BrevanoBaseModalParagraph> : null}
      <ChoiceCards title={title} choices={choices} value={mark} onMark={setMark} />
    </BrevanoBaseModal>
  );
}
