/*
 * Shows the pedometer snapshot, whose data is the step count itself and not an object, against the
 * user's goal. Steps of another day count as 0, but their time is still passed on.
 */
import { BrevanoStepsHomeCard } from 'ui-kit';
import { useUserContext, useWatchInfoContext } from '@/container';
import { useIsStale } from './useIsStale';
import { useOpenHistory } from './useOpenHistory';

export function StepsHomeCard() {
  const snapshot = useWatchInfoContext(({ data }) => data.pedometerData);
  const goal = useUserContext(({ data }) => data.todayStepGoal);
  const isStale = useIsStale(snapshot);
  const openHistory = useOpenHistory('PedometerHistory');
  return (
    <BrevanoStepsHomeCard
      steps={isStale ? 0 : (snapshot?.data ?? 0)}
      todayStepGoal={goal}
      timestamp={snapshot?.timestamp}
      onPress={openHistory}
    />
  );
}
