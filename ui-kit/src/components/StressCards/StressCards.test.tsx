/*
 * Renders the summary and comparison cards inside the kit's providers and checks the text they
 * show, found by test id. The texts of neighbouring elements are joined without a space, so the
 * expected strings also fix their order.
 */
import { render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoStressDataComparisonCard } from './BrevanoStressDataComparisonCard';
import { BrevanoStressSummaryCard } from './BrevanoStressSummaryCard';

it.each([
  {
    period: { relaxedPercentage: 0.5, lowStressPercentage: 0.333, highStressPercentage: 0.167 },
    rows: [50, 33, 0, 17],
  },
  { period: undefined, rows: [0, 0, 0, 0] },
])('sums a period up as $rows percent', ({ period, rows: [relaxed, low, medium, high] }) => {
  render(<BrevanoStressSummaryCard currentPeriod={period} />, { wrapper: KitProviders });
  expect(screen.getByTestId('brevano-stress-summary-card')).toHaveTextContent(
    `Zona de estresse relaxado${relaxed}%(1-29)Zona de estresse baixo${low}%(30-59)Zona de estresse médio${medium}%(60-79)Zona de estresse alto${high}%(80-99)`,
    { exact: false },
  );
});

it('compares means with a decimal comma, the current one first', () => {
  render(
    <BrevanoStressDataComparisonCard
      stressCurrentPeriod={45.5}
      stressPreviousPeriod={30}
      labelCurrentPeriodBar="Hoje"
      labelPreviousPeriodBar="Ontem"
    />,
    { wrapper: KitProviders },
  );
  // A whole mean such as 30 gets no decimals.
  expect(screen.getByTestId('brevano-stress-data-comparison-card')).toHaveTextContent('45,5Hoje30Ontem');
});
