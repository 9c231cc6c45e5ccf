/*
 * Shows today's total calories on a home card that opens their history when pressed. The same
 * number feeds the visible figure and the card's summary, so the two can't differ.
 */
import { BaseHomeCard, HomeCardContent, HomeCardFigure, TitleIcon } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import { useCalorieHistoryContext } from '@/container';
import { useOpenHistory } from './useOpenHistory';

export function CaloriesHomeCard() {
  const snapshot = useCalorieHistoryContext(({ data }) => data.todayCalorieData);
  // Without a snapshot the card shows 0 kcal and has no timestamp.
  const calories = snapshot?.data.totalCalories ?? 0;
  const openHistory = useOpenHistory('CaloriesHistory');
  return (
    <BaseHomeCard
      title="Calorias totais"
      titleIcon={<TitleIcon source={general.calorieIcon} size={22} />}
      titleColor="secondaryColor"
      timestamp={snapshot?.timestamp}
      showFullDate
      summary={`${calories} kcal`}
      onPress={openHistory}
    >
      <HomeCardContent>
        <HomeCardFigure value={calories} unit="kcal" gap={4} />
      </HomeCardContent>
    </BaseHomeCard>
  );
}
