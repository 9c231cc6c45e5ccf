import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoBaseModalParagraph } from '../BaseModal/BrevanoBaseModalParagraph';
import type { BrevanoDateTimePickerModeType } from './BrevanoDateTimePickerModeType';
import { DateTimeForm } from './DateTimeForm';

export type BrevanoDateTimePickerProps = {
  isVisible: boolean;
  /** What the dialog shows when it opens. */
  date: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  /** Told each date that the wheels are turned to, beyond the limits too. */
  onChange?: (date: Date) => void;
  minimumDate?: Date;
  maximumDate?: Date;
  modeType?: BrevanoDateTimePickerModeType;
  headerIOS?: string;
  explanation?: string;
};

/** For a dialog without a header. */
const NAMES = { time: 'Hora', date: 'Data', datetime: 'Data e hora' };

/** The dialog in which a time, a date or both are chosen. What is beyond a limit is confirmed as the limit. */
export function BrevanoDateTimePicker({
  isVisible,
  date,
  onConfirm,
  onCancel,
  onChange,
  minimumDate,
  maximumDate,
  modeType = 'time',
  headerIOS = '',
  explanation,
}: BrevanoDateTimePickerProps) {
  function confirm(chosen: Date) {
    if (maximumDate && chosen > maximumDate) onConfirm(maximumDate);
    else if (minimumDate && chosen < minimumDate) onConfirm(minimumDate);
    else onConfirm(chosen);
  }
  return (
    <BrevanoBaseModal
      isVisible={isVisible}
      closeCallback={onCancel}
      title={headerIOS}
      aria-label={headerIOS || NAMES[modeType]}
    >
      {explanation ? <BrevanoBaseModalParagraph>{explanation}</BrevanoBaseModalParagraph> : null}
      <DateTimeForm {...{ date, modeType, minimumDate, maximumDate, onChange }} onSave={confirm} />
    </BrevanoBaseModal>
  );
}
