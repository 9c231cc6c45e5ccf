import { useState } from 'react';
import {
  BrevanoRangedHorizontalRulerInfoPicker,
  BrevanoSingleRangedWheelPicker,
  BrevanoTimeWheelPicker,
} from 'ui-kit';
import { BaseModal } from '../dialogs/BaseModal';
import { nearestOffered, type Range } from './nearestOffered';

/** How a number is chosen. `label` is its unit; a duration is in minutes. */
export type Picker = Range &
  (
    | { kind: 'wheel'; label: string }
    | { kind: 'ruler'; label: string; helpText: string; formatLabel?: (value: number) => string }
    | { kind: 'duration' }
  );

export interface NumberQuestion {
  title: string;
  paragraph?: string;
  picker: Picker;
  value: number | null | undefined;
  onSave: (value: number) => void;
}

type NumberModalProps = { question?: NumberQuestion; closeCallback: () => void };

/** Asks for one number, for as long as there is a question. */
export function NumberModal({ question, closeCallback }: NumberModalProps) {
  // A picker also tells where it opens, so nothing of the last question is left.
  const [chosen, setChosen] = useState(0);
  return (
    <BaseModal
      isVisible={question !== undefined}
      closeCallback={closeCallback}
      title={question?.title ?? ''}
      paragraphs={question?.paragraph ? [question.paragraph] : undefined}
      footerType="horizontal"
      primaryButtonLabel="Salvar"
      onPressPrimaryButton={() => {
        question?.onSave(chosen);
        closeCallback();
      }}
    >
      {question && <NumberPicker key={question.title} {...question} onChoose={setChosen} />}
    </BaseModal>
  );
}

function NumberPicker({ picker, value, onChoose }: NumberQuestion & { onChoose: (value: number) => void }) {
  const first = nearestOffered(value, picker);
  if (picker.kind === 'duration')
    return (
      <BrevanoTimeWheelPicker
        initialPickerValue={{ hour: Math.floor(first / 60), minute: first % 60 }}
        setPicker={({ hour, minute }) => onChoose(hour * 60 + minute)}
      />
    );
  const strip = { ...picker, initialPickerValue: first, setPicker: onChoose };
  return picker.kind === 'wheel' ? (
    <BrevanoSingleRangedWheelPicker {...strip} />
  ) : (
    <BrevanoRangedHorizontalRulerInfoPicker {...strip} itemsBeforeAfter={10} />
  );
}
