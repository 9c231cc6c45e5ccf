import { FlatList } from 'react-native';
import { BrevanoActivityCardSkeleton } from 'ui-kit';
import { ExerciseCards, type ExerciseCardsProps, MainRow } from '@/components';
import type { AppActivity } from '@/exercise/AppActivity';

/** The newest first; those whose start isn't known come last. */
const byStart = ({ startDate: one }: AppActivity, { startDate: other }: AppActivity) =>
  (other ? Date.parse(other) : 0) - (one ? Date.parse(one) : 0);

/** A month may have hundreds: only what is seen of them is drawn, as the history's own list scrolls. */
export const ExerciseList = ({ exercises, ...actions }: ExerciseCardsProps) => (
  <FlatList
    data={[...exercises].sort(byStart)}
    keyExtractor={({ id, startDate }) => id ?? String(startDate)}
    renderItem={({ item }) => <ExerciseCards exercises={[item]} {...actions} />}
    windowSize={5}
    scrollEnabled={false}
  />
);

export const LoadingExercises = () =>
  [1, 2, 3, 4].map((place) => (
    <MainRow key={place}>
      <BrevanoActivityCardSkeleton />
    </MainRow>
  ));
