/*
 * Steps through months by way of `PeriodPicker`. The name is the month alone, without its year,
 * but the comparison heeds the year: December 2023 is before July 2024.
 */
import type { dayjs } from '../../base';
import { PeriodPicker, type PeriodTextProps } from './PeriodPicker';

type BrevanoMonthlyHorizontalArrowPickerProps = PeriodTextProps & {
  monthStartDate: dayjs.Dayjs;
  setMonthStartDate: (start: dayjs.Dayjs) => void;
};

export const BrevanoMonthlyHorizontalArrowPicker = ({
  monthStartDate,
  setMonthStartDate,
  ...text
}: BrevanoMonthlyHorizontalArrowPickerProps) => (
  <PeriodPicker
    {...text}
    start={monthStartDate}
    setStart={setMonthStartDate}
    length={[1, 'month']}
    nameOf={(month) => month.format('MMMM')}
    isPast={(month, now) => month.isBefore(now, 'month')}
  />
);
