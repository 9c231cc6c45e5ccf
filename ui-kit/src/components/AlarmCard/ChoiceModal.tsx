/*
 * Shows a list of radio cards in a dialog and hands over the marked value when it is saved. The
 * mark is local state, so nothing reaches the owner until then.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { pixelToDP } from '../../base';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoCardWithRadioBtn } from '../ListCards/BrevanoCardWithRadioBtn';

export type ChoiceModalFrameProps = { isVisible: boolean; closeCallback: () => void };

type ChoiceModalProps = ChoiceModalFrameProps & {
  title: string;
  /**
   * A choice without a value is allowed and stands for "none". Labels serve as React keys, so they
   * must differ.
   */
  choices: { label: string; value?: number }[];
  value?: number;
  /** Shows a mark again that was closed without saving, instead of the value. */
  keepsMark?: boolean;
  onSave?: (value?: number) => void;
};

/** One of the alarm's settings, to be chosen from a list. */
export function ChoiceModal({
  title,
  choices,
  value,
  keepsMark = false,
  onSave,
  isVisible,
  closeCallback,
}: ChoiceModalProps) {
  const [mark, setMark] = useState(value);
  const [wasVisible, setWasVisible] = useState(isVisible);
  // Adjusts state while rendering, so a reopened dialog never shows the old mark first. Updating
  // wasVisible ends the repetition, and the reset waits for opening, which leaves the mark alone
  // while the dialog closes.
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible && !keepsMark) setMark(value);
  }
  return (
    <BrevanoBaseModal
      isVisible={isVisible}
      closeCallback={closeCallback}
      title={title}
      footerType="horizontal"
      primaryButtonLabel="Salvar"
      onPressPrimaryButton={() => {
        // The mark can be undefined, so onSave has to accept that.
        onSave?.(mark);
        closeCallback();
      }}
    >
      <ScrollView role="radiogroup" aria-label={title} contentContainerStyle={styles.choices}>
        {choices.map((choice) => (
          <BrevanoCardWithRadioBtn
            key={choice.label}
            label={choice.label}
            selected={choice.value === mark}
            onPress={() => setMark(choice.value)}
          />
        ))}
      </ScrollView>
    </BrevanoBaseModal>
  );
}

const styles = StyleSheet.create({ choices: { gap: pixelToDP(16) } });
