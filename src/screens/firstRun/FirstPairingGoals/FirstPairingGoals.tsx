import { useEffect, useState } from 'react';
import { GoalCards, useBlockBackButtonOnFocus, useGoals, useGoHome } from '@/components';
import { useFirstTimeSettingsContext, useSyncHandlerContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { Goals } from '@/stores/useUserGoals';
import { useIsConnected } from '@/watch/useIsConnected';
import { SettingsStep } from '../shared/SettingsStep';

const STEPS_RANGE = { start: 0, end: 99999, step: 10 };

/** Hands over only the goals that the user has set here: the others may be defaults in the place of his own. */
export function FirstPairingGoals() {
  const { setFirstTimeGoalsSettingsData, resetStore } = useFirstTimeSettingsContext(actionsOf);
  const { startSync } = useSyncHandlerContext(actionsOf);
  const isConnected = useIsConnected();
  const goHome = useGoHome();
  const held = useGoals();
  const [changes, setChanges] = useState<Partial<Goals>>();

  // The first step: what was collected for the last watch would undo all that the user has changed since.
  useEffect(() => resetStore(), [resetStore]);
  // No screen of the pairing is left to go back to. A connected watch has missed its moment to sync by itself.
  useBlockBackButtonOnFocus(() => {
    goHome();
    if (isConnected) startSync();
  });

  return (
    <SettingsStep
      step={1}
      title="Configurar seus objetivos"
      explanation="Para visualizar o atingimento dos seus objetivos diários no seu relógio e no aplicativo, basta configurar os objetivos de calorias, passos e distância."
      onConfirm={() => setFirstTimeGoalsSettingsData(changes)}
    >
      <GoalCards
        goals={{ ...held, ...changes }}
        stepsRange={STEPS_RANGE}
        onChange={(change) => setChanges({ ...changes, ...change })}
      />
    </SettingsStep>
  );
}
