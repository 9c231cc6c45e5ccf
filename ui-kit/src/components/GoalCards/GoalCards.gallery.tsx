import { useState } from 'react';
import { Example } from '../../gallery/Example';
import { BrevanoGoalLargeCard } from './BrevanoGoalLargeCard';

const RIDE = {
  averageBpm: 148,
  gpsDistanceInMeters: 42195,
  calories: 1234,
  minAveragePace: 2,
  secondsAveragePace: 45,
  gpsSpeedKmH: 21.8,
  elevationGainInMeters: 1204,
};

const ALL = ['bpm', 'distance', 'calories', 'average_pace', 'average_speed', 'elevation'];

export default function GoalCardsGallery() {
  const [chosen, setChosen] = useState(ALL.slice(0, 3));
  return (
    <>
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
