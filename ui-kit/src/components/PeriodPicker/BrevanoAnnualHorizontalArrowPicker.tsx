/*
 * Steps through years, named like "2024", by way of `PeriodPicker`. The comparison looks at the
 * year alone, so the way forward closes once the current year is shown.
 */
import type { dayjs } from '../../base';
import { PeriodPicker, type PeriodTextProps } from './PeriodPicker';

type BrevanoAnnualHorizontalArrowPickerProps = PeriodTextProps & {
  yearStartDate: dayjs.Dayjs;
  setYearStartDate: (start: dayjs.Dayjs) => void;
};

export const BrevanoAnnualHorizontalArrowPicker = ({
  yearStartDate,
  setYearStartDate,
  ...text
}: BrevanoAnnualHorizontalArrowPickerProps) => (
  <PeriodPicker
    {...text}
    start={yearStartDate}
    setStart={setYearStartDate}
    length={[1, 'year']}
    nameOf={(year) => year.format('YYYY')}
    isPast={(year, now) => year.isBefore(now, 'year')}
  />
);
