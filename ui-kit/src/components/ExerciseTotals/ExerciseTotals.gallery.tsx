/*
 * Shows the three components with fixed sample data, each with figures and while loading; the two
 * summaries also get large amounts to try their widths.
 */
import { dayjs } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoMonthlyActivityChart } from './BrevanoMonthlyActivityChart';
import { BrevanoMonthSummary } from './BrevanoMonthSummary';
import { BrevanoPeriodSummary } from './BrevanoPeriodSummary';

const MONTH = dayjs('2026-05-01');

/**
 * Every third day has calories and a duration, and only the odd ones among these have a distance:
 * index 3 gives 239 kcal, 2550 seconds and 5100 metres. Index 13 has 3300 seconds and nothing
 * else, the case of a day that can be picked but gets no tooltip.
 */
const DAYS = Array.from({ length: 31 }, (_, index) => {
  const rides = index % 3 === 0 ? 1 : 0;
  return {
    date: MONTH.add(index, 'day'),
    calories: rides * (200 + 13 * index),
    duration: (rides || Number(index === 13)) * (1800 + 250 * (index % 7)),
    distance: rides * (index % 2) * (3000 + 700 * index),
  };
});

const SUMS = { calories: 4312, secondsDuration: 35990, distance: 72480 };

const WEEK = {
  totalActivities: 5,
  totalDurationSeconds: 18125,
  averageDurationSeconds: 3625,
  totalCalories: 2310,
  averageCalories: 462,
  totalDistance: 42.195,
  averageDistance: 14.065,
};

/**
 * Only the totals grow; the means stay those of the week. The duration reads as 116 hours.
 */
const TRAINING_CAMP = { ...WEEK, totalDurationSeconds: 417725, totalCalories: 25310, totalDistance: 1042.2 };

export default function ExerciseTotalsGallery() {
  return (
    <>
      <Example name="Month: its sums">
        <BrevanoMonthSummary {...SUMS} />
        <BrevanoMonthSummary calories={24312} secondsDuration={435990} distance={1072480} />
        <BrevanoMonthSummary {...SUMS} loading />
      </Example>
      <Example name="Month: its days">
        <BrevanoMonthlyActivityChart monthStartDate={MONTH} monthActivities={DAYS} />
        <BrevanoMonthlyActivityChart monthStartDate={MONTH} loading />
      </Example>
      <Example name="Week: sums and means">
        <BrevanoPeriodSummary {...WEEK} />
        <BrevanoPeriodSummary {...TRAINING_CAMP} />
        <BrevanoPeriodSummary {...WEEK} loading />
      </Example>
    </>
  );
}
