/*
 * Lays out the sleep cards in their main states, so that they can be compared by eye: with data,
 * without a night, loading, and with the options that change their look. The cards get fixed data
 * from the constants below, and the heart rates are derived from the breathing sample. Only the
 * first rating card keeps what is saved; the handlers of the others do nothing.
 */
import { useState } from 'react';
import { Example } from '../../gallery/Example';
import { mockDailyRespiratoryRateSleepByRange } from '../SleepRespiratoryRateCharts/sampleRecords';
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

/**
 * They add up to 480 minutes, which gives shares of 25%, 50%, 21% and 4%. The card without REM
 * gets the same minutes, so its three rows add up to 79%.
 */
const STAGES = { deepSleepMinutes: 120, lightSleepMinutes: 240, remSleepMinutes: 100, wakeUpMinutes: 20 };

/**
 * Ids count from 1, so the gallery's `rating={3}` is "Cansado".
 */
const OPTIONS = ['Relaxado', 'Sonolento', 'Cansado'].map((legend, index) => ({ id: index + 1, legend }));

const BREATHING = mockDailyRespiratoryRateSleepByRange;

/**
 * Minimum, maximum and mean are scaled by the same 4 as the slots, so the slots marked `isMin` and
 * `isMax` still agree with the extremes of the night. Hours with a value of 0 have no reading and
 * are dropped; they would otherwise be drawn as a heart rate of 0.
 */
const HEART = {
  minHeartRate: 4 * BREATHING.min,
  maxHeartRate: 4 * BREATHING.max,
  meanHeartRate: 4 * BREATHING.mean,
  heartRateChartData: BREATHING.chartData
    .filter(({ value }) => value > 0)
    .map((slot) => ({ ...slot, min: 4 * slot.min, max: 4 * slot.max })),
};

/**
 * Starts unrated; what the card saves comes back to it as its `rating`, so the change after saving
 * can be seen.
 */
function RatedNight() {
  const [rating, setRating] = useState<number>();
  return <BrevanoSleepRatingCard rating={rating} ratingOptions={OPTIONS} onSave={setRating} />;
}

/**
 * The score is also the key of its card, so the scores must differ. For a single reading of
 * breathing, the slots of 13 are marked as lowest and highest at once, in line with a `min` and
 * `max` of 13; without these marks the chart would have no notes.
 */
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
          currentDay={{
            ...{ min: 13, max: 13, mean: 13 },
            chartData: BREATHING.chartData
              .filter(({ value }) => value === 13)
              .map((slot) => ({ ...slot, isMin: true, isMax: true })),
          }}
        />
        <BrevanoSleepRespiratoryRateCard monitoringEnabled />
      </Example>
    </>
  );
}
