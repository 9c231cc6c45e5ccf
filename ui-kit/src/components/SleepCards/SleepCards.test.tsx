/*
 * Checks the sleep cards by what a user reads on them: the sentence and marker of a score, the
 * rows of a summary, the options saved from the rating dialog, and the hours and notes of a
 * night's breathing. Cards are rendered within `KitProviders` by `show`. Timers are fake, so the
 * marker's animation moves on only when a test lets time pass.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { setUpTests } from 'react-native-reanimated';
import { KitProviders } from '../../../../test/KitProviders';
import { pass } from '../../../../test/time';
import { BrevanoSleepRatingCard } from './BrevanoSleepRatingCard';
import { BrevanoSleepRespiratoryRateCard } from './BrevanoSleepRespiratoryRateCard';
import { BrevanoSleepScoreCard } from './BrevanoSleepScoreCard';
import { BrevanoSleepSummaryCard } from './BrevanoSleepSummaryCard';

// Needed for `toHaveAnimatedStyle`, a matcher that Reanimated adds to Jest.
setUpTests();

beforeEach(() => jest.useFakeTimers());

/**
 * Queries may pass over elements hidden from screen readers, and a card's content can be hidden
 * while the veil lies over it.
 */
const UNDER_VEIL_TOO = { includeHiddenElements: true };
const show = (card: ReactElement) => render(card, { wrapper: KitProviders });

// The bands have a quarter of the bar each, whatever their width in points: 60 opens the second at
// 25%, 80 the last at 75%, and 75 is halfway through the third at 62.5%. At the ends the marker
// keeps 1% of distance, so 100 is at 99% and a missing score at 1%.
it.each([
  { score: undefined, sentence: 'péssimo', left: '1%', isVeiled: true },
  { score: 55, sentence: 'péssimo', left: '12.5%', isVeiled: false },
  { score: 60, sentence: 'ruim', left: '25%', isVeiled: false },
  { score: 75, sentence: 'médio', left: '62.5%', isVeiled: false },
  { score: 80, sentence: 'bom', left: '75%', isVeiled: false },
  { score: 100, sentence: 'bom', left: '99%', isVeiled: false },
])('calls a score of $score $sentence and points at $left', async ({ score, sentence, left, isVeiled }) => {
  show(
    <BrevanoSleepScoreCard
      sleepScore={score}
      veryLowSleepScoreLabel="péssimo"
      lowSleepScoreLabel="ruim"
      mediumSleepScoreLabel="médio"
      highSleepScoreLabel="bom"
    />,
  );
  // The marker's place is read after its animation has had time to end.
  await pass(500);
  expect(screen.getByText(sentence, UNDER_VEIL_TOO)).toBeTruthy();
  expect(screen.getByTestId('bar-marker', UNDER_VEIL_TOO)).toHaveAnimatedStyle({ left });
  // `queryBy` gives null where there is no veil; `getBy` would throw.
  expect(screen.queryByTestId('no-data-veil') !== null).toBe(isVeiled);
});

const NIGHT = { deepSleepMinutes: 120, lightSleepMinutes: 240, remSleepMinutes: 100, wakeUpMinutes: 20 };

// The second case leaves REM out of the rows but not out of the whole, so light sleep stays at 240
// of 480. In the third, 29 and 171 of 200 are 14.5% and 85.5%; both round up, to 15% and 86%,
// though that makes 101%.
it.each([
  {
    night: { ...NIGHT, haveRemSleep: true },
    legend: 'Sono ProfundoSono LeveREMAcordado',
    rows: 'Acordado20min (4%)Sono REM1h40min (21%)Sono Leve4h00min (50%)Sono Profundo2h00min (25%)',
  },
  { night: NIGHT, rows: 'Acordado20min (4%)Sono Leve4h00min (50%)Sono Profundo2h00min (25%)' },
  {
    night: { deepSleepMinutes: 29, lightSleepMinutes: 171 },
    rows: 'Acordado0min (0%)Sono Leve2h51min (86%)Sono Profundo29min (15%)',
  },
  { night: {}, rows: 'Acordado0min (0%)Sono Leve0min (0%)Sono Profundo0min (0%)' },
])('sums a night up as $rows', ({ night, legend = 'Sono ProfundoSono LeveAcordado', rows }) => {
  // The legend comes before the rows in the card, hence the order in which the two are joined.
  show(<BrevanoSleepSummaryCard {...night} />);
  expect(screen.getByTestId('brevano-sleep-summary-card')).toHaveTextContent(legend + rows);
});

// The mock doesn't change the rating, so the card stays unrated until `rerender`. The first save
// gives 1, the option marked by default; the second gives 3, a mark that outlived closing by the
// backdrop; the third gives 2, because a new rating replaces the earlier mark.
it('saves the marked option, also one that was marked before the dialog was closed', () => {
  const onSave = jest.fn();
  const options = ['Relaxado', 'Sonolento', 'Cansado'].map((legend, index) => ({ id: index + 1, legend }));
  const card = (rating?: number) => (
    <BrevanoSleepRatingCard rating={rating} ratingOptions={options} onSave={onSave} />
  );
  const open = () => fireEvent.press(screen.getByText('Classifique seu sono'));
  const save = () => fireEvent.press(screen.getByText('Salvar'));
  show(card());
  open();
  save();
  open();
  fireEvent.press(screen.getByRole('radio', { name: 'Cansado' }));
  fireEvent.press(screen.getByTestId('brevano-base-modal-backdrop'));
  open();
  save();
  screen.rerender(card(2));
  expect(screen.getByTestId('brevano-simple-card')).toHaveTextContent('Classifique seu sonoSonolento');
  open();
  save();
  expect(onSave.mock.calls).toEqual([[1], [3], [2]]);
});

/**
 * `mark` is spread last, so it overrides the two false flags. The time has a fixed offset of three
 * hours behind UTC.
 */
const slot = (hour: string, min: number, max: number, mark = {}) => ({
  ...{ startDate: `2026-05-12T${hour}:00:00-03:00`, value: (min + max) / 2, min, max },
  ...{ isMin: false, isMax: false, ...mark },
});
/**
 * The hours of 0 at both ends stand for no reading. They show whether the chart's hours come from
 * the slots with a value.
 */
const HOURS = [
  slot('00', 0, 0),
  slot('01', 14, 20, { isMax: true }),
  slot('02', 12, 17, { isMin: true }),
  slot('03', 0, 0),
];

// 23:50 and 05:10 are told by the hours they fall in, 23h and 5h. Without dates the first and last
// hours with a value count, 1h and 2h, and with no such hour the chart falls back on 0h and 1h.
it.each([
  {
    what: 'from its first reading to its last',
    dates: {
      firstRegisteredDate: '2026-05-11T23:50:00-03:00',
      lastRegisteredDate: '2026-05-12T05:10:00-03:00',
    },
    slots: HOURS,
    hours: '23h e 5h',
    texts: ['Máx.\n20 rpm', 'Mín.\n12 rpm', 'Média\n15 rpm'],
  },
  {
    what: 'in the hours that have a value, where its dates are missing',
    dates: {},
    slots: HOURS,
    hours: '1h e 2h',
    texts: ['Máx.\n20 rpm', 'Mín.\n12 rpm', 'Média\n15 rpm'],
  },
  {
    what: 'that it is missing, where no hour has a value',
    dates: {},
    slots: HOURS.slice(0, 1),
    hours: '0h e 1h',
    texts: ['Não há dados de respiração para este período.'],
  },
])("tells of a night's breathing $what", ({ dates, slots, hours, texts }) => {
  // With monitoring on, the veil has its first sentence alone, which the exact text of the last
  // case relies on.
  show(
    <BrevanoSleepRespiratoryRateCard
      monitoringEnabled
      currentDay={{ min: 12, max: 20, mean: 15, chartData: slots, ...dates }}
    />,
  );
  const name = `Respiração durante o sono, entre ${hours}`;
  expect(screen.getByLabelText(name, UNDER_VEIL_TOO)).toBeTruthy();
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
});
