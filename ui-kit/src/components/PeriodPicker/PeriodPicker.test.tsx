/*
 * Drives the five period pickers through their arrows under a fake clock and checks names, steps
 * and the point where the way forward ends. `Owner` keeps the date in state, so a press runs the
 * full circle from picker to setter and back. The remaining cases deal with starts later than a
 * period's first hour, comparisons across years, and a day shortened by summer time.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { KitProviders } from '../../../../test/KitProviders';
import { travelHome, travelTo } from '../../../../test/travelTo';
import { dayjs } from '../../base';
import { BrevanoAnnualHorizontalArrowPicker } from './BrevanoAnnualHorizontalArrowPicker';
import { BrevanoBiannualHorizontalArrowPicker } from './BrevanoBiannualHorizontalArrowPicker';
import { BrevanoDailyHorizontalArrowPicker } from './BrevanoDailyHorizontalArrowPicker';
import { BrevanoMonthlyHorizontalArrowPicker } from './BrevanoMonthlyHorizontalArrowPicker';
import { BrevanoWeeklyHorizontalArrowPicker } from './BrevanoWeeklyHorizontalArrowPicker';

/**
 * Gives the pickers one common signature, though their props have different names. `satisfies`
 * checks the entries and types their parameters, yet keeps the five keys, from which `Owner` takes
 * its `period` type.
 */
const PICKERS = {
  day: (date, setDate) => <BrevanoDailyHorizontalArrowPicker dayDate={date} setDayDate={setDate} />,
  week: (date, setDate) => (
    <BrevanoWeeklyHorizontalArrowPicker weekStartDate={date} setWeekStartDate={setDate} />
  ),
  month: (date, setDate) => (
    <BrevanoMonthlyHorizontalArrowPicker monthStartDate={date} setMonthStartDate={setDate} />
  ),
  semester: (date, setDate) => (
    <BrevanoBiannualHorizontalArrowPicker semesterStartDate={date} setSemesterStartDate={setDate} />
  ),
  year: (date, setDate) => (
    <BrevanoAnnualHorizontalArrowPicker yearStartDate={date} setYearStartDate={setDate} />
  ),
} satisfies Record<string, (date: dayjs.Dayjs, setDate: (date: dayjs.Dayjs) => void) => ReactNode>;

/**
 * Plays the part of the screen that owns the date. `from` counts for the first render only; after
 * that the arrows move the date.
 */
function Owner({ period, from }: { period: keyof typeof PICKERS; from: string }) {
  const [date, setDate] = useState(() => dayjs(from));
  return PICKERS[period](date, setDate);
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

describe('period picker', () => {
  beforeEach(() => {
    // A Wednesday, late in the day.
    jest.useFakeTimers({ now: new Date(2024, 6, 3, 23, 30) });
  });

  // Runs after every test, also those that never travelled, so that neither zone nor clock carries
  // over into the next one.
  afterEach(() => {
    travelHome();
    jest.useRealTimers();
  });

  // Each start lies in the period just before the current one, so a single step forward reaches
  // the end and must disable the arrow.
  it.each([
    ['day', '2024-07-02', 'Ter. 02 de Julho', 'Qua. 03 de Julho'],
    ['week', '2024-06-23', '23 de Junho a 29 de Junho', '30 de Junho a 06 de Julho'],
    ['month', '2024-06-01', 'Junho', 'Julho'],
    ['semester', '2024-01-01', '1° Semestre de 2024', '2° Semestre de 2024'],
    ['year', '2023-01-01', '2023', '2024'],
  ] as const)('goes by the %s up to the current one, and back again', (period, from, before, current) => {
    render(<Owner period={period} from={from} />, { wrapper: KitProviders });
    expect(screen.getByText(before)).toBeOnTheScreen();
    press('Próximo');
    expect(screen.getByText(current)).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Próximo' })).toBeDisabled();
    press('Anterior');
    expect(screen.getByText(before)).toBeOnTheScreen();
  });

  // The month and semester cases would fail if the year were ignored: December 2023 has a higher
  // month number than July 2024 but is past, and January 2025 has a lower one but is not.
  it.each([
    ['day', '2024-07-02T01:00', true],
    ['week', '2024-06-23T01:00', true],
    ['month', '2023-12-01', true],
    ['month', '2025-01-01', false],
    ['semester', '2023-07-01', true],
    ['semester', '2025-01-01', false],
  ] as const)('leaves the %s from %s forward: %s', (period, from, canGoOn) => {
    render(<Owner period={period} from={from} />, { wrapper: KitProviders });
    // The `disabled` filter is part of the query, so an arrow in the wrong state is not found and
    // the test fails.
    expect(screen.getByRole('button', { name: 'Próximo', disabled: !canGoOn })).toBeOnTheScreen();
  });

  // In Chile clocks go from midnight straight to one on 6 September 2026, a Sunday. The clock is
  // set to the day after it, and to the day after the week that it begins; month 8 is September,
  // as months count from 0.
  it.each([
    ['day', new Date(2026, 8, 7, 12)],
    ['week', new Date(2026, 8, 13, 12)],
  ] as const)('leaves a %s whose first hour summer time has taken', (period, now) => {
    // Must come before the render, in which `Owner` parses its date in the zone of that moment.
    travelTo('America/Santiago');
    jest.setSystemTime(now);
    render(<Owner period={period} from="2026-09-06" />, { wrapper: KitProviders });
    expect(screen.getByRole('button', { name: 'Próximo' })).toBeEnabled();
  });
});
