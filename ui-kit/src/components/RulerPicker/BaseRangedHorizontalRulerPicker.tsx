import { BaseHorizontalRulerPicker, type BaseHorizontalRulerPickerProps } from './BaseHorizontalRulerPicker';
import { rulerValues } from './rulerValues';

type BaseRangedHorizontalRulerPickerProps = Omit<BaseHorizontalRulerPickerProps, 'items'> & {
  start: number;
  end: number;
  step?: number;
};

/** A ruler of the numbers from `start` by `step` that aren't above `end`. */
export function BaseRangedHorizontalRulerPicker({
  start,
  end,
  step = 10,
  ...ruler
}: BaseRangedHorizontalRulerPickerProps) {
  return <BaseHorizontalRulerPicker {...ruler} items={rulerValues(start, end, step)} />;
}
