/*
 * Shows the activity rings partly filled, past their goals and without values, all with the same
 * goals. A button in the first example picks a random amount of calories, so that the ring can be
 * seen moving to a new share.
 */
import { useState } from 'react';
import { Example } from '../../gallery/Example';
import { BrevanoMainButton } from '../Buttons/BrevanoMainButton';
import { BrevanoCircularChart } from './BrevanoCircularChart';

const GOALS = { caloriesGoal: 500, exerciseTimeGoal: 30, movementTimeGoal: 12 };

export default function ActivityRingsGallery() {
  // Starts at half of the goal; the button stays below 500.
  const [calories, setCalories] = useState(250);
  return (
    <>
      <Example name="On the way">
        <BrevanoCircularChart {...GOALS} calories={calories} exerciseTime={20} movementTime={3} />
        <BrevanoMainButton
          label="Outro valor"
          buttonSize="small"
          onPress={() => setCalories(500 * Math.random())}
        />
      </Example>
      <Example name="Past the goals">
        <BrevanoCircularChart {...GOALS} calories={900} exerciseTime={45} movementTime={14} />
      </Example>
      <Example name="Nothing yet">
        <BrevanoCircularChart {...GOALS} />
      </Example>
    </>
  );
}
