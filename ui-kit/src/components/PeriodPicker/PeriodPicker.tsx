import { dayjs } from '../../base';
import { getLocalMoment } from '../../base/dates';
import { useToday } from '../../health/useToday';
import {
  BrevanoHorizontalArrowPicker,
  type BrevanoHorizontalArrowPickerProps,
} from './BrevanoHorizontalArrowPicker';

/** How the text of a period looks. */
export type PeriodTextProps = Pick<BrevanoHorizontalArrowPickerProps, 'textColor' | 'textTypography'>;

type PeriodPickerProps = PeriodTextProps & {
  /** The first moment of the period shown. */
  start: dayjs.Dayjs;
  setStart: (start: dayjs.Dayjs) => void;
  length: [count: number, unit: 'day' | 'week' | 'month' | 'year'];
  /** The period's name; the date that it gets knows the kit's names of days and months. */
  nameOf: (start: dayjs.Dayjs) => string;
  isPast: (start: dayjs.Dayjs, now: dayjs.Dayjs) => boolean;
};

/** Steps through periods of one length, back without end and forward to the current one. */
export function PeriodPicker({
  start,
  setStart,
  length: [count, unit],
  nameOf,
  isPast,
  ...text
}: PeriodPickerProps) {
  // Today's end: the day on which summer time begins may itself begin at one, less than a day before the next.
  const tonight = dayjs(useToday()).endOf('day');
  return (
    <BrevanoHorizontalArrowPicker
      {...text}
      text={nameOf(getLocalMoment(start))}
      disabledRight={!isPast(start, tonight)}
      onPressLeft={() => setStart(start.subtract(count, unit))}
      onPressRight={() => setStart(start.add(count, unit))}
    />
  );
}
