/*
 * Tells how a day's stress was shared out among the levels, once as a sentence and once as a
 * tooltip. Both go through the same conversion to whole percentages, so what is read aloud and
 * what is seen agree. The levels serve as keys into the tables of labels, colours and share names.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { Ball } from '../../health/Ball';
import { dayOfBar } from '../../health/chart/axes';
import type { Point } from '../../health/chart/geometry';
import { SimpleChartTooltip } from '../../health/chart/SimpleChartTooltip';
import { TooltipTime } from '../../health/chart/telling';
import {
  convertFloatPercentageToInteger,
  STRESS_COLOR,
  STRESS_LABEL,
  STRESS_LEVEL,
  STRESS_LEVELS,
  STRESS_RANGE_LABEL,
  STRESS_SHARE,
  type StressShares,
} from '../../health/stress';

type Day = StressShares & { startDate: string };

/**
 * The shares are passed together in the order of STRESS_SHARE, and the result is read by the same
 * names.
 */
const percentagesOf = (day: Day) =>
  convertFloatPercentageToInteger(...STRESS_SHARE.map((share) => day[share]));

export function describeDay(day: Day) {
  const percentages = percentagesOf(day);
  // Shares of 0.4, 0.3, 0.2 and 0.1 are told as 40%, 30%, 20% and 10%, each after its level's
  // label.
  const levels = STRESS_LEVELS.map((level) => `${STRESS_LABEL[level]} ${percentages[STRESS_SHARE[level]]}%`);
  return `${dayOfBar(day.startDate)}: ${levels.join(', ')}`;
}

/**
 * Two rows of two, so that the levels rise down the left column and then down the right one.
 */
const ROWS = [
  [STRESS_LEVEL.RELAXED, STRESS_LEVEL.MEDIUM],
  [STRESS_LEVEL.LOW, STRESS_LEVEL.HIGH],
];

/** How much of a day was spent at each level. */
export function StressDayTooltip({ day, at }: { day: Day; at: Point }) {
  const styles = useStyles(tooltipStyles);
  const percentages = percentagesOf(day);
  // The fixed size has to hold both rows and the date: two levels of 132 take 264 of the width of
  // 300.
  return (
    <SimpleChartTooltip {...at} width={300} height={80}>
      {ROWS.map((levels) => (
        <View key={levels[0]} style={styles.row}>
          {levels.map((level) => (
            <View key={level} style={styles.level}>
              <Ball backgroundColor={STRESS_COLOR[level]} />
              <Text style={styles.label}>{STRESS_LABEL[level]}</Text>
              <Text style={styles.share}>{percentages[STRESS_SHARE[level]]}%</Text>
              <Text style={styles.range}>{STRESS_RANGE_LABEL[level]}</Text>
            </View>
          ))}
        </View>
      ))}
      <TooltipTime>{dayOfBar(day.startDate)}</TooltipTime>
    </SimpleChartTooltip>
  );
}

const tooltipStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', paddingRight: pixelToDP(8) },
    level: { width: pixelToDP(132), flexDirection: 'row', alignItems: 'center' },
    label: { ...typography.label1, marginLeft: pixelToDP(6), marginRight: pixelToDP(5) },
    share: { ...typography.h4, marginRight: pixelToDP(6) },
    range: { ...typography.label1, color: palette.greyTextLabel },
  });
