/*
 * Feeds the home card for daily activity from today's snapshot and the user's goals. Until there
 * is a snapshot the totals are 0 and the timestamp is undefined, so the card can be drawn from the
 * start.
 */
import { BrevanoActivityMonitorHomeCard } from 'ui-kit';
import { useActivityMonitorHistoryContext } from '@/container';
import { separateMinutesIntoHourMinutes } from '@/core/time';
import { useActivityGoals } from './useActivityGoals';
import { useOpenHistory } from './useOpenHistory';

export function ActivityMonitorHomeCard() {
  const snapshot = useActivityMonitorHistoryContext(({ data }) => data.todayActivityMonitorData);
  const goals = useActivityGoals();
  const exerciseTime = snapshot?.data.totalExerciseTime ?? 0;
  // The card takes the time both whole and split: 75 minutes go in as 75 and as 1 hour and 15
  // minutes.
  const { hours, minutes } = separateMinutesIntoHourMinutes(exerciseTime);
  const openHistory = useOpenHistory('ActivityMonitorHistory');
  return (
    <BrevanoActivityMonitorHomeCard
      {...goals}
      totalCalories={snapshot?.data.totalCalories ?? 0}
      totalExerciseTime={exerciseTime}
      totalExerciseHours={hours}
      totalExerciseMinutes={minutes}
      totalMovementTime={snapshot?.data.totalMovementTime ?? 0}
      timestamp={snapshot?.timestamp}
      onPress={openHistory}
    />
  );
}
