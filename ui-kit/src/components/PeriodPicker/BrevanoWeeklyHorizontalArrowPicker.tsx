/*
 * Steps through weeks by way of `PeriodPicker`, named by their first and last day, as in "23 de
 * Junho a 29 de Junho".
 */
import type { dayjs } from '../../base';
import { PeriodPicker, type PeriodTextProps } from './PeriodPicker';

type BrevanoWeeklyHorizontalArrowPickerProps = PeriodTextProps & {
  weekStartDate: dayjs.Dayjs;
  setWeekStartDate: (start: dayjs.Dayjs) => void;
};

/**
 * A week is past once its last day, the start plus six, is over.
 */
export const BrevanoWeeklyHorizontalArrowPicker = ({
  weekStartDate,
  setWeekStartDate,
  ...text
}: BrevanoWeeklyHorizontalArrowPickerProps) => (
  <PeriodPicker
    {...text}
    start={weekStartDate}
    setStart={setWeekStartDate}
    length={[1, 'week']}
    nameOf={(week) => [week, week.add(6, 'day')].map((day) => day.format('DD [de] MMMM')).join(' a ')}
    isPast={(week, now) => week.add(6, 'day').isBefore(now, 'day')}
  />
);
