/*
 * Shows the five period pickers, each with its own date in state, and the bare arrow row beneath
 * them. A press on an arrow hands the new start to the setter, and the next render shows it. The
 * bare rows get no handlers and only show text styles and wrapping.
 */
import { useState } from 'react';
import { dayjs } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoAnnualHorizontalArrowPicker } from './BrevanoAnnualHorizontalArrowPicker';
import { BrevanoBiannualHorizontalArrowPicker } from './BrevanoBiannualHorizontalArrowPicker';
import { BrevanoDailyHorizontalArrowPicker } from './BrevanoDailyHorizontalArrowPicker';
import { BrevanoHorizontalArrowPicker } from './BrevanoHorizontalArrowPicker';
import { BrevanoMonthlyHorizontalArrowPicker } from './BrevanoMonthlyHorizontalArrowPicker';
import { BrevanoWeeklyHorizontalArrowPicker } from './BrevanoWeeklyHorizontalArrowPicker';

export default function PeriodPickerGallery() {
  // The pickers expect the first moment of a period, hence `startOf`. The function form reads the
  // clock on the first render only.
  const [day, setDay] = useState(() => dayjs().startOf('day'));
  // A fixed week that runs over a month's end: "27 de Setembro a 03 de Outubro".
  const [week, setWeek] = useState(() => dayjs('2026-09-27'));
  const [month, setMonth] = useState(() => dayjs().startOf('month'));
  // Fixed as well, to the start of a second half year: "2° Semestre de 2025".
  const [semester, setSemester] = useState(() => dayjs('2025-07-01'));
  const [year, setYear] = useState(() => dayjs().startOf('year'));
  return (
    <>
      <Example name="Day, week, month, semester, year">
        <BrevanoDailyHorizontalArrowPicker dayDate={day} setDayDate={setDay} />
        <BrevanoWeeklyHorizontalArrowPicker weekStartDate={week} setWeekStartDate={setWeek} />
        <BrevanoMonthlyHorizontalArrowPicker monthStartDate={month} setMonthStartDate={setMonth} />
        <BrevanoBiannualHorizontalArrowPicker
          semesterStartDate={semester}
          setSemesterStartDate={setSemester}
        />
        <BrevanoAnnualHorizontalArrowPicker yearStartDate={year} setYearStartDate={setYear} />
      </Example>
      <Example name="BrevanoHorizontalArrowPicker: another text style, a long text">
        <BrevanoHorizontalArrowPicker
          text="1 de 3"
          textTypography="h3"
          textColor="fontIconColor"
          disabledLeft
        />
        <BrevanoHorizontalArrowPicker text="De 27 de Setembro de 2026 a 03 de Outubro de 2026, sem intervalo" />
      </Example>
    </>
  );
}
