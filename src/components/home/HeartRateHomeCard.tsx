/*
 * Gives the heart rate card the mean of the day's snapshot, 0 while there is none, and the chart's
 * buckets, both from one store. Makes no staleness check of its own.
 */
import { BrevanoHeartRateHomeCard } from 'ui-kit';
import { useHeartRateHistoryContext } from '@/container';
import { useOpenHistory } from './useOpenHistory';

export function HeartRateHomeCard() {
  const snapshot = useHeartRateHistoryContext(({ data }) => data.todayHeartRateData);
  const buckets = useHeartRateHistoryContext(({ data }) => data.today12HoursData);
  const openHistory = useOpenHistory('HeartRateHistory');
  return (
    <BrevanoHeartRateHomeCard
      todayMean={snapshot?.data.mean ?? 0}
      today12HoursData={buckets}
      timestamp={snapshot?.timestamp}
      onPress={openHistory}
    />
  );
}
