import { BrevanoActivityMonitorHomeCard } from 'ui-kit';
import { useActivityMonitorHistoryContext, useMovementReminderContext, useUserContext } from '@/container';
import { separateMinutesIntoHourMinutes } from '@/core/time';
import { useOpenHistory } from './useOpenHistory';

export function ActivityMonitorHomeCard() {
  const snapshot = useActivityMonitorHistoryContext(({ data }) => data.todayActivityMonitorData);
  const caloriesGoal = useUserContext(({ data }) => data.caloriesGoal);
  const exerciseTimeGoal = useUserContext(({ data }) => data.exerciseTimeGoal);
  const movementTimeGoal = useMovementReminderContext(({ data }) => data.movementReminder.movementTimeGoal);
  const exerciseTime = snapshot?.data.totalExerciseTime ?? 0;
  const { hours, minutes } = separateMinutesIntoHourMinutes(exerciseTime);
  const openHistory = useOpenHistory('ActivityMonitorHistory');
  return (
    <BrevanoActivityMonitorHomeCard
      totalCalories={snapshot?.data.totalCalories ?? 0}
      caloriesGoal={caloriesGoal}
      totalExerciseTime={exerciseTime}
      totalExerciseHours={hours}
      totalExerciseMinutes={minutes}
      exerciseTimeGoal={exerciseTimeGoal}
      totalMovementTime={snapshot?.data.totalMovementTime ?? 0}
      movementTimeGoal={movementTimeGoal}
      timestamp={snapshot?.timestamp}
      onPress={openHistory}
    />
  );
}
