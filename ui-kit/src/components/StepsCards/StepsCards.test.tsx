/*
 * Checks the two steps cards by what they display. The weekly card is tried with enough data, with
 * too little and while loading; the running card by its text, its picture and its share button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { kitGeneralAssets } from '../../assets/general';
import { BrevanoStepRunningCard } from './BrevanoStepRunningCard';
import { BrevanoWeeklyAverageStepsCard } from './BrevanoWeeklyAverageStepsCard';

const VEIL = 'Não há dados suficientes para comparação';
/**
 * Wraps bare numbers in the shape that the card takes. The mean stands apart from the days, so a
 * test can combine them freely.
 */
const week = (meanSteps: number, ...days: number[]) => ({
  meanSteps,
  pedometerChartData: days.map((value) => ({ value })),
});

describe("a week's mean", () => {
  it('is told with the days that have steps', () => {
    render(<BrevanoWeeklyAverageStepsCard currentWeek={week(1500, 0, 1000, 0, 2000)} />, {
      wrapper: KitProviders,
    });
    screen.getByText('Nos últimos 7 dias, você teve uma média de 1.500 passos.');
    screen.getByText('1.500 passos');
    // Only days above zero are named. The values at positions 1 and 3 come out as Monday and
    // Wednesday, so position 0 is Sunday.
    screen.getByRole('img', { name: 'Seg: 1.000 passos; Qua: 2.000 passos' });
  });

  // None of these has two days above zero: no week, no days, only zeros, and a single day of 4200.
  it.each([undefined, week(0), week(0, 0, 0), week(600, 0, 4200)])('is veiled for %j', (currentWeek) => {
    render(<BrevanoWeeklyAverageStepsCard currentWeek={currentWeek} />, { wrapper: KitProviders });
    screen.getByText(VEIL);
    // The caption is expected only where the mean isn't zero, which here is the last case with
    // 600. Hidden elements are included because the caption may be there without being accessible.
    expect(Boolean(screen.queryByText('Média de passos', { includeHiddenElements: true }))).toBe(
      Boolean(currentWeek?.meanSteps),
    );
  });

  it('shows nothing of the earlier week while it loads', () => {
    render(<BrevanoWeeklyAverageStepsCard currentWeek={week(600, 4200)} loading />, {
      wrapper: KitProviders,
    });
    // The pattern matches any text of at least one character, so neither the sentence nor a figure
    // may remain, although a week is passed.
    expect(screen.queryByText(/./)).toBeNull();
    expect(screen.queryByTestId(/chart-bars/)).toBeNull();
  });
});

describe("a running plan's step", () => {
  // Zeros count as given numbers for the step line but as missing ones for the title, so the
  // middle case shows both. Their texts are joined without a space, hence "levePlano".
  it.each([
    { props: { step: 2, totalStep: 5 }, shown: 'Etapa 2/5: Corrida leve' },
    { props: { step: 0, totalStep: 0 }, shown: 'Etapa 0/0: Corrida levePlano' },
    { props: {}, shown: 'Plano' },
  ])('reads $shown', ({ props, shown }) => {
    render(<BrevanoStepRunningCard {...props} text="Corrida leve" title="Plano" />, {
      wrapper: KitProviders,
    });
    expect(screen.root).toHaveTextContent(shown);
  });

  // A distance without a picture of its own falls back to the plain runner, and without "running"
  // the distance is ignored.
  it.each([
    ['running', '5k', 'running5k'],
    ['running', '21k', 'running'],
    [undefined, '5k', 'walking'],
  ] as const)('shows for %s and %s the picture %s', (iconType, km, picture) => {
    render(<BrevanoStepRunningCard iconType={iconType} km={km} />, { wrapper: KitProviders });
    expect(screen.getByTestId('brevano-step-running-icon').props.source).toBe(kitGeneralAssets[picture]);
  });

  it('can be shared', () => {
    const share = jest.fn();
    render(<BrevanoStepRunningCard isShare onPressShare={share} />, { wrapper: KitProviders });
    fireEvent.press(screen.getByRole('button', { name: 'Compartilhar' }));
    expect(share).toHaveBeenCalledTimes(1);
  });
});
