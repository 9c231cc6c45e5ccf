import type { PaletteKey } from '../../base';
import { separateMinutesIntoHourMinutes } from '../../base/dates';
import { SummaryCard } from '../../health/cards/SummaryCard';
import { shareOf } from '../../health/shareOf';
import { BrevanoSleepColorsExplanation } from './BrevanoSleepColorsExplanation';

export type BrevanoSleepSummaryCardProps = {
  deepSleepMinutes?: number;
  lightSleepMinutes?: number;
  remSleepMinutes?: number;
  wakeUpMinutes?: number;
  /** Whether the watch tells REM sleep from the other stages. */
  haveRemSleep?: boolean;
  loading?: boolean;
};

type Stage = { title: string; color: PaletteKey; minutes: number };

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
  const night = deepSleepMinutes + lightSleepMinutes + remSleepMinutes + wakeUpMinutes;
  const rem: Stage = { title: 'Sono REM', color: 'sleep2', minutes: remSleepMinutes };
  const stages: Stage[] = [
    { title: 'Sono Profundo', color: 'sleep3', minutes: deepSleepMinutes },
    { title: 'Sono Leve', color: 'sleep1', minutes: lightSleepMinutes },
    ...(haveRemSleep ? [rem] : []),
    { title: 'Acordado', color: 'fontIconColor', minutes: wakeUpMinutes },
  ];
  return (
    <SummaryCard
      testID="brevano-sleep-summary-card"
      loading={loading}
      bars={stages.map(({ color, minutes }) => ({ barColor: color, percentage: shareOf(minutes, night) }))}
      legend={<BrevanoSleepColorsExplanation haveRemSleep={haveRemSleep} />}
      rows={[...stages].reverse().map(({ title, minutes }) => ({
        title,
        // Not from the share, whose error would round 12.5 down.
        figures: figuresOf(minutes, night > 0 ? Math.round((100 * minutes) / night) : 0),
      }))}
    />
  );
}
