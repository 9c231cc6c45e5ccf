/*
 * Fetches the possible efforts once, shows the card as soon as they are there and the screen is in
 * view, and sends the user's choice to the exercise context.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { BrevanoEffortCard } from 'ui-kit';
import { useExerciseContext } from '@/container';
import type { EffortOption } from '@/core/backend/Activity';
import { actionsOf } from '@/core/store';
import { useIsInView } from './useIsInView';

type ActivityEffortProps = { id: string; effort: number | null };

/** How hard the exercise was. Who hasn't said so is asked at once. */
export function ActivityEffort({ id, effort }: ActivityEffortProps) {
  const { getExerciseEffortOptions, updateExerciseEffort } = useExerciseContext(actionsOf);
  const [options, setOptions] = useState<EffortOption[]>([]);
  const isInView = useIsInView();
  // Stays true once set, so the card doesn't vanish when the screen later goes out of view.
  const [isShown, setIsShown] = useState(false);
  // The question about the effort opens with its card.
  if (!isShown && isInView && options.length > 0) setIsShown(true);

  // A failed request is swallowed: the options stay empty, and without them no card appears.
  const load = useEffectEvent(() => getExerciseEffortOptions().then(setOptions, () => {}));
  useEffect(() => void load(), []);

  return (
    isShown && (
      <BrevanoEffortCard
        effort={effort}
        effortOptions={options.map(({ type, label }) => ({ id: type, legend: label }))}
        isModalVisible={effort === null}
        onSave={(chosen) => void updateExerciseEffort(id, chosen).catch(() => {})}
      />
    )
  );
}
