import { useNavigation } from '@react-navigation/native';
import { BrevanoActivityCardSkeleton } from 'ui-kit';
import { ActivityCard, MainRow, NoActivitiesBanner, useDeleteExercise } from '@/components';
import { Section } from './Section';
import { useLatestExercises } from './useLatestExercises';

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
