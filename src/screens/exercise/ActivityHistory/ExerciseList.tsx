import { memo, useEffect, useMemo, useState } from 'react';
import { BrevanoActivityCardSkeleton } from 'ui-kit';
import { ExerciseCards, type ExerciseCardsProps, MainRow } from '@/components';
import type { AppActivity } from '@/exercise/AppActivity';

/** So many cards fill a screen. */
const GROUP_SIZE = 10;
/** Long enough for a touch to be heard in between. */
const PAUSE = 30;

const Group = memo(ExerciseCards);

/** The newest first; those whose start isn't known come last. */
const byStart = ({ startDate: one }: AppActivity, { startDate: other }: AppActivity) =>
  (other ? Date.parse(other) : 0) - (one ? Date.parse(one) : 0);

function inGroups(exercises: readonly AppActivity[]) {
  const sorted = [...exercises].sort(byStart);
  return Array.from({ length: Math.ceil(sorted.length / GROUP_SIZE) }, (_, place) =>
    sorted.slice(place * GROUP_SIZE, (place + 1) * GROUP_SIZE),
  );
}

/** A month may have hundreds: they are drawn a screen at a time, or all together would hold the app up. */
export function ExerciseList({ exercises, open, deleteExercise }: ExerciseCardsProps) {
  const [groupCount, setGroupCount] = useState(1);
  // The compiler wouldn't keep them: it takes `slice` for something that may change them.
  const groups = useMemo(() => inGroups(exercises), [exercises]);
  const areMissing = groupCount < groups.length;

  useEffect(() => {
    if (!areMissing) return;
    const timer = setInterval(() => setGroupCount((count) => count + 1), PAUSE);
    return () => clearInterval(timer);
  }, [areMissing]);

  return groups
    .slice(0, groupCount)
    .map((group, place) => (
      <Group key={String(place)} exercises={group} open={open} deleteExercise={deleteExercise} />
    ));
}

export const LoadingExercises = () =>
  [1, 2, 3, 4].map((place) => (
    <MainRow key={place}>
      <BrevanoActivityCardSkeleton />
    </MainRow>
  ));
