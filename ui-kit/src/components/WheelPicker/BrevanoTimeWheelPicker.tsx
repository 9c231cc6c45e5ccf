/*
 * Joins two wheels into one time of day. Each reports its own number, which `report` writes into a
 * shared record before it passes on the whole.
 */
import { useRef } from 'react';
import { BaseRangedWheelPicker } from './BaseRangedWheelPicker';
import { BaseWheelPickerSelectorDecoration } from './BaseWheelPickerSelectorDecoration';
import { WHEEL_SIZE } from './wheelSize';

type TimeOfDay = { hour: number; minute: number };

type BrevanoTimeWheelPickerProps = {
  /** Gets the same record each time, changed: copy what is to be kept. */
  setPicker?: (time: TimeOfDay) => void;
  initialPickerValue?: TimeOfDay;
};

/** A wheel of hours and one of minutes. */
export function BrevanoTimeWheelPicker({ setPicker, initialPickerValue }: BrevanoTimeWheelPickerProps) {
  // Filled by the wheels themselves, as each reports its value on mount: for 7:30 the first call
  // gets 7:00 and the second 7:30.
  const time = useRef<TimeOfDay>({ hour: 0, minute: 0 });
  // `Object.assign` changes the record in place, so the other wheel's number is kept.
  const report = (change: Partial<TimeOfDay>) => setPicker?.(Object.assign(time.current, change));
  return (
    <BaseWheelPickerSelectorDecoration {...WHEEL_SIZE} testID="brevano-time-wheel-picker">
      <BaseRangedWheelPicker
        {...WHEEL_SIZE}
        aria-label="Horas"
        start={0}
        end={23}
        itemAlignment="end"
        formatItem={formatTimeNumber}
        initialPickerValue={initialPickerValue?.hour}
        setPicker={(hour) => report({ hour })}
      />
      <BaseRangedWheelPicker
        {...WHEEL_SIZE}
        aria-label="Minutos"
        start={0}
        end={59}
        itemAlignment="start"
        formatItem={formatTimeNumber}
        initialPickerValue={initialPickerValue?.minute}
        setPicker={(minute) => report({ minute })}
      />
    </BaseWheelPickerSelectorDecoration>
  );
}

/**
 * 7 becomes 07, while 23 stays as it is.
 */
export const formatTimeNumber = (value: number) => String(value).padStart(2, '0');
