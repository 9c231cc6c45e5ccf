/*
 * Shows both steps cards in the gallery: the running plan's heading with step numbers or a title,
 * and the weekly mean with full, equal, scarce and loading data.
 */
import { Text, useTheme } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoStepRunningCard } from './BrevanoStepRunningCard';
import { BrevanoWeeklyAverageStepsCard } from './BrevanoWeeklyAverageStepsCard';

/**
 * The mean isn't calculated, so each example must bring one that suits its days. In the full week
 * below, 44880 steps over the six days that have any make 7480.
 */
const week = (meanSteps: number, ...days: number[]) => ({
  meanSteps,
  pedometerChartData: days.map((value) => ({ value })),
});

export default function StepsCardsGallery() {
  // The hook is called here, at the top of the component, and the one element serves two cards.
  const time = <Text style={useTheme().typography.h1}>04:35</Text>;
  return (
    <>
      <Example name="A step of a running plan; walking; a title">
        <BrevanoStepRunningCard iconType="running" step={2} totalStep={5} text="Corrida leve">
          {time}
        </BrevanoStepRunningCard>
        <BrevanoStepRunningCard iconType="walking" step={1} totalStep={1} text="Caminhada rápida">
          {time}
        </BrevanoStepRunningCard>
        <BrevanoStepRunningCard iconType="running" km="5k" title="Plano de 5 km" isShare />
      </Example>
      <Example name="A week's mean; with equal days; with one day; loading">
        <BrevanoWeeklyAverageStepsCard currentWeek={week(7480, 4200, 9100, 0, 12850, 7300, 300, 11130)} />
        <BrevanoWeeklyAverageStepsCard currentWeek={week(12500, 12500, 12500)} />
        <BrevanoWeeklyAverageStepsCard currentWeek={week(600, 0, 4200)} />
        <BrevanoWeeklyAverageStepsCard loading />
      </Example>
    </>
  );
}
