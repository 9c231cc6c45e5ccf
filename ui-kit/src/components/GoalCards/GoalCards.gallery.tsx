/*
 * Shows the goal cards and the percentage line with fixed samples. Two examples hold state here: a
 * heart rate that a button replaces, and the list of keys that the edited card shows and changes
 * through its callbacks. The cards get everything through props, so a press changes the state and
 * the new values come back down.
 */
import { useState } from 'react';
import { Example } from '../../gallery/Example';
import { BrevanoMainButton } from '../Buttons/BrevanoMainButton';
import { BrevanoGoalHeartLineCard } from './BrevanoGoalHeartLineCard';
import { BrevanoGoalLargeCard } from './BrevanoGoalLargeCard';
import { BrevanoGoalRunningCard } from './BrevanoGoalRunningCard';
import { BrevanoLinePercentage } from './BrevanoLinePercentage';

/**
 * Chosen to exercise the texts of `goalTiles.ts`: there the pace of 2 and 45 becomes 2'45”, and
 * the speed of 21.8 is rounded to 22.
 */
const RIDE = {
  averageBpm: 148,
  gpsDistanceInMeters: 42195,
  calories: 1234,
  minAveragePace: 2,
  secondsAveragePace: 45,
  gpsSpeedKmH: 21.8,
  elevationGainInMeters: 1204,
};

/**
 * These must match the keys of `TILES` in `goalTiles.ts`, since `tilesOf` drops a key that has no
 * tile. Their order matters too, as the examples take the first three.
 */
const ALL = ['bpm', 'distance', 'calories', 'average_pace', 'average_speed', 'elevation'];

export default function GoalCardsGallery() {
  // Removing goes by position and not by key, and `noRemove` is set once a single key is left.
  const [chosen, setChosen] = useState(ALL.slice(0, 3));
  // Starts within the example's range of 118 to 141, while the button picks a whole number from 50
  // to 200, so values on both sides of the range turn up too.
  const [bpm, setBpm] = useState(132);
  return (
    <>
      <Example name="Running card">
        <BrevanoGoalRunningCard
          data={[
            { icon: 'iconGoalMarker', goal: '2.31', goalText: 'km', nameGoal: 'Distância' },
            { icon: 'iconGoalRunning', goal: '8.40', goalText: 'km/h', nameGoal: 'Velocidade média' },
            { icon: 'iconGoalCalories', goal: '184', nameGoal: 'Calorias' },
          ]}
        />
      </Example>
      <Example name="Heart rate that changes, over its range">
        <BrevanoGoalHeartLineCard bpm={bpm} text="bpm" startValue={118} endValue={141} />
        <BrevanoMainButton
          label="Outro valor"
          buttonSize="small"
          onPress={() => setBpm(Math.round(50 + 150 * Math.random()))}
        />
      </Example>
      <Example name="Line, thin and large with its values">
        <BrevanoLinePercentage endValue={40} />
        <BrevanoLinePercentage size="large" startValue={30} endValue={60} isShowValue />
      </Example>
      <Example name="Large card, with everything">
        <BrevanoGoalLargeCard {...RIDE} exerciseData={ALL} />
      </Example>
      <Example name="Large card, before the first values">
        <BrevanoGoalLargeCard exerciseData={ALL.slice(0, 3)} />
      </Example>
      <Example name="Large card, edited">
        <BrevanoGoalLargeCard
          {...RIDE}
          exerciseData={chosen}
          handleAdd={() => setChosen([...chosen, ALL[chosen.length] ?? 'bpm'])}
          handleRemove={(place) => setChosen(chosen.filter((_, index) => index !== place))}
          noRemove={chosen.length === 1}
        />
      </Example>
    </>
  );
}
