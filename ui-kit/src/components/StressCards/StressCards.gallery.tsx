/*
 * Renders the stress legend, and the summary and comparison cards with fixed figures as well as in
 * their empty and loading states. The examples draw on one set of shares and one set of labels, so
 * a change to either constant shows in several cards at once.
 */
import { Example } from '../../gallery/Example';
import { BrevanoStressColorsExplanation } from './BrevanoStressColorsExplanation';
import { BrevanoStressDataComparisonCard } from './BrevanoStressDataComparisonCard';
import { BrevanoStressSummaryCard } from './BrevanoStressSummaryCard';

/**
 * Fractions of 1 that add up to it: 0.42 + 0.333 + 0.167 + 0.08 = 1.
 */
const SHARES = {
  relaxedPercentage: 0.42,
  lowStressPercentage: 0.333,
  mediumStressPercentage: 0.167,
  highStressPercentage: 0.08,
};

const LABELS = {
  labelCurrentPeriodSmallerThanPreviousPeriod: 'Seu estresse está menor que na semana passada.',
  labelCurrentPeriodEqualToPreviousPeriod: 'Seu estresse está igual ao da semana passada.',
  labelCurrentPeriodGreaterThanPreviousPeriod: 'Seu estresse está maior que na semana passada.',
  labelCurrentPeriodBar: 'Essa semana',
  labelPreviousPeriodBar: 'Semana passada',
};

export default function StressCardsGallery() {
  // The means cover a rise (45.5 after 30), a fall (150 after 300) and a previous period of 0.
  return (
    <>
      <Example name="Legend">
        <BrevanoStressColorsExplanation />
      </Example>
      <Example name="Summary; without a record; loading">
        <BrevanoStressSummaryCard currentPeriod={SHARES} />
        <BrevanoStressSummaryCard />
        <BrevanoStressSummaryCard currentPeriod={SHARES} loading />
      </Example>
      <Example name="Comparison; with the longest bar; without a mean; loading">
        <BrevanoStressDataComparisonCard {...LABELS} stressCurrentPeriod={45.5} stressPreviousPeriod={30} />
        <BrevanoStressDataComparisonCard {...LABELS} stressCurrentPeriod={150} stressPreviousPeriod={300} />
        <BrevanoStressDataComparisonCard {...LABELS} stressCurrentPeriod={50} stressPreviousPeriod={0} />
        <BrevanoStressDataComparisonCard stressCurrentPeriod={0} stressPreviousPeriod={0} loading />
      </Example>
    </>
  );
}
