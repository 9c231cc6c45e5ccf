/*
 * Shows the speedometer at a changing speed and at the edges of its scale: at rest, barely moving
 * and beyond the maximum.
 */
import { useState } from 'react';
import { Example } from '../../gallery/Example';
import { BrevanoMainButton } from '../Buttons/BrevanoMainButton';
import { BrevanoSpeedometer } from './BrevanoSpeedometer';

export default function SpeedometerGallery() {
  // Reads as 22 and fills 44.8 % of a scale to 50. The button picks speeds from 0 to just under
  // 50. In the slow example the ring is filled to 1 / 50, since a `min` of 10 does not move its
  // start.
  const [speed, setSpeed] = useState(22.4);
  return (
    <>
      <Example name="At a speed that changes">
        <BrevanoSpeedometer speed={speed} max={50} min={0} />
        <BrevanoMainButton
          label="Outra velocidade"
          buttonSize="small"
          onPress={() => setSpeed(Math.random() * 50)}
        />
      </Example>
      <Example name="Standing still">
        <BrevanoSpeedometer />
      </Example>
      <Example name="Slow, from 10">
        <BrevanoSpeedometer speed={1} min={10} max={50} />
      </Example>
      <Example name="Beyond the scale">
        <BrevanoSpeedometer speed={183} max={50} />
      </Example>
    </>
  );
}
