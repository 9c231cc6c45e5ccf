/*
 * Shows the metric tiles and blocks with fixed sample values, grouped into examples by look and
 * state. Highlight tiles stand in pairs, while value blocks and sleep means are put straight into
 * their example. A tile that gets only `loading` shows the waiting state, and the last group
 * leaves the values out to bring up the texts for missing data. No state is held, so the info
 * buttons here do nothing when pressed.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { pixelToDP } from '../../base';
import { Example } from '../../gallery/Example';
import {
  BrevanoHeartRateHighlightCard,
  BrevanoRespiratoryRateSleepHighlightCard,
  BrevanoSleepHighlightCard,
  BrevanoSpo2HighlightCard,
  BrevanoStressHighlightCard,
} from './highlightCards';
import { BrevanoSleepAverageBpmCard, BrevanoSleepAverageRespiratoryRateCard } from './sleepAverageCards';
import {
  BrevanoHeartRateAverageCard,
  BrevanoRespiratoryRateSleepRangeCard,
  BrevanoSleepAverageCard,
  BrevanoSpo2AverageCard,
  BrevanoStepsSumCard,
  BrevanoStressAverageCard,
} from './valueCards';

/**
 * The sentences that lead up to the figure; the last example uses them again with no figure to
 * follow.
 */
const BEATS = 'Sua média de batimentos durante o sono foi de:';
const BREATHS = 'Sua frequência respiratória média durante o sono foi de:';

/**
 * Lays its children side by side with a gap.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', gap: pixelToDP(16) }}>{children}</View>
);

export default function MetricTilesGallery() {
  // The samples show the formatting at work: 425 minutes are 7 × 60 + 5 and read "7 h 05 min", and
  // 30068 steps read "30.068". In the last example the first card has `monitoringEnabled` and
  // tells only that data is lacking; the second leaves the flag out and so adds that automatic
  // monitoring is off.
  return (
    <>
      <Example name="Highlight tiles; the last is loading">
        <Row>
          <BrevanoHeartRateHighlightCard title="Mín. de batimentos" heartRateValue={52} />
          <BrevanoSleepHighlightCard title="Máx. de sono" totalMinutes={425} />
        </Row>
        <Row>
          <BrevanoRespiratoryRateSleepHighlightCard title="Mínima" respiratoryRate={12} />
          <BrevanoSpo2HighlightCard title="Mín. de oxigenação" spo2Value={94} />
        </Row>
        <Row>
          <BrevanoStressHighlightCard title="Máxima de estresse" stressValue={81} />
          <BrevanoStressHighlightCard loading />
        </Row>
      </Example>
      <Example name="Value blocks; the last is loading">
        <BrevanoHeartRateAverageCard title="Média de batimentos" heartRateAverage={72} />
        <BrevanoSleepAverageCard title="Tempo dormindo" totalSleepMinutes={425} />
        <BrevanoRespiratoryRateSleepRangeCard title="Faixa" respiratoryRateRange={[12, 18]} />
        <BrevanoSpo2AverageCard title="Média de oxigenação" spo2Average={97} dataType="daily" />
        <BrevanoStepsSumCard title="Total de passos" stepsSum={30068} label="semanal" />
        <BrevanoStressAverageCard stressAverage={45} label="mensal" />
        <BrevanoStressAverageCard loading />
      </Example>
      <Example name="Means during sleep; loading">
        <BrevanoSleepAverageBpmCard descriptionLabel={BEATS} avaregeBpm={58} />
        <BrevanoSleepAverageRespiratoryRateCard
          descriptionLabel={BREATHS}
          averageRespiratoryRate={14}
          onPressInfoButton={() => {}}
        />
        <BrevanoSleepAverageBpmCard loading />
      </Example>
      <Example name="Nothing measured; monitoring off">
        <BrevanoSleepAverageBpmCard descriptionLabel={BEATS} monitoringEnabled />
        <BrevanoSleepAverageRespiratoryRateCard descriptionLabel={BREATHS} onPressInfoButton={() => {}} />
      </Example>
    </>
  );
}
