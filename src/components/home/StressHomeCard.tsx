/*
 * Passes the mean of the day's stress snapshot to its card, 0 while there is none, without
 * checking here whether the snapshot is another day's.
 */
import { BrevanoStressHomeCard } from 'ui-kit';
import { useStressHistoryContext } from '@/container';
import { useOpenHistory } from './useOpenHistory';

export function StressHomeCard() {
  const snapshot = useStressHistoryContext(({ data }) => data.todayStressData);
  const openHistory = useOpenHistory('StressHistory');
  return (
    <BrevanoStressHomeCard
      averageStress={snapshot?.data.mean ?? 0}
      timestamp={snapshot?.timestamp}
      onPress={openHistory}
    />
  );
}
