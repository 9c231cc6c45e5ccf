/*
 * Shows the respiration bar alone with a rate that a button changes, then the whole card for fixed
 * rates, for no rate and while loading. The fixed rates sit around the limits: 10 is still slow,
 * 11 is the first normal one, and 40 lies past the bar's end at 35.
 */
import { useState } from 'react';
import { Example } from '../../gallery/Example';
import { BrevanoMainButton } from '../Buttons/BrevanoMainButton';
import { BrevanoRespirationRateArrowBar } from './BrevanoRespirationRateArrowBar';
import { BrevanoRespiratoryRateSleepRangeDataCard } from './BrevanoRespiratoryRateSleepRangeDataCard';

const SENTENCES = {
  slowRespiratoryRateLabel: 'Sua respiração durante o sono esteve mais lenta que o habitual.',
  normalRespiratoryRateLabel: 'Sua respiração durante o sono esteve dentro da faixa normal.',
};

export default function RespirationBarGallery() {
  // At 14 the marker stands at 14 / 35, or 40%. The button picks a rate from 0 to just under 40,
  // so some land past the end.
  const [rate, setRate] = useState(14);
  return (
    <>
      <Example name="Bar">
        <BrevanoRespirationRateArrowBar respiratoryRate={rate} />
        <BrevanoMainButton
          label="Outro valor"
          buttonSize="small"
          onPress={() => setRate(40 * Math.random())}
        />
      </Example>
      <Example name="Slow, normal, past the end">
        {[10, 11, 40].map((each) => (
          <BrevanoRespiratoryRateSleepRangeDataCard key={each} {...SENTENCES} respiratoryRate={each} />
        ))}
      </Example>
      <Example name="No data, loading">
        <BrevanoRespiratoryRateSleepRangeDataCard {...SENTENCES} />
        <BrevanoRespiratoryRateSleepRangeDataCard loading />
      </Example>
    </>
  );
}
