/*
 * Shows the calorie history in a day tab and a week tab, or in the week tab alone for watches that
 * lack hourly calories. HistoryScreen is given one load action per tab and renders CaloriesBlocks
 * with the unit, the loading flag and the record. The blocks are the same for both units down to
 * the last card: a day is compared with the day before, a week is told by its mean. Figures fall
 * back to 0 while there is no record.
 */
import { ComparisonCard, HighlightTile, ValueBlock, WeeklyMeanCard } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import { MainRow } from '@/components';
import { useCalorieHistoryContext } from '@/container';
import type { CalorieByRange } from '@/core/backend/Calorie';
import { actionsOf } from '@/core/store';
import { useTrait } from '@/watch/useTrait';
import { ChartBlock, SectionTitle, Tiles } from '../shared/blocks';
import { HistoryScreen, type PeriodProps } from '../shared/HistoryScreen';
import { CaloriesChart, type CaloriesUnit } from './CaloriesChart';

const COLOR = 'secondaryColor';

export function CaloriesHistory() {
  const actions = useCalorieHistoryContext(actionsOf);
  // When false, the spread below adds no day key to loads, so the screen has just the weekly
  // history to offer.
  const hasHours = !useTrait('lacksHourlyCalories');
  return (
    <HistoryScreen
      title="Calorias"
      backgroundColor="secondaryColorDark"
      buttonBackgroundColor={COLOR}
      loads={{ ...(hasHours && { day: actions.getDailyHistory }), week: actions.getWeeklyHistory }}
      Blocks={CaloriesBlocks}
    />
  );
}

function CaloriesBlocks({ unit, loading, record }: PeriodProps<CalorieByRange, CaloriesUnit>) {
  const isDay = unit === 'day';
  // The defaults let the cards render before a record exists. The chart gets the record itself,
  // since it has its own fallback for the scale.
  const { totalCalories = 0, minCalories = 0, maxCalories = 0 } = record ?? {};
  return (
    <>
      <ChartBlock
        loading={loading}
        color={COLOR}
        card={
          <ValueBlock
            title="Total de calorias"
            loading={loading}
            figure={{ value: totalCalories, unit: `kcal ${isDay ? 'diário' : 'semanal'}` }}
          />
        }
      >
        <CaloriesChart unit={unit} loading={loading} record={record} />
      </ChartBlock>
      <SectionTitle loading={loading}>{isDay ? 'Destaques do dia' : 'Destaques da semana'}</SectionTitle>
      <Tiles>
        <CaloriesTile loading={loading} title="Mín. de calorias" calories={minCalories} />
        <CaloriesTile loading={loading} title="Máx. de calorias" calories={maxCalories} />
      </Tiles>
      <MainRow>
        {isDay ? (
          <DayComparison loading={loading} day={record} />
        ) : (
          <WeekMean loading={loading} week={record} />
        )}
      </MainRow>
    </>
  );
}

const CaloriesTile = ({ calories, ...tile }: { loading: boolean; title: string; calories: number }) => (
  <HighlightTile
    {...tile}
    color={COLOR}
    icon={general.calorieIcon}
    figure={{ value: calories, unit: 'kcal' }}
  />
);

/**
 * Compares the total of the day with the previous period's total that comes in the same record, so
 * no second load is needed. Either one counts as 0 when missing.
 */
const DayComparison = ({ loading, day }: { loading: boolean; day?: CalorieByRange }) => (
  <ComparisonCard
    loading={loading}
    color={COLOR}
    current={day?.totalCalories ?? 0}
    previous={day?.previousPeriodTotalCalories ?? 0}
    figureOf={(calories) => ({ value: calories, unit: 'kcal' })}
    labelCurrentPeriodSmallerThanPreviousPeriod="Até o momento você gastou menos calorias do que ontem."
    labelCurrentPeriodGreaterThanPreviousPeriod="Você gastou mais calorias do que ontem."
    labelCurrentPeriodEqualToPreviousPeriod="Você gastou a mesma quantidade de calorias que ontem."
    labelCurrentPeriodBar="Hoje"
    labelPreviousPeriodBar="Ontem"
  />
);

/**
 * Serves both the sentence and the card's own figures, so that the two round alike: 412.6 reads as
 * 413 in both.
 */
const inWhole = (calories: number) => String(Math.round(calories));

/**
 * Tells the week by its mean. Fewer than two entries in chartData count as too little data. With
 * meanCalories 412.6 and a total of 2888 the sentence says 413 and the card gets 412.6; with a
 * total of 0 or none the card's mean is 0.
 */
function WeekMean({ loading, week }: { loading: boolean; week?: CalorieByRange }) {
  // The || also turns NaN into 0, which ?? would let through into the sentence.
  const mean = week?.meanCalories || 0;
  const days = week?.chartData.map(({ value }) => value) ?? [];
  return (
    <WeeklyMeanCard
      loading={loading}
      sentence={`Nos últimos 7 dias, você teve uma média de gasto de ${inWhole(mean)} kcal.`}
      lacksData={days.length < 2}
      days={days}
      mean={week?.totalCalories ? mean : 0}
      caption="Média de calorias"
      format={inWhole}
      unit="kcal"
      color={COLOR}
    />
  );
}
