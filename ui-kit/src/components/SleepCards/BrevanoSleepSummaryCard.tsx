/*
 * Adds the minutes of the stages up to one night and shows a stage's part of it twice: as a bar
 * sized by its share, and as a row of hours, minutes and percentage. `stagesToldApart` decides
 * which stages appear; the bars follow its order and the rows run the other way, so deep sleep
 * leads the bars and closes the rows.
 */
import { separateMinutesIntoHourMinutes } from '../../base/dates';
import { SummaryCard } from '../../health/cards/SummaryCard';
import { shareOf } from '../../health/shareOf';
import { STAGE_LOOK, stagesToldApart } from '../../health/sleepStages';
import { BrevanoSleepColorsExplanation } from './BrevanoSleepColorsExplanation';

type BrevanoSleepSummaryCardProps = {
  deepSleepMinutes?: number;
  lightSleepMinutes?: number;
  remSleepMinutes?: number;
  wakeUpMinutes?: number;
  /** Whether the watch tells REM sleep from the other stages. */
  haveRemSleep?: boolean;
  loading?: boolean;
};

/**
 * The percentage is part of the minutes' label, so it stands once, after the last figure. Hours
 * are left out at 0 and otherwise take padded minutes: 240 at 50% reads "4h00min (50%)", 29 at 15%
 * reads "29min (15%)".
 */
function figuresOf(total: number, percentage: number) {
  const { hours, minutes, formattedMinutes } = separateMinutesIntoHourMinutes(total);
  const label = `min (${percentage}%)`;
  return hours > 0
    ? [
        { value: hours, label: 'h' },
        { value: formattedMinutes, label },
      ]
    : [{ value: minutes, label }];
}

/** How long a night, or the mean of several, was spent in each stage of sleep. */
export function BrevanoSleepSummaryCard({
  deepSleepMinutes = 0,
  lightSleepMinutes = 0,
  remSleepMinutes = 0,
  wakeUpMinutes = 0,
  haveRemSleep = false,
  loading,
}: BrevanoSleepSummaryCardProps) {
  // REM minutes count here even where `haveRemSleep` is false: of 120 + 240 + 100 + 20 = 480,
  // light sleep is 50% either way.
  const night = deepSleepMinutes + lightSleepMinutes + remSleepMinutes + wakeUpMinutes;
  const minutesIn = {
    deep: deepSleepMinutes,
    light: lightSleepMinutes,
    rem: remSleepMinutes,
    wakeUp: wakeUpMinutes,
  };
  const stages = stagesToldApart(haveRemSleep);
  return (
    <SummaryCard
      testID="brevano-sleep-summary-card"
      loading={loading}
      bars={stages.map((stage) => ({
        barColor: stage === 'wakeUp' ? 'fontIconColor' : STAGE_LOOK[stage].color,
        percentage: shareOf(minutesIn[stage], night),
      }))}
      legend={<BrevanoSleepColorsExplanation haveRemSleep={haveRemSleep} />}
      rows={[...stages].reverse().map((stage) => ({
        title: STAGE_LOOK[stage].name,
        // Not from the share, whose error would round 12.5 down.
        figures: figuresOf(minutesIn[stage], night > 0 ? Math.round((100 * minutesIn[stage]) / night) : 0),
      }))}
    />
  );
}
