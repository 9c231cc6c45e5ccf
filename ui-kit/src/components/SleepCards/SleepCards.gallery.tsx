import { useState } from 'react';
import { Example } from '../../gallery/Example';
import { BrevanoSleepColorsExplanation } from './BrevanoSleepColorsExplanation';
import { BrevanoSleepHeartRateCard } from './BrevanoSleepHeartRateCard';
import { BrevanoSleepRatingCard } from './BrevanoSleepRatingCard';
import { BrevanoSleepRespiratoryRateCard } from './BrevanoSleepRespiratoryRateCard';
import { BrevanoSleepScoreCard } from './BrevanoSleepScoreCard';
import { BrevanoSleepSummaryCard } from './BrevanoSleepSummaryCard';

const SENTENCES = {
  veryLowSleepScoreLabel: 'Uma noite curta demais.',
  lowSleepScoreLabel: 'Uma noite com várias interrupções.',
  mediumSleepScoreLabel: 'Uma noite dentro da média.',
  highSleepScoreLabel: 'Uma noite bem dormida.',
};

const STAGES = { deepSleepMinutes: 120, lightSleepMinutes: 240, remSleepMinutes: 100, wakeUpMinutes: 20 };

const OPTIONS = ['Relaxado', 'Sonolento', 'Cansado'].map((legend, index) => ({ id: index + 1, legend }));

/** From 23:00 on. */
const hoursOf = (ranges: [min: number, max: number][]) => {
  const min = Math.min(...ranges.map(([lowest]) => lowest));
  const max = Math.max(...ranges.map(([, highest]) => highest));
  return ranges.map((range, hour) => ({
    startDate: `2026-05-${hour === 0 ? 11 : 12}T${String((hour + 23) % 24).padStart(2, '0')}:00:00-03:00`,
    value: (range[0] + range[1]) / 2,
    min: range[0],
    max: range[1],
    isMin: range[0] === min,
    isMax: range[1] === max,
  }));
};

// biome-ignore format: a table
const BEATS = hoursOf([[61, 78], [56, 70], [54, 66], [52, 60], [58, 58], [55, 68], [57, 74], [60, 73]]);
// biome-ignore format: a table
const BREATHS = hoursOf([[15, 19], [14, 17], [12, 15], [13, 13], [13, 16], [15, 20], [14, 18]]);

const HEART = { minHeartRate: 52, maxHeartRate: 78, meanHeartRate: 61, heartRateChartData: BEATS };
const BREATHING = {
  min: 12,
  max: 20,
  mean: 15,
  firstRegisteredDate: '2026-05-11T23:10:00-03:00',
  lastRegisteredDate: '2026-05-12T05:40:00-03:00',
  chartData: BREATHS,
};

function RatedNight() {
  const [rating, setRating] = useState<number>();
  return <BrevanoSleepRatingCard rating={rating} ratingOptions={OPTIONS} onSave={setRating} />;
}

export default function SleepCardsGallery() {
  return (
    <>
      <Example name="Score in each band; none; loading">
        {[42, 65, 75, 92, 0].map((score) => (
          <BrevanoSleepScoreCard key={score} {...SENTENCES} sleepScore={score} />
        ))}
        <BrevanoSleepScoreCard loading />
      </Example>
      <Example name="Legend, with and without REM">
        <BrevanoSleepColorsExplanation haveRemSleep />
        <BrevanoSleepColorsExplanation />
      </Example>
      <Example name="Summary, with and without REM; without a night; loading">
        <BrevanoSleepSummaryCard {...STAGES} haveRemSleep />
        <BrevanoSleepSummaryCard {...STAGES} />
        <BrevanoSleepSummaryCard />
        <BrevanoSleepSummaryCard {...STAGES} loading />
      </Example>
      <Example name="Rating: press to rate; rated; not to be pressed">
        <RatedNight />
        <BrevanoSleepRatingCard rating={3} ratingOptions={OPTIONS} onSave={() => {}} />
        <BrevanoSleepRatingCard ratingOptions={OPTIONS} onSave={() => {}} disabled />
      </Example>
      <Example name="Heart rate; without a night; loading">
        <BrevanoSleepHeartRateCard monitoringEnabled currentDay={HEART} />
        <BrevanoSleepHeartRateCard />
        <BrevanoSleepHeartRateCard currentDay={HEART} loading />
      </Example>
      <Example name="Breathing; a single reading; without a night">
        <BrevanoSleepRespiratoryRateCard
          monitoringEnabled
          currentDay={BREATHING}
          onPressInfoButton={() => {}}
        />
        <BrevanoSleepRespiratoryRateCard
          currentDay={{ min: 14, max: 14, mean: 14, chartData: hoursOf([[14, 14]]) }}
        />
        <BrevanoSleepRespiratoryRateCard monitoringEnabled />
      </Example>
    </>
  );
}
