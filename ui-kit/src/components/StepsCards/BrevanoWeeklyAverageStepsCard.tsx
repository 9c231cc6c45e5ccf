/*
 * Turns a week's record into the props of WeeklyMeanCard: the daily values, the mean, the sentence
 * and the brand's colour and caption size. The mean is taken as given, not worked out from the
 * days.
 */
import { APP, useBrevanoAppContext } from '../../base';
import { WeeklyMeanCard } from '../../health/cards/WeeklyMeanCard';
import { formatNumberBr } from '../../health/formatNumberBr';

type BrevanoWeeklyAverageStepsCardProps = {
  currentWeek?: { meanSteps: number; pedometerChartData: readonly { value: number }[] } | null;
  loading?: boolean;
};

const LAYOUT = { frame: { width: 310, right: 0 }, x: [-5.5, 7.5] } as const;

export function BrevanoWeeklyAverageStepsCard({ currentWeek, loading }: BrevanoWeeklyAverageStepsCardProps) {
  const isOrvalen = useBrevanoAppContext() === APP.ORVALEN;
  const color = isOrvalen ? 'primaryColor' : 'steps1';
  // Without a week this is an empty list and the mean below is 0, so the card still gets valid
  // props.
  const days = currentWeek?.pedometerChartData.map(({ value }) => value) ?? [];
  const mean = currentWeek?.meanSteps || 0;
  // Data is lacking with fewer than two days above zero: 0 and 4200 count as one day, so they
  // don't suffice.
  return (
    <WeeklyMeanCard
      loading={loading}
      sentence={`Nos últimos 7 dias, você teve uma média de ${formatNumberBr(mean)} passos.`}
      lacksData={days.filter((steps) => steps > 0).length < 2}
      days={days}
      mean={mean}
      caption="Média de passos"
      captionSize={isOrvalen ? 'text3' : 'h4'}
      format={formatNumberBr}
      unit="passos"
      color={color}
      loaderColor={color}
      layout={LAYOUT}
    />
  );
}
