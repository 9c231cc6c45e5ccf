/*
 * Shows the day as a card and opens a date picker when it is pressed. The card prints day and
 * month only, while the date handed to onChange carries the year too.
 */
import { useState } from 'react';
import { dayjs } from 'ui-kit/base';
import { CardWithButton, DateTimePicker } from '@/components';

type LastPeriodCardProps = { value: Date; onChange: (date: Date) => void };

/** The day on which the most recent period began. */
export function LastPeriodCard({ value, onChange }: LastPeriodCardProps) {
  // The picker is open only as long as this says so, hence both confirming and cancelling reset
  // it.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <CardWithButton
        label="Período mais recente"
        value={dayjs(value).format('DD-MM')}
        onPress={() => setIsOpen(true)}
      />
      <DateTimePicker
        isVisible={isOpen}
        modeType="date"
        headerIOS="Quando começou seu período menstrual mais recente?"
        explanation="O período menstrual começa a partir do início do sangramento."
        date={value}
        onCancel={() => setIsOpen(false)}
        onConfirm={(date) => {
          setIsOpen(false);
          onChange(date);
        }}
      />
    </>
  );
}
