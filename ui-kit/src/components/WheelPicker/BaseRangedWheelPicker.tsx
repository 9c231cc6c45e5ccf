import { BaseWheelPicker, type BaseWheelPickerProps } from './BaseWheelPicker';

export type NumberRange = { start: number; end: number; step?: number };

type BaseRangedWheelPickerProps = NumberRange & Omit<BaseWheelPickerProps<number>, 'items'>;

/** A wheel of the numbers from `start` by `step` that aren't above `end`. */
export function BaseRangedWheelPicker({ start, end, step = 1, ...wheel }: BaseRangedWheelPickerProps) {
  return <BaseWheelPicker {...wheel} items={numbersOf(start, end, step)} />;
}

function numbersOf(start: number, end: number, step: number) {
  const numbers = [];
  for (let number = start; number <= end; number += step) numbers.push(number);
  return numbers;
}
