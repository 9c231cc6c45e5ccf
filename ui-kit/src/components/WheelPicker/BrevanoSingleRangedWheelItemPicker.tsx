/*
 * Puts one wheel of given values into the frame, both sized by `WHEEL_SIZE` so that the rows meet
 * the band. The label is shown as the unit and also names the wheel for screen readers.
 */
import { BaseWheelPicker } from './BaseWheelPicker';
import { BaseWheelPickerSelectorDecoration } from './BaseWheelPickerSelectorDecoration';
import type { StripValue } from './Strip';
import { WHEEL_SIZE } from './wheelSize';

type BrevanoSingleRangedWheelItemPickerProps<Value extends StripValue> = {
  label?: string;
  items: Value[];
  /**
   * Called on mount too, with the value the wheel starts at, unless `items` is empty.
   */
  setPicker?: (value: Value) => void;
  initialPickerValue?: Value;
};

/** A wheel of the values that it is given. */
export const BrevanoSingleRangedWheelItemPicker = <Value extends StripValue>({
  label,
  ...wheel
}: BrevanoSingleRangedWheelItemPickerProps<Value>) => (
  <BaseWheelPickerSelectorDecoration
    {...WHEEL_SIZE}
    label={label}
    testID="brevano-single-ranged-wheel-item-picker"
  >
    <BaseWheelPicker {...WHEEL_SIZE} {...wheel} aria-label={label} />
  </BaseWheelPickerSelectorDecoration>
);
