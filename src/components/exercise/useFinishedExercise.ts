import { useState } from 'react';
import { useExerciseContext } from '@/container';
import { actionsOf } from '@/core/store';

/** The exercise that a screen has followed, once that is over: by then the watch may have begun another. */
export function useFinishedExercise() {
  const { getExerciseNumber } = useExerciseContext(actionsOf);
  const [ownNumber] = useState(getExerciseNumber);
  const finished = useExerciseContext(({ data }) => data.finished);
  const [own, setOwn] = useState<typeof finished>();
  // It may be over before its upload, and is told again with the backend's id.
  const isOwn = finished && (own ? finished.number === own.number : finished.number >= ownNumber);
  if (isOwn && finished !== own) setOwn(finished);
  return own?.exercise;
}
