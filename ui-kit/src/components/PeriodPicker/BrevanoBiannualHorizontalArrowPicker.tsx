/*
 * Steps through half years by way of `PeriodPicker`, as spans of six months.
 */
import type { dayjs } from '../../base';
import { PeriodPicker, type PeriodTextProps } from './PeriodPicker';

/** How many semesters lie between the year 0 and a date. */
const semesterCount = (date: dayjs.Dayjs) => date.year() * 2 + Math.floor(date.month() / 6);

type BrevanoBiannualHorizontalArrowPickerProps = PeriodTextProps & {
  semesterStartDate: dayjs.Dayjs;
  setSemesterStartDate: (start: dayjs.Dayjs) => void;
};

/**
 * Semesters compare by their running number: July 2024 gives 2024 × 2 + 1 = 4049 and January 2025
 * gives 4050, so the order holds across New Year.
 */
export const BrevanoBiannualHorizontalArrowPicker = ({
  semesterStartDate,
  setSemesterStartDate,
  ...text
}: BrevanoBiannualHorizontalArrowPickerProps) => (
  <PeriodPicker
    {...text}
    start={semesterStartDate}
    setStart={setSemesterStartDate}
    length={[6, 'month']}
    nameOf={(semester) => `${semester.month() < 6 ? 1 : 2}° Semestre de ${semester.year()}`}
    isPast={(semester, now) => semesterCount(semester) < semesterCount(now)}
  />
);
