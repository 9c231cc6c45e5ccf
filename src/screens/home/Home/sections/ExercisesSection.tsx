import { useNavigation } from '@react-navigation/native';
import { BrevanoActivityCardSkeleton } from 'ui-kit';
import { ActivityCard, MainRow, NoActivitiesBanner, useDeleteWithUndo } from '@/components';
import { useExerciseContext } from '@/container';
import { startAll } from '@/core/async';
import { actionsOf } from '@/core/store';
import { LATEST_COUNT } from '@/exercise/useExerciseHistory';
import { Section } from './Section';
import { useLatestExercises } from './useLatestExercises';

function useDeleteExercise() {
  const { deleteExercise, getLatestActivity } = useExerciseContext(actionsOf);
  const { deleteWithUndo } = useDeleteWithUndo();
  return (id: string) =>
    deleteWithUndo({
      title: 'Excluindo',
      deletedTitle: 'Excluido com sucesso',
      async remove() {
        await deleteExercise(id);
        startAll([() => getLatestActivity(LATEST_COUNT)]);
      },
    });
}

export function ExercisesSection() {
  const navigation = useNavigation();
  const { latest, hasFailed } = useLatestExercises();
  const deleteExercise = useDeleteExercise();
  const openHistory = () => navigation.navigate('MainTab', { screen: 'ActivityHistory' });
  return (
    <Section title="Últimos exercícios" onSeeAll={latest?.length ? openHistory : undefined}>
      {!latest && !hasFailed && <BrevanoActivityCardSkeleton />}
      {!latest && hasFailed && (
        <NoActivitiesBanner isCurrentPeriod labelCurrentPeriod="Não foi possível carregar seus exercícios." />
      )}
      {latest?.length === 0 && <NoActivitiesBanner isCurrentPeriod />}
      {latest?.map((activity, place) => {
        const { id } = activity;
        return (
          <MainRow key={id ?? place}>
            <ActivityCard
              activity={activity}
              onPress={() =>
                navigation.navigate('ExerciseStack', { screen: 'ActivitySummary', params: { activity } })
              }
              onDelete={id ? () => deleteExercise(id) : undefined}
            />
          </MainRow>
        );
      })}
    </Section>
  );
}
