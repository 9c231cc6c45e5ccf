import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { CardFrame, ORVALEN_ONLY, useIsRound } from '../../health/cards/CardFrame';
import {
  convertFloatPercentageToInteger,
  STRESS_COLOR,
  STRESS_LABEL,
  STRESS_LEVELS,
  STRESS_RANGE_LABEL,
  STRESS_SHARE,
  type StressShares,
} from '../../health/stress';
import { BrevanoSimpleSkeleton } from '../Placeholders/BrevanoSimpleSkeleton';
import { BrevanoProgressBar } from '../ProgressBar/BrevanoProgressBar';
import { BrevanoStressColorsExplanation } from './BrevanoStressColorsExplanation';

export type BrevanoStressSummaryCardProps = {
  currentPeriod?: Partial<StressShares> | null;
  loading?: boolean;
};

/** How much of a period was spent at each level of stress. */
export function BrevanoStressSummaryCard({ currentPeriod, loading }: BrevanoStressSummaryCardProps) {
  const styles = useStyles(summaryStyles);
  const borderRadius = pixelToDP(useIsRound(ORVALEN_ONLY) ? 8 : 4);
  const percentages = convertFloatPercentageToInteger(...STRESS_SHARE.map((share) => currentPeriod?.[share]));
  return (
    <CardFrame testID="brevano-stress-summary-card" roundFor={ORVALEN_ONLY} contentStyle={styles.content}>
      <View style={[styles.box, { borderRadius }]}>
        <BrevanoProgressBar
          barHeight={pixelToDP(13)}
          backgroundBarColor="greyTextLabel"
          internalBars={STRESS_LEVELS.map((level) => ({
            barColor: STRESS_COLOR[level],
            percentage: percentages[STRESS_SHARE[level]] / 100,
          }))}
        />
        <BrevanoStressColorsExplanation />
      </View>
      {STRESS_LEVELS.map((level) => (
        <StressSummaryItem
          key={level}
          loading={loading}
          title={`Zona de estresse ${STRESS_LABEL[level].toLowerCase()}`}
          percentage={percentages[STRESS_SHARE[level]]}
          label={`(${STRESS_RANGE_LABEL[level]})`}
        />
      ))}
    </CardFrame>
  );
}

type StressSummaryItemProps = { title: string; percentage: number; label: string; loading?: boolean };

function StressSummaryItem({ title, percentage, label, loading }: StressSummaryItemProps) {
  const styles = useStyles(summaryStyles);
  if (loading)
    return (
      <View style={styles.loadingItem}>
        <BrevanoSimpleSkeleton width={80} height={14} />
        <BrevanoSimpleSkeleton width={80} height={22} />
      </View>
    );
  return (
    <View accessible style={styles.item}>
      <Text style={styles.label}>{title}</Text>
      <View style={styles.share}>
        <Text style={styles.percentage}>{percentage}%</Text>
        <Text style={styles.label}>{label}</Text>
      </View>
    </View>
  );
}

const summaryStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    content: { paddingTop: pixelToDP(24), paddingBottom: pixelToDP(24) },
    box: {
      gap: pixelToDP(16),
      paddingVertical: pixelToDP(24),
      paddingHorizontal: pixelToDP(16),
      backgroundColor: palette.surface2,
    },
    loadingItem: { marginTop: pixelToDP(10), marginBottom: pixelToDP(16) },
    item: { marginVertical: pixelToDP(8), paddingTop: pixelToDP(5), gap: pixelToDP(8) },
    share: { flexDirection: 'row', alignItems: 'baseline', gap: pixelToDP(5) },
    percentage: { ...typography.h4, lineHeight: typography.h4.fontSize },
    label: typography.label1,
  });
