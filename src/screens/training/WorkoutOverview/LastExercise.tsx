/*
 * Fetches an exercise by its id and shows it as a card that can be opened or deleted. State holds
 * null until an exercise arrives, and null draws nothing, not even the section's title. Loading, a
 * failed request, an empty answer and a deletion therefore look the same.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityCard, useDeleteExercise } from '@/components';
import { GENERAL_MESSAGES } from '@/components/messages';
import { useExerciseContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { AppActivity } from '@/exercise/AppActivity';
import { Section } from '@/screens/exercise/shared/Section';

/** The last exercise that was done with a video, if the account still holds it. */
export function LastExercise({ id }: { id: string }) {
  const navigation = useNavigation();
  const { getActivityById } = useExerciseContext(actionsOf);
  const deleteExercise = useDeleteExercise();
  const [exercise, setExercise] = useState<AppActivity | null>(null);

  // Runs again for another id. The flag belongs to one run, so a late answer for the old id can't
  // replace the newer exercise.
  useEffect(() => {
    let isWanted = true;
    getActivityById(id).then(
      (answer) => isWanted && setExercise(answer ?? null),
      () => {},
    );
    // Called before the next run and on unmounting; from then on the answer of this run is
    // ignored.
    return () => {
      isWanted = false;
    };
  }, [getActivityById, id]);

  if (!exercise) return null;
  return (
    <Section title="Último exercício realizado">
      <ActivityCard
        activity={exercise}
        onPress={() =>
          navigation.navigate('ExerciseStack', { screen: 'ActivitySummary', params: { activity: exercise } })
        }
        onDelete={() =>
          deleteExercise(id, {
            deletedTitle: GENERAL_MESSAGES.deletedSuccessfully,
            // Takes the card away at once, without asking for the exercise again.
            onDeleted: () => setExercise(null),
          })
        }
      />
    </Section>
  );
}
