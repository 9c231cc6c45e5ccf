/*
 * Puts one wheel of evenly spaced numbers into the frame, both sized by `WHEEL_SIZE`.
 */
import { BaseRangedWheelPicker, type NumberRange } from './BaseRangedWheelPicker';
import { BaseWheelPickerSelectorDecoration } from './BaseWheelPickerSelectorDecoration';
import { WHEEL_SIZE } from './wheelSize';

/**
 * From 0 to 10 by 4 the wheel has 0, 4 and 8.
 */
type BrevanoSingleRangedWheelPickerProps = NumberRange & {
  /** The unit of the numbers. */
  label?: string;
  setPicker?: (value: number) => void;
  /**
   * A number that the steps miss counts as the first: 5 in that range starts at 0.
   */
  initialPickerValue?: number;
};

/** A wheel of numbers. */
export const BrevanoSingleRangedWheelPicker = ({ label, ...wheel }: BrevanoSingleRangedWheelPickerProps) => (
  <BaseWheelPickerSelectorDecoration
    {...WHEEL_SIZE}
    label={label}
    testID="brevano-single-ranged-wheel-picker"
  >
    <BaseRangedWheelPicker {...WHEEL_SIZE} {...wheel} aria-label={label} />
  </BaseWheelPickerSelectorDecoration>
);
