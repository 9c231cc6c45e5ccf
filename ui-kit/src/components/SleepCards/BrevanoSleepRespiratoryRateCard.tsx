/*
 * Charts one night's breathing rates inside the card that the night cards share. Slots without a
 * measurement are dropped first, and what remains decides both what is drawn and whether the card
 * says that it lacks data. The info button follows the sentence only if there is a handler for it.
 */
import { InfoButton } from '../../health/cards/InfoButton';
import { NightCard, type NightCardState } from './NightCard';
import { NightChart, type NightSlot } from './NightChart';

type Night = {
  min: number;
  max: number;
  mean: number;
  /**
   * Missing or empty dates reach the chart as undefined.
   */
  firstRegisteredDate?: string;
  lastRegisteredDate?: string;
  chartData: readonly (NightSlot & { value: number })[];
};

type BrevanoSleepRespiratoryRateCardProps = NightCardState & {
  currentDay?: Night | null;
  onPressInfoButton?: () => void;
};

/** How fast its sleeper breathed through one night. */
export function BrevanoSleepRespiratoryRateCard({
  currentDay,
  onPressInfoButton,
  ...state
}: BrevanoSleepRespiratoryRateCardProps) {
  // A value of 0 means nothing was measured: of 0, 14, 0 and 16 two slots remain, and a night of
  // zeros alone lacks data like a missing one.
  const measured = currentDay?.chartData.filter(({ value }) => value > 0) ?? [];
  return (
    <NightCard
      {...state}
      testID="brevano-sleep-respiratory-rate-card"
      sentence={
        <>
          Sua frequência respiratória enquanto você dormia.
          {onPressInfoButton && <InfoButton about="frequência respiratória" onPress={onPressInfoButton} />}
        </>
      }
      measure="respiração"
      lacksData={measured.length === 0}
      loaderColor="primaryColor"
    >
      <NightChart
        name="Respiração durante o sono"
        slots={measured}
        from={currentDay?.firstRegisteredDate || undefined}
        to={currentDay?.lastRegisteredDate || undefined}
        min={currentDay?.min || 0}
        max={currentDay?.max || 0}
        mean={currentDay?.mean || 0}
        showsSingleValues
        color="sleepRespirationRate1"
        size="h5"
        unit="rpm"
      />
    </NightCard>
  );
}
