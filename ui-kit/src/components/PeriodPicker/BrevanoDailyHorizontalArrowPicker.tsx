/*
 * Steps through single days by way of `PeriodPicker`. The brackets in the format keep "de" as
 * plain text, which gives names like "Ter. 02 de Julho".
 */
import type { dayjs } from '../../base';
import { PeriodPicker, type PeriodTextProps } from './PeriodPicker';

type BrevanoDailyHorizontalArrowPickerProps = PeriodTextProps & {
  dayDate: dayjs.Dayjs;
  setDayDate: (start: dayjs.Dayjs) => void;
};

export const BrevanoDailyHorizontalArrowPicker = ({
  dayDate,
  setDayDate,
  ...text
}: BrevanoDailyHorizontalArrowPickerProps) => (
  <PeriodPicker
    {...text}
    start={dayDate}
    setStart={setDayDate}
    length={[1, 'day']}
    nameOf={(day) => day.format('ddd. DD [de] MMMM')}
    isPast={(day, now) => day.isBefore(now, 'day')}
  />
);
