/*
 * Holds the chart and the texts for each unit of the heart rate history. Day and week hand the
 * record to ready-made charts of the kit, which need other spacing. Month and year build theirs
 * from HeartRateChart, for which the helpers here turn the record into a vertical range and a list
 * of bars. A bar runs from the lowest to the highest rate of its slot, and the month also places
 * its bars by date.
 */
import type { ReactNode } from 'react';
import { BrevanoDailyHeartRateChart, BrevanoWeeklyHeartRateChart } from 'ui-kit';
import {
  barsOf,
  type ComparisonLabels,
  dayOfBar,
  HeartRateChart,
  monthAxis,
  monthOfBar,
  type Range,
  startOfBar,
  YEAR_AXIS,
} from 'ui-kit/health';
import type { HeartRateByRange } from '@/core/backend/HeartRate';
import { HIGH_CHART } from '../shared/blocks';
import type { PeriodProps } from '../shared/HistoryScreen';
import type { Unit } from '../shared/usePeriod';

type Props = PeriodProps<HeartRateByRange>;

/**
 * Gives the vertical range with a margin of 10 on both sides: 50 to 120 becomes [40, 130]. Equal
 * ends, as with no record, where both are 0, give the fixed range [80, 100], so that the scale
 * never starts from a span of nothing.
 */
function rangeOf({ record }: Props): Range {
  const { min, max } = record ?? { min: 0, max: 0 };
  return min === max ? [80, 100] : [min - 10, max + 10];
}

/**
 * While loading, the rows are withheld even if a record is there, so bars of an earlier answer are
 * not drawn under the new period. A row whose min equals its max yields false in place of a span:
 * 60 and 120 give [60, 120], 0 and 0 give no bar.
 */
const rangesOf = ({ loading, record }: Props) =>
  barsOf(loading ? undefined : record?.chartData, ({ min, max }) => max !== min && [min, max]);

/** Each bar stands at the day that its date names. */
const daysOf = (month: Props) =>
  rangesOf(month).map((bar) => ({ ...bar, x: startOfBar(bar.row.startDate).date() }));

/** The kit's charts are less high than the screen's own. */
const KIT_CHART_ROOM = { cardTop: 20, chartTop: 28 };

/** What differs from tab to tab. */
export const PERIODS: Record<
  Unit,
  {
    Chart: (period: Props) => ReactNode;
    /**
     * Set for day and week, which use the kit's charts. Month and year leave it out, as they draw
     * in a frame based on HIGH_CHART.
     */
    room?: typeof KIT_CHART_ROOM;
    average: string;
    highlights: string;
    comparison: ComparisonLabels;
  }
> = {
  day: {
    Chart: ({ loading, record }) => <BrevanoDailyHeartRateChart loading={loading} currentDay={record} />,
    room: KIT_CHART_ROOM,
    average: 'Média de batimentos do dia',
    highlights: 'Destaques de batimentos diários',
    comparison: {
      labelCurrentPeriodSmallerThanPreviousPeriod:
        'Até o momento sua média de batimentos diários está menor do que ontem.',
      labelCurrentPeriodGreaterThanPreviousPeriod:
        'Até o momento sua média de batimentos diários está maior do que ontem.',
      labelCurrentPeriodEqualToPreviousPeriod:
        'Até o momento sua média de batimentos diários está igual a ontem.',
      labelCurrentPeriodBar: 'Hoje',
      labelPreviousPeriodBar: 'Ontem',
    },
  },
  week: {
    // This chart takes the week's extremes as props of their own, next to the record; both are 0
    // while there is none.
    Chart: ({ loading, record }) => (
      <BrevanoWeeklyHeartRateChart
        loading={loading}
        currentWeek={record}
        minHeartRate={record?.min ?? 0}
        maxHeartRate={record?.max ?? 0}
      />
    ),
    room: KIT_CHART_ROOM,
    average: 'Média de batimentos da semana',
    highlights: 'Destaques de batimentos semanal',
    comparison: {
      labelCurrentPeriodSmallerThanPreviousPeriod:
        'Até o momento, sua média de batimentos da semana está menor comparado com semana passada.',
      labelCurrentPeriodGreaterThanPreviousPeriod:
        'Até o momento, sua média de batimentos da semana está maior comparado com semana passada.',
      labelCurrentPeriodEqualToPreviousPeriod:
        'Até o momento, sua média de batimentos da semana está igual comparado com semana passada.',
      labelCurrentPeriodBar: 'Esta semana',
      labelPreviousPeriodBar: 'Semana passada',
    },
  },
  month: {
    // The axis has as many days as the month shown, so November gets 30. The length comes from the
    // period's start and not from the rows, which may skip days: a lone row for 3 November still
    // gets x 3.
    Chart: (month) => (
      <HeartRateChart
        name="Batimentos do mês"
        frame={{ ...HIGH_CHART, left: 4 }}
        time={monthAxis(month.start.daysInMonth())}
        range={rangeOf(month)}
        bars={daysOf(month)}
        when={dayOfBar}
      />
    ),
    average: 'Média de batimentos do mês',
    highlights: 'Destaques de batimentos mensal',
    comparison: {
      labelCurrentPeriodSmallerThanPreviousPeriod:
        'Sua média de batimentos mensal está menor do que o mês passado.',
      labelCurrentPeriodGreaterThanPreviousPeriod:
        'Sua média de batimentos mensal está maior do que o mês passado.',
      labelCurrentPeriodEqualToPreviousPeriod: 'Sua média de batimentos mensal está igual ao mês passado.',
      labelCurrentPeriodBar: 'Este mês',
      labelPreviousPeriodBar: 'Mês passado',
    },
  },
  year: {
    // The year has a fixed axis and keeps the bars as barsOf returns them, without the placing by
    // date that the month needs.
    Chart: (year) => (
      <HeartRateChart
        name="Batimentos do ano"
        frame={HIGH_CHART}
        time={YEAR_AXIS}
        range={rangeOf(year)}
        bars={rangesOf(year)}
        when={monthOfBar}
      />
    ),
    average: 'Média de batimentos anual',
    highlights: 'Destaques de batimentos anual',
    comparison: {
      labelCurrentPeriodSmallerThanPreviousPeriod:
        'Sua média de batimentos desse ano está menor do que a do ano passado.',
      labelCurrentPeriodGreaterThanPreviousPeriod:
        'Sua média de batimentos desse ano está maior do que a do ano passado.',
      labelCurrentPeriodEqualToPreviousPeriod:
        'Sua média de batimentos desse ano está igual à do ano passado.',
      labelCurrentPeriodBar: 'Este ano',
      labelPreviousPeriodBar: 'Ano passado',
    },
  },
};
