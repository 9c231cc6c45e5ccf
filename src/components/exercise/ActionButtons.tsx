import { useExerciseContext } from '@/container';
import { actionsOf } from '@/core/store';
import { ActivityActionButtons } from './ActivityActionButtons';
import { usePausing } from './usePausing';

type ActionButtonsProps = {
  stopAndSaveData: () => void;
  /** A watch that is away hears no pause, without which there is no button to end the exercise. */
  isWatchAway?: boolean;
  disabled?: boolean;
};

/** Pauses, resumes and ends the exercise on the watch, and follows what is pressed there. */
export function ActionButtons({
  stopAndSaveData,
  isWatchAway = false,
  disabled = false,
}: ActionButtonsProps) {
  const activityState = useExerciseContext(({ data }) => data.activityState);
  const { pauseActivity, resumeActivity } = useExerciseContext(actionsOf);
  const pausing = usePausing(activityState, pauseActivity, resumeActivity);
  return (
    <ActivityActionButtons
      {...pausing}
      activityPaused={isWatchAway || pausing.activityPaused}
      stopAndSaveData={stopAndSaveData}
      disabled={disabled}
    />
  );
}
