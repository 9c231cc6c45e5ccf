/*
 * Averages the measurements of the summarised day and shows the result as text, marker and filled
 * bar. There is no staleness check: values of an earlier day stay, and the card is told to show
 * the full date.
 */
import { BrevanoProgressBar } from 'ui-kit';
import { BarMarker, BaseHomeCard, HomeCardBar, HomeCardMean, TitleIcon } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import { useSpo2HistoryContext } from '@/container';
import { roundedMean } from './roundedMean';
import { useOpenHistory } from './useOpenHistory';

/** Shows the latest day that has measurements, which need not be today. */
export function Spo2HomeCard() {
  const snapshot = useSpo2HistoryContext(({ data }) => data.dailySummary);
  // Values of 96, 97 and 97 have the mean 96.67 and give 97; no data gives 0. The marker takes 97
  // as it is, while the progress bar gets the fraction 0.97.
  const percent = roundedMean(snapshot?.data?.spo2Data?.map(({ spo2Value }) => spo2Value));
  const openHistory = useOpenHistory('Spo2History');
  return (
    <BaseHomeCard
      title="Oxigenação no sangue"
      titleIcon={<TitleIcon source={general.o2} />}
      titleColor="oxigenation"
      timestamp={snapshot?.timestamp}
      showFullDate
      summary={`média de ${percent}%`}
      onPress={openHistory}
    >
      <HomeCardMean value={`${percent}%`} unit="/100%" gap={8} />
      <HomeCardBar>
        <BarMarker position={percent} />
        <BrevanoProgressBar
          backgroundBarColor="greyTextLabel"
          internalBars={[{ barColor: 'oxigenation', percentage: percent / 100 }]}
        />
      </HomeCardBar>
    </BaseHomeCard>
  );
}
