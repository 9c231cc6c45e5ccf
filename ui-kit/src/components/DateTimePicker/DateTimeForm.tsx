/*
 * Lets a date be put together on one wheel per part and hands it to onSave when the button is
 * pressed. A wheel sends its value to turn, which changes that part of the newest date, draws the
 * form again and tells onChange. The date is held twice: turning and saving read the ref, while
 * the wheels are drawn from the state. Both start from the date prop; a later change of that prop
 * only affects the range of years.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { dayjs, Months, pixelToDP } from '../../base';
import { BrevanoMainButton } from '../Buttons/BrevanoMainButton';
import { BaseRangedWheelPicker } from '../WheelPicker/BaseRangedWheelPicker';
import { BaseWheelPickerSelectorDecoration } from '../WheelPicker/BaseWheelPickerSelectorDecoration';
import { formatTimeNumber } from '../WheelPicker/BrevanoTimeWheelPicker';
import { WHEEL_SIZE } from '../WheelPicker/wheelSize';
import type { BrevanoDateTimePickerProps } from './BrevanoDateTimePicker';

type DateTimeFormProps = Required<Pick<BrevanoDateTimePickerProps, 'date' | 'modeType'>> &
  Pick<BrevanoDateTimePickerProps, 'minimumDate' | 'maximumDate' | 'onChange'> & {
    onSave: (date: Date) => void;
  };

/** The wheels of the parts that a date is chosen by, and the button that confirms it. */
export function DateTimeForm({
  date,
  modeType,
  minimumDate,
  maximumDate,
  onChange,
  onSave,
}: DateTimeFormProps) {
  const [chosen, setChosen] = useState(date);
  /** Several wheels may be turned before the form is drawn again. */
  const newest = useRef(date);
  // A limit takes the place of 1900 or 2100, but the starting year stays within reach: with a
  // minimumDate in 2030 and a date in 2026 the wheel begins at 2026. The other parts aren't
  // narrowed by the limits, which BrevanoDateTimePicker applies on saving.
  const ranges = {
    date: [1, dayjs(chosen).daysInMonth()],
    month: [0, 11],
    year: [
      Math.min(date.getFullYear(), minimumDate?.getFullYear() ?? 1900),
      Math.max(date.getFullYear(), maximumDate?.getFullYear() ?? 2100),
    ],
    hour: [0, 23],
    minute: [0, 59],
  } as const;

  function turn(part: keyof typeof ranges, value: number) {
    // A wheel also tells where it begins.
    if (dayjs(newest.current).get(part) === value) return;
    // In dayjs, setting a month or year keeps to the month's last day, so 31 January 2026 turned
    // to February gives the 28th. Seconds are dropped here, so a date saved without any turn keeps
    // its own.
    newest.current = dayjs(newest.current).set(part, value).startOf('minute').toDate();
    setChosen(newest.current);
    onChange?.(newest.current);
  }

  return (
    <>
      <BaseWheelPickerSelectorDecoration {...WHEEL_SIZE}>
        {WHEELS[modeType].map(({ part, ...wheel }) => {
          // Turning January to February changes the day wheel's key from "date 31" to "date 28".
          // The wheel is then mounted again and begins at the day that chosen holds by now.
          const [start, end] = ranges[part];
          return (
            <BaseRangedWheelPicker
              // The days are counted anew in a longer or shorter month.
              key={`${part} ${end}`}
              {...WHEEL_SIZE}
              {...wheel}
              {...{ start, end }}
              initialPickerValue={dayjs(chosen).get(part)}
              setPicker={(value) => turn(part, value)}
            />
          );
        })}
      </BaseWheelPickerSelectorDecoration>
      <BrevanoMainButton
        label="Salvar"
        buttonSize="medium"
        onPress={() => onSave(newest.current)}
        style={styles.button}
      />
    </>
  );
}

const DAY = { part: 'date', 'aria-label': 'Dia' } as const;
const MONTH = {
  part: 'month',
  'aria-label': 'Mês',
  formatItem: (month: number) => Months[month] ?? '',
} as const;
const YEAR = { part: 'year', 'aria-label': 'Ano' } as const;
const TIME = [
  { part: 'hour', 'aria-label': 'Horas', itemAlignment: 'end', formatItem: formatTimeNumber },
  { part: 'minute', 'aria-label': 'Minutos', itemAlignment: 'start', formatItem: formatTimeNumber },
] as const;

/**
 * With five wheels side by side, the month is cut to its first three letters.
 */
const WHEELS = {
  date: [DAY, MONTH, YEAR],
  time: TIME,
  datetime: [
    DAY,
    { ...MONTH, formatItem: (month: number) => MONTH.formatItem(month).slice(0, 3) },
    YEAR,
    ...TIME,
  ],
};

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', minWidth: pixelToDP(100), marginTop: pixelToDP(24) },
});
