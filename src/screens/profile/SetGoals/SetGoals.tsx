/*
 * Lets the user edit his daily goals and saves them as he leaves. Edits are kept apart from the
 * goals held by the app and laid over them for display, so a goal he hasn't touched still follows
 * the held one.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { GoalCards, SettingsScreen, useCloseScreen, useGoals, useSaveOnLeaving } from '@/components';
import { hasChanges, withEdit } from '@/components/saving/hasChanges';
import { useMovementReminderContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { Goals } from '@/stores/useUserGoals';

const STEPS_RANGE = { start: 100, end: 99999, step: 10 };

/** The user's daily goals, on whichever watch he wears. */
export function SetGoals() {
  const held = useGoals();
  const [edited, setEdited] = useState<Partial<Goals>>({});
  const { saveGoals } = useMovementReminderContext(actionsOf);
  const closeScreen = useCloseScreen();

  const leave = useSaveOnLeaving({
    staysOpen: true,
    // Undefined means that there is nothing to save.
    getChanges: () => (hasChanges(edited, held) ? edited : undefined),
    save(goals) {
      // The screen is closed here, before the goals are sent, so the user doesn't wait for the
      // answer.
      closeScreen();
      return saveGoals(goals);
    },
  });

  return (
    <SettingsScreen
      title="Definir objetivos"
      text="Para visualizar o atingimento dos seus objetivos diários no seu relógio e no aplicativo, basta configurar os objetivos de calorias, passos e distância."
      onLeave={leave}
    >
      <View>
        <GoalCards
          goals={{ ...held, ...edited }}
          stepsRange={STEPS_RANGE}
          onChange={(change) => setEdited(withEdit(edited, change, held))}
        />
      </View>
    </SettingsScreen>
  );
}
