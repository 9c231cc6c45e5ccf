/*
 * Shows the mean breathing rate of a night as a figure, in the summary and on the arrow bar, from
 * one rounded number. The readings are part of the sleep snapshot, so this card goes stale
 * together with the sleep card.
 */
import { BrevanoRespirationRateArrowBar } from 'ui-kit';
import { BaseHomeCard, HomeCardBar, HomeCardMean, TitleIcon } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import { useWatchInfoContext } from '@/container';
import { roundedMean } from './roundedMean';
import { useIsStale } from './useIsStale';
import { useOpenHistory } from './useOpenHistory';

export function SleepRespiratoryRateHomeCard() {
  const snapshot = useWatchInfoContext(({ data }) => data.sleepData);
  const night = useIsStale(snapshot) ? undefined : snapshot?.data;
  // Readings of 14 and 15 have the mean 14.5, which rounds to 15. A stale or missing night gives
  // undefined, which roundedMean takes as an empty list and answers with 0.
  const rate = roundedMean(night?.respiratoryRateItems?.map(({ value }) => value));
  const openHistory = useOpenHistory('SleepRespiratoryRateHistory');
  return (
    <BaseHomeCard
      title="Frequência respiratória"
      titleIcon={<TitleIcon source={general.respiratoryRate} />}
      titleColor="sleepRespirationRate1"
      timestamp={snapshot?.timestamp}
      summary={`média de ${rate} respirações por minuto`}
      onPress={openHistory}
    >
      <HomeCardMean value={rate} unit="Respirações/min" gap={6} />
      <HomeCardBar>
        <BrevanoRespirationRateArrowBar respiratoryRate={rate} />
      </HomeCardBar>
    </BaseHomeCard>
  );
}
