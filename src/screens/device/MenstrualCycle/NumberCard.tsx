import { useState } from 'react';
import { CardWithButton } from '@/components';
import { NumberModal, type NumberQuestion } from '@/components/profile/NumberModal';

type NumberCardProps = Omit<NumberQuestion, 'picker' | 'value'> & {
  label: string;
  /** The value in the card's own words. */
  text: string | number;
  value: number;
  unit: string;
  range: readonly [first: number, last: number];
};

/** Opens the wheel on which its number is chosen: at the first one, if the watch doesn't take the present one. */
export function NumberCard({ label, text, value, unit, range: [start, end], ...question }: NumberCardProps) {
  const [isOpen, setIsOpen] = useState(false);
  const isOffered = value >= start && value <= end;
  return (
    <>
      <CardWithButton label={label} value={text} onPress={() => setIsOpen(true)} />
      <NumberModal
        question={
          isOpen
            ? {
                ...question,
                picker: { kind: 'wheel', label: unit, start, end, step: 1 },
                value: isOffered ? value : start,
              }
            : undefined
        }
        closeCallback={() => setIsOpen(false)}
      />
    </>
  );
}
