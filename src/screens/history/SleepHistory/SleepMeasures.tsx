/*
 * Draws the breathing and heart rate cards for a stretch of sleep. The unit decides the path: a
 * single day hands its record to the cards that show one night, while a week or month hands over
 * only the mean, with a sentence naming the period. The breathing row depends on hasBreathing, the
 * heart rate row doesn't. The info button on the breathing card and the modal at the end share one
 * piece of state.
 */
import { useState } from 'react';
import {
  BrevanoSleepAverageBpmCard,
  BrevanoSleepAverageRespiratoryRateCard,
  BrevanoSleepHeartRateCard,
  BrevanoSleepRespiratoryRateCard,
} from 'ui-kit';
import { MainRow, RespiratoryRateInfoModal } from '@/components';
import { useHeartRateMonitoringContext, useSleepRespiratoryRateContext } from '@/container';
import type { SleepPeriod } from './periods';

/** What else the watch measures in the sleep: of one night its course, of several their mean. */
export function SleepMeasures({
  unit,
  loading,
  record,
  hasBreathing,
}: SleepPeriod & { hasBreathing: boolean }) {
  // Set by the breathing card's info button and cleared by the modal's closeCallback.
  const [isExplained, setIsExplained] = useState(false);
  // Built even when hasBreathing is false, because the hook inside has to run on every render to
  // keep React's order of hooks.
  const breathing = {
    loading,
    monitoringEnabled: useSleepRespiratoryRateContext(({ data }) => data.respiratoryRateMonitoring.enabled),
    onPressInfoButton: () => setIsExplained(true),
  };
  const heartRate = {
    loading,
    monitoringEnabled: useHeartRateMonitoringContext(({ data }) => data.monitoringEnabled),
  };
  // Undefined while there is no record; the mean card then gets 0 for breathing, whereas the heart
  // rate card gets undefined.
  const breathingRecord = record?.respiratoryRateMonitorsByRangeModel;
  // For a day this also yields 'Neste mês', which does no harm since only the week and month
  // branches read it.
  const time = unit === 'week' ? 'Nesta semana' : 'Neste mês';
  return (
    <>
      {hasBreathing && (
        <MainRow>
          {unit === 'day' ? (
            <BrevanoSleepRespiratoryRateCard {...breathing} currentDay={breathingRecord} />
          ) : (
            <BrevanoSleepAverageRespiratoryRateCard
              {...breathing}
              averageRespiratoryRate={breathingRecord?.mean ?? 0}
              descriptionLabel={`${time} sua média de frequência respiratória durante o sono foi de:`}
            />
          )}
        </MainRow>
      )}
      <MainRow spacing="big">
        {unit === 'day' ? (
          <BrevanoSleepHeartRateCard {...heartRate} currentDay={record} />
        ) : (
          <BrevanoSleepAverageBpmCard
            {...heartRate}
            avaregeBpm={record?.meanHeartRate}
            descriptionLabel={`${time} sua média de batimentos durante o sono foi de:`}
          />
        )}
      </MainRow>
      <RespiratoryRateInfoModal
        informationMode="partial"
        isVisible={isExplained}
        closeCallback={() => setIsExplained(false)}
      />
    </>
  );
}
