/*
 * Shows the progress bar with one share that a button changes, with several shares laid out in
 * both ways, and with shares at and beyond the limits. The changing share lives in state, so a
 * press renders the same bar again and lets it glide to the new width. The other examples are
 * fixed.
 */
import { useState } from 'react';
import { Example } from '../../gallery/Example';
import { BrevanoMainButton } from '../Buttons/BrevanoMainButton';
import { BrevanoProgressBar } from './BrevanoProgressBar';

/**
 * The shares add up to 1. End to end they finish at about 0.2, 0.65, 0.9 and 1, which fills the
 * track; from the left edge they are drawn 0.45, 0.25, 0.2, 0.1, so the shortest ends up on top.
 */
const NIGHT = [
  { barColor: 'sleep1', percentage: 0.2 },
  { barColor: 'sleep3', percentage: 0.45 },
  { barColor: 'sleep5', percentage: 0.25 },
  { barColor: 'sleep4', percentage: 0.1 },
] as const;

export default function ProgressBarGallery() {
  const [percentage, setPercentage] = useState(0.42);
  return (
    <>
      <Example name="One bar">
        <BrevanoProgressBar
          backgroundBarColor="primaryColorDark"
          internalBars={[{ barColor: 'primaryColor', percentage }]}
        />
        <BrevanoMainButton
          label="Outro valor"
          buttonSize="small"
          onPress={() => setPercentage(Math.random())}
        />
      </Example>
      <Example name="End to end; from the left edge">
        <BrevanoProgressBar barHeight={13} backgroundBarColor="greyTextLabel" internalBars={NIGHT} />
        <BrevanoProgressBar
          barHeight={13}
          accumulatePercentages={false}
          backgroundBarColor="greyTextLabel"
          internalBars={NIGHT}
        />
      </Example>
      <Example name="Empty, past the end">
        <BrevanoProgressBar
          backgroundBarColor="heartRate"
          internalBars={[{ barColor: 'heartRate', percentage: 0 }]}
        />
        <BrevanoProgressBar
          backgroundBarColor="heartRate"
          internalBars={[{ barColor: 'heartRate', percentage: 1.3 }]}
        />
      </Example>
    </>
  );
}
