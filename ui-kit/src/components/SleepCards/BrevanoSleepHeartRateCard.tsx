/*
 * Hands one night's heart rates to a chart inside the card that the night cards share. What the
 * card needs to know of its state passes through unchanged; this component adds the texts, the
 * colour and whether there is data.
 */
import { NightCard, type NightCardState } from './NightCard';
import { NightChart, type NightSlot } from './NightChart';

type Night = {
  minHeartRate: number;
  maxHeartRate: number;
  meanHeartRate: number;
  heartRateChartData: readonly NightSlot[];
};

/**
 * A night that is missing, null or without slots counts as lacking data; the chart then gets no
 * slots and zeros for its figures.
 */
type BrevanoSleepHeartRateCardProps = NightCardState & { currentDay?: Night | null };

/** How fast the heart beat through one night. */
export const BrevanoSleepHeartRateCard = ({ currentDay, ...state }: BrevanoSleepHeartRateCardProps) => (
  <NightCard
    {...state}
    testID="brevano-sleep-heart-rate-card"
    sentence="Sua frequência cardíaca enquanto você dormia."
    measure="batimentos"
    lacksData={!currentDay?.heartRateChartData.length}
    loaderColor="heartRate"
  >
    <NightChart
      name="Batimentos durante o sono"
      slots={currentDay?.heartRateChartData ?? []}
      min={currentDay?.minHeartRate || 0}
      max={currentDay?.maxHeartRate || 0}
      mean={currentDay?.meanHeartRate || 0}
      color="heartRate"
      size="h3"
    />
  </NightCard>
);
