/*
 * Chooses what to show from the list and the failure flag: a skeleton while there is neither, a
 * failure notice when there is no list, an invitation for an empty list, and cards otherwise. A
 * list that is already there wins over a failure, so a failed request doesn't take the cards away.
 */
import { useNavigation } from '@react-navigation/native';
import { BrevanoActivityCardSkeleton } from 'ui-kit';
import { ExerciseCards, ExercisesMissing, NoActivitiesBanner, useDeleteExercise } from '@/components';
import { Section } from './Section';
import { useLatestExercises } from './useLatestExercises';

export function ExercisesSection() {
  const navigation = useNavigation();
  const { latest, hasFailed } = useLatestExercises();
  const deleteExercise = useDeleteExercise();
  const openHistory = () => navigation.navigate('MainTab', { screen: 'ActivityHistory' });
  // A list that is unknown and one that is empty both give no handler, so the button to the
  // history needs at least one exercise.
  return (
    <Section title="Últimos exercícios" onSeeAll={latest?.length ? openHistory : undefined}>
      {!latest && !hasFailed && <BrevanoActivityCardSkeleton />}
      {!latest && hasFailed && <ExercisesMissing />}
      {latest?.length === 0 && <NoActivitiesBanner isCurrentPeriod />}
      {latest && (
        <ExerciseCards
          exercises={latest}
          open={(activity) =>
            navigation.navigate('ExerciseStack', { screen: 'ActivitySummary', params: { activity } })
          }
          deleteExercise={deleteExercise}
        />
      )}
    </Section>
  );
}
